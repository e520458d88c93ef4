namespace Duskfable.Engine.Sound;

/// <summary>One sounding of a clip. Its time follows the game's real time, so it ends the same with a device and without one.</summary>
internal sealed class Voice
{
    /// <summary>Endless sounds begin softly, or they would click.</summary>
    private const float SoftStartSeconds = 0.05f;

    private readonly AudioSource _source;
    private readonly AudioClip _clip;
    private readonly float _volume;
    private readonly bool _loop;
    private readonly float _start;
    private float _played;
    private float _lastTime;
    private ISounding? _sounding;
    private bool _begun;

    public Voice(AudioSource source, AudioClip clip, float volume, bool loop, float delay)
    {
        _source = source;
        _clip = clip;
        _volume = volume;
        _loop = loop;
        _lastTime = Time.RealNow;
        _start = _lastTime + delay;
        if (delay <= 0)
            Begin();
        Audio.Add(this);
    }

    public bool Over { get; private set; }
    public string Family => _clip.Family;

    /// <summary>How loud it was in the last frame.</summary>
    internal float Heard { get; private set; }

    internal float Gain => Audio.IsCovered(this) ? 0 : Math.Clamp(Strength * SoftStart * Audio.Loudness(_clip), 0, 1);
    /// <summary>As loud as its source has it.</summary>
    private float Strength => _source.Mute ? 0 : _source.Volume * _volume;
    private float SoftStart => _clip.Endless ? Math.Min(1, 0.2f + _played / SoftStartSeconds) : 1;

    /// <summary>Whether the other one, with the same endless sound, would only be heard on top of this one.</summary>
    public bool Covers(Voice other, bool isFirst) => _clip.Endless && _begun && !Over && _clip.Name == other._clip.Name
        && (isFirst ? Strength >= other.Strength : Strength > other.Strength);

    public void Frame()
    {
        if (Over)
            return;

        var now = Time.RealNow;
        if (!_begun)
        {
            if (now < _start)
                return;
            Begin();
        }

        _played += (now - _lastTime) * _source.Pitch;
        _lastTime = now;
        if (!_loop && _played >= _clip.Seconds)
            End();
        else
            Follow();
    }

    /// <summary>Over at once for the game; to the ear it fades, since a sound that is cut off clicks.</summary>
    public void Stop()
    {
        if (_sounding is { } sounding)
            Audio.FadeOut(sounding, Heard, _source.Pitch);
        _sounding = null;
        Over = true;
    }

    /// <summary>Not heard until the next frame.</summary>
    public void Hush() => _sounding?.Follow(0, _source.Pitch);

    public void End()
    {
        _sounding?.Stop();
        _sounding = null;
        Over = true;
    }

    /// <summary>What outlives its source stays as loud as it was: by now the volume of everything may belong to another scene.</summary>
    private void Follow()
    {
        if (!_source.IsGone)
            Heard = Gain;
        _sounding?.Follow(Heard, _source.Pitch);
    }

    private void Begin()
    {
        _begun = true;
        _lastTime = Math.Max(_lastTime, _start);
        Heard = Gain;
        if (Audio.Heard && Audio.Stands(_clip, Heard) && _clip.NextTake() is { } file)
            _sounding = Soundings.Start(file, _clip.FightFile, _loop, _clip.GoesOnUnheard ? Time.RealNow : 0, Heard, _source.Pitch);
    }
}
