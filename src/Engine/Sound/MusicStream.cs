using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;
using NVorbis;

namespace Duskfable.Engine.Sound;

/// <summary>
/// Plays a long file piece by piece. A worker decodes the next piece while the last ones sound, so the game's frames never wait for it.
/// </summary>
internal sealed class MusicStream : ISounding, IThreadPoolWorkItem
{
    private const float PieceSeconds = 0.15f;
    private const int PiecesAhead = 6;
    /// <summary>A scene's first frame may take this long.</summary>
    private const int PiecesAtStart = 4;

    private readonly VorbisReader _reader;
    private readonly DynamicSoundEffectInstance _output;
    private readonly bool _loop;
    private readonly float[] _samples;
    private readonly byte[] _piece;
    private int _filled;
    private bool _begun;
    private volatile bool _decoding;
    private volatile bool _stopped;
    private int _closed;

    public MusicStream(string path, bool loop)
    {
        _loop = loop;
        _reader = new VorbisReader(path);
        _samples = new float[(int)(_reader.SampleRate * PieceSeconds) * _reader.Channels];
        _piece = new byte[_samples.Length * sizeof(short)];
        _output = new DynamicSoundEffectInstance(_reader.SampleRate, _reader.Channels == 1 ? AudioChannels.Mono : AudioChannels.Stereo);

        for (var i = 0; i < PiecesAtStart; i++)
        {
            Decode();
            Submit();
        }
        DecodeNext();
    }

    public void Follow(float volume, float pitch)
    {
        _output.Volume = volume;
        _output.Pitch = Soundings.Octaves(pitch);
        // Tracks that were asked for in one frame begin here, side by side, and keep the same beat.
        if (!_begun)
            _output.Play();
        _begun = true;
        if (_decoding || _output.PendingBufferCount >= PiecesAhead)
            return;

        Submit();
        DecodeNext();
    }

    public void Stop()
    {
        _stopped = true;
        _output.Dispose();
        if (!_decoding)
            Close();
    }

    void IThreadPoolWorkItem.Execute()
    {
        Decode();
        _decoding = false;
        if (_stopped)
            Close();
    }

    /// <summary>Whoever comes last closes the file: the game or the worker.</summary>
    private void Close()
    {
        if (Interlocked.Exchange(ref _closed, 1) == 0)
            _reader.Dispose();
    }

    private void DecodeNext()
    {
        _decoding = true;
        ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
    }

    private void Submit()
    {
        if (_filled > 0)
            _output.SubmitBuffer(_piece, 0, _filled);
        _filled = 0;
    }

    /// <summary>Fills one piece; an endless track goes on with its beginning, to the sample.</summary>
    private void Decode()
    {
        var count = 0;
        while (count < _samples.Length)
        {
            var read = _reader.ReadSamples(_samples, count, _samples.Length - count);
            count += read;
            if (read > 0)
                continue;
            if (!_loop || _reader.TotalSamples == 0)
                break;
            _reader.SeekTo(0);
        }

        var target = MemoryMarshal.Cast<byte, short>(_piece.AsSpan());
        for (var i = 0; i < count; i++)
            target[i] = (short)(Math.Clamp(_samples[i], -1, 1) * short.MaxValue);
        _filled = count * sizeof(short);
    }
}
