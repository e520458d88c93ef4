namespace Duskfable.Game;

/// <summary>What a boss says while he fights, the sounds of his blows, and his cry when he falls.</summary>
public sealed class BossVoice
{
    private const float AfterAppearing = 3;
    private const float BetweenLines = 2;
    private const float BetweenAppearances = 15;

    /// <summary>What he says when he appears ("xuất hiện"), while he attacks, and when he falls; none may be empty.</summary>
    public AudioClip[] ClipXuatHien = [], ClipAtt = [], dieClip = [];
    /// <summary>His voice, and his steps and blows.</summary>
    public AudioSource audioSourceVoice = new(), audioSource = new();
    public float cryPitch = 0.75f;

    /// <summary>From these times on he introduces himself again, and says something else.</summary>
    private float timekeuxh, keuTime;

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

    private void KeuXuatHien()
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

    /// <summary>A sound of his blows.</summary>
    public void Sound(AudioClip clip, float volume, float pitch)
    {
        audioSource.Pitch = pitch;
        audioSource.PlayOnce(clip, volume);
    }

    public void FallSilent() => audioSourceVoice.Stop();

    /// <summary>The cry outlives him: he is gone from the scene by then.</summary>
    public void KeuGiayChet()
    {
        audioSource.Stop();
        AudioManager.Instance.PlayBossChet(Picker.Any(dieClip), cryPitch, 1);
    }
}
