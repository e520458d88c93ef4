namespace Duskfable.Game;

/// <summary>Two sources of music that take turns: the next track fades in on the one that is silent.</summary>
public abstract class MusicFader : Component
{
    public AudioSource AudioSource_Music_Main;
    /// <summary>The second source of music.</summary>
    public AudioSource AudioSource_Music_Phu;

    /// <summary>Fading up to the main source ("tăng âm").</summary>
    public bool Tanging;
    /// <summary>Fading down from the main source ("giảm âm").</summary>
    public bool Giaming;
    /// <summary>Seconds.</summary>
    public float ChangeDuration = 1;
    /// <summary>The main source carries the track, so the next one goes to the other.</summary>
    public bool MainPlaying = true;
    public float maxVol = 0.6f;
    /// <summary>The shares of both sources.</summary>
    public float vol1 = 1, vol2;
    /// <summary>The game time at which the fade is over.</summary>
    public float timeFill;

    public virtual void TangAm()
    {
        if (Tanging)
            return;
        AudioSource_Music_Main.Play();
        Tanging = true;
        Giaming = false;
        timeFill = Time.Now + ChangeDuration;
    }

    public virtual void GiamAm()
    {
        if (Giaming)
            return;
        AudioSource_Music_Phu.Play();
        Tanging = false;
        Giaming = true;
        timeFill = Time.Now + ChangeDuration;
    }

    protected void FadeTo(AudioClip? clip)
    {
        if (MainPlaying)
        {
            AudioSource_Music_Phu.Clip = clip;
            GiamAm();
        }
        else
        {
            AudioSource_Music_Main.Clip = clip;
            TangAm();
        }
        MainPlaying = !MainPlaying;
    }

    /// <summary>Once a frame.</summary>
    protected void Fade()
    {
        if (!Giaming && !Tanging)
            return;

        var left = ChangeDuration > 0 ? Math.Max((timeFill - Time.Now) / ChangeDuration, 0) : 0;
        (vol1, vol2) = Giaming ? (left, 1 - left) : (1 - left, left);
        Mix();
        if (left > 0)
            return;

        (Giaming ? AudioSource_Music_Main : AudioSource_Music_Phu).Stop();
        Giaming = Tanging = false;
    }

    /// <summary>Gives each source its share.</summary>
    protected void Mix()
    {
        AudioSource_Music_Main.Volume = vol1 * maxVol;
        AudioSource_Music_Phu.Volume = vol2 * maxVol;
    }
}
