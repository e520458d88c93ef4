namespace Duskfable.Engine.Sound;

/// <summary>
/// A track and its fight version, which share most of their parts. Both start together, and the music fades from one to the other without losing the beat.
/// </summary>
public class LayeredMusic : Component
{
    private const string FightSuffix = "-fight";

    private AudioSource _calm = null!;
    private AudioSource _fight = null!;
    private float _blend;

    public string Track = "";
    public float Volume = 1;
    public float FadeSeconds = 1.5f;
    /// <summary>Which of the two is heard.</summary>
    public bool Fighting;

    protected internal override void Created()
    {
        _calm = Entity.Add<AudioSource>(new AudioSource { Loop = true });
        _fight = Entity.Add<AudioSource>(new AudioSource { Loop = true });
    }

    protected internal override void Started() => Play(Track);

    protected internal override void Frame()
    {
        var step = FadeSeconds > 0 ? Time.RealDelta / FadeSeconds : 1;
        _blend = Math.Clamp(_blend + (Fighting ? step : -step), 0, 1);
        Mix();
    }

    /// <summary>Changes to another track; one without a fight version simply plays on in a fight.</summary>
    public void Play(string track)
    {
        Track = track;
        if (track.Length == 0)
            return;

        _calm.Clip = AudioClip.Get(track);
        _fight.Clip = SoundList.Names.Contains(track + FightSuffix) ? AudioClip.Get(track + FightSuffix) : null;
        Mix();
        _calm.Play();
        _fight.Play();
    }

    private void Mix()
    {
        var fight = _fight.Clip == null ? 0 : _blend;
        _calm.Volume = Volume * (1 - fight);
        _fight.Volume = Volume * fight;
    }
}
