using NVorbis;

namespace Duskfable.Engine.Sound;

/// <summary>
/// A file of music from its first sample to its last, and over again if it is endless. Samples are counted here and each round opens the file
/// anew: with some files the decoder adds a few milliseconds at the end, and leaves out as many when it is sent back to the beginning.
/// </summary>
internal sealed class MusicFile : IDisposable
{
    private readonly string _path;
    private readonly bool _loop;
    private VorbisReader _reader;
    private long _left;

    /// <param name="since">How long it has been going on already, in seconds.</param>
    public MusicFile(string path, bool loop, float since)
    {
        _path = path;
        _loop = loop;
        _reader = new VorbisReader(path);
        (SampleRate, Channels, Samples) = (_reader.SampleRate, _reader.Channels, _reader.TotalSamples);
        _left = Samples * Channels;
        if (since <= 0)
            return;

        // Anywhere but in the last second, where the reader can't find its place.
        var start = (long)(since * SampleRate) % (Samples - SampleRate);
        _reader.SeekTo(start);
        _left -= start * Channels;
    }

    public int SampleRate { get; }
    public int Channels { get; }
    /// <summary>The length of one round.</summary>
    public long Samples { get; }

    /// <summary>Fills the piece and says how much of it; less than all only at the end of what isn't endless, or where the file has nothing more to give.</summary>
    public int Read(float[] piece)
    {
        var count = 0;
        var isFresh = false;
        while (count < piece.Length)
        {
            var read = _reader.ReadSamples(piece, count, (int)Math.Min(piece.Length - count, _left));
            count += read;
            _left -= read;
            if (read > 0)
            {
                isFresh = false;
                continue;
            }
            // A round that gives nothing from its start on would be begun without end.
            if (!_loop || isFresh)
                break;
            isFresh = true;
            _reader.Dispose();
            _reader = new VorbisReader(_path);
            _left = Samples * Channels;
        }
        return count;
    }

    public void Dispose() => _reader.Dispose();
}
