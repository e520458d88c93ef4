namespace Duskfable.Game;

/// <summary>A boss who speaks while he fights, and cries when he falls.</summary>
public abstract class SpeakingBoss : ArenaBoss
{
    private const float AfterAppearing = 3;
    private const float BetweenLines = 2;
    private const float BetweenAppearances = 15;

    /// <summary>What he says when he appears ("xuất hiện"), while he attacks, and when he falls; none may be empty.</summary>
    public AudioClip[] ClipXuatHien = [], ClipAtt = [], dieClip = [];
    /// <summary>His voice, and his steps and blows.</summary>
    public AudioSource audioSourceVoice, audioSource;
    /// <summary>He introduces himself again after this time.</summary>
    public float timekeuxh;

    protected virtual float CryPitch => 0.75f;

    /// <summary>Speaks when he starts a skill.</summary>
    public void KeuAttack()
    {
        if (Time.Now >= timekeuxh)
            KeuXuatHien();
        else if (Time.Now > keuTime)
        {
            Say(ClipAtt);
            keuTime = Time.Now + BetweenLines;
        }
    }

    public void KeuXuatHien()
    {
        Say(ClipXuatHien);
        keuTime = Time.Now + AfterAppearing;
        timekeuxh = Time.Now + BetweenAppearances;
    }

    private void Say(AudioClip[] lines)
    {
        audioSourceVoice.Clip = Picker.Any(lines);
        audioSourceVoice.Play();
    }

    /// <summary>The cry outlives him: he is gone from the scene by then.</summary>
    public override void KeuGiayChet()
    {
        audioSource.Stop();
        AudioManager.Instance.PlayBossChet(Picker.Any(dieClip), CryPitch, 1);
    }

    // He has lines of his own for what others cry.
    public override void Keu1Tieng() { }
    public override void KeuAtt() { }

    /// <summary>A sound of his blows.</summary>
    protected void Sound(AudioClip clip, float volume = 1, float pitch = 1)
    {
        audioSource.Pitch = pitch;
        audioSource.PlayOnce(clip, volume);
    }

    public override void DieDifferent()
    {
        base.DieDifferent();
        audioSourceVoice.Stop();
    }
}
