using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;
using NVorbis;

namespace Duskfable.Engine.Sound;

/// <summary>
/// Plays a long file piece by piece, and its fight version along with it. A worker decodes the next piece while the last ones sound,
/// so the game's frames never wait for it.
/// </summary>
internal sealed class MusicStream : ISounding, IThreadPoolWorkItem
{
    private const float PieceSeconds = 0.1f;
    /// <summary>Enough for a slow frame, and little enough for a fight to be heard soon.</summary>
    private const int PiecesAhead = 5;
    /// <summary>A scene's first frame may take this long.</summary>
    private const int PiecesAtStart = 7;
    private const float FadeSeconds = 1.5f;

    private readonly VorbisReader _calm;
    private readonly VorbisReader? _fight;
    private readonly DynamicSoundEffectInstance _output;
    private readonly bool _loop;
    private readonly float[] _samples;
    private readonly float[] _fightSamples = [];
    private readonly byte[] _piece;
    private float _blend = Audio.Fighting ? 1 : 0;
    private int _filled;
    private bool _begun;
    private volatile bool _decoding;
    private volatile bool _stopped;
    private int _closed;

    public MusicStream(string file, string? fightFile, bool loop, float since)
    {
        _loop = loop;
        _calm = new VorbisReader(Path.Combine(SoundList.Folder, file));
        if (since > 0)      // anywhere but in the last second, where the reader can't find its place
            _calm.SeekTo((long)(since * _calm.SampleRate) % (_calm.TotalSamples - _calm.SampleRate));
        _samples = new float[(int)(_calm.SampleRate * PieceSeconds) * _calm.Channels];
        _piece = new byte[_samples.Length * sizeof(short)];
        if (fightFile != null)
        {
            _fight = new VorbisReader(Path.Combine(SoundList.Folder, fightFile));
            _fightSamples = new float[_samples.Length];
        }

        _output = new DynamicSoundEffectInstance(_calm.SampleRate, _calm.Channels == 1 ? AudioChannels.Mono : AudioChannels.Stereo);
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

    /// <summary>Whoever comes last closes the files: the game or the worker.</summary>
    private void Close()
    {
        if (Interlocked.Exchange(ref _closed, 1) == 1)
            return;
        _calm.Dispose();
        _fight?.Dispose();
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

    private void Decode()
    {
        var count = Read(_calm, _samples);
        if (_fight != null)
        {
            Read(_fight, _fightSamples);
            Blend(count);
        }

        var target = MemoryMarshal.Cast<byte, short>(_piece.AsSpan());
        for (var i = 0; i < count; i++)
            target[i] = (short)(Math.Clamp(_samples[i], -1, 1) * short.MaxValue);
        _filled = count * sizeof(short);
    }

    /// <summary>Fills one piece; an endless track goes on with its beginning, to the sample.</summary>
    private int Read(VorbisReader reader, float[] samples)
    {
        var count = 0;
        while (count < samples.Length)
        {
            var read = reader.ReadSamples(samples, count, samples.Length - count);
            count += read;
            if (read > 0)
                continue;
            if (!_loop || reader.TotalSamples == 0)
                break;
            reader.SeekTo(0);
        }
        return count;
    }

    /// <summary>
    /// Both versions share most of their parts, so a straight line from one to the other keeps these as loud as they are.
    /// </summary>
    private void Blend(int count)
    {
        var step = (Audio.Fighting ? 1 : -1) / (FadeSeconds * _calm.SampleRate * _calm.Channels);
        for (var i = 0; i < count; i++)
        {
            _blend = Math.Clamp(_blend + step, 0, 1);
            _samples[i] += (_fightSamples[i] - _samples[i]) * _blend;
        }
    }
}
