using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;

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

    private readonly string _file;
    private readonly MusicFile _calm;
    private readonly MusicFile? _fight;
    private readonly DynamicSoundEffectInstance _output;
    private readonly float[] _samples;
    private readonly float[] _fightSamples = [];
    private readonly byte[] _piece;
    private float _blend = Audio.Fighting ? 1 : 0;
    private int _filled;
    private bool _begun;
    private volatile bool _decoding;
    /// <summary>Nothing more comes: the track has ended, or its file can't be read any further.</summary>
    private volatile bool _over;
    private volatile bool _stopped;
    private int _closed;

    public MusicStream(string file, string? fightFile, bool loop, float since)
    {
        _file = file;
        _calm = new MusicFile(Path.Combine(SoundList.Folder, file), loop, since);
        _samples = new float[(int)(_calm.SampleRate * PieceSeconds) * _calm.Channels];
        _piece = new byte[_samples.Length * sizeof(short)];
        if (fightFile != null)
        {
            _fight = new MusicFile(Path.Combine(SoundList.Folder, fightFile), loop, since);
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
        if (_decoding || _over || _output.PendingBufferCount >= PiecesAhead)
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
        try
        {
            Decode();
            _over = _filled == 0;
        }
        catch (Exception fault)
        {
            // Nobody above a worker catches it, and a track that falls silent is no reason to end the game.
            _filled = 0;
            _over = true;
            Log.Fault(fault, _file);
        }
        finally
        {
            _decoding = false;
            if (_stopped)
                Close();
        }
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
        var count = _calm.Read(_samples);
        if (_fight != null)
        {
            _fight.Read(_fightSamples);
            Blend(count);
        }

        var target = MemoryMarshal.Cast<byte, short>(_piece.AsSpan());
        for (var i = 0; i < count; i++)
            target[i] = (short)(Math.Clamp(_samples[i], -1, 1) * short.MaxValue);
        _filled = count * sizeof(short);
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
