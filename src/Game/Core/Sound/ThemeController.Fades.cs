namespace Duskfable.Game;

/// <summary>The fades between the two sources. Music fades in a set time; the snowstorm goes on from where it is.</summary>
public partial class ThemeController
{
    private const float StormStep = 0.005f;

    /// <summary>Fading up to the main source ("tăng âm").</summary>
    public bool Tanging;
    /// <summary>Fading down from the main source ("giảm âm").</summary>
    public bool Giaming;
    /// <summary>A stage of frost: the snowstorm ("bão tuyết") in place of music.</summary>
    public bool BaoTuyet;
    /// <summary>Seconds.</summary>
    public float ChangeDuration = 1;
    /// <summary>The main source carries the track, so the next one goes to the other.</summary>
    public bool MainPlaying = true;

    // ---- volumes of music, storm and fire, and the shares of both sources ----
    public float maxVol = 0.6f, BaoVol = 0.7f, LuaVol = 0.6f;
    public float vol1 = 1, vol2;

    /// <summary>The game time at which the fade is over.</summary>
    public float timeFill;
    public Routine? fadeInCoroutine;

    public void TangAm()
    {
        if (Tanging)
            return;
        StopFadeIn();
        AudioSource_Music_Main.Play();
        (Tanging, Giaming) = (true, false);
        timeFill = Time.Now + ChangeDuration;
    }

    public void GiamAm()
    {
        if (Giaming)
            return;
        StopFadeIn();
        AudioSource_Music_Phu.Play();
        if (BaoTuyet)
            AudioSource_Music_Lua.Play();
        (Tanging, Giaming) = (false, true);
        timeFill = Time.Now + ChangeDuration;
    }

    public void StopFadeIn()
    {
        Stop(fadeInCoroutine);
        fadeInCoroutine = null;
    }

    public IEnumerator<Wait> FadeInMain()
    {
        AudioSource_Music_Main.Volume = 0;
        AudioSource_Music_Main.Play();
        for (var t = 0f; t < ChangeDuration;)
        {
            t += Time.Delta;
            AudioSource_Music_Main.Volume = maxVol * Math.Clamp(t / ChangeDuration, 0, 1);
            yield return Wait.Frame;
        }

        AudioSource_Music_Main.Volume = maxVol;
        fadeInCoroutine = null;
    }

    private void FadeMusic()
    {
        if (!Giaming && !Tanging)
            return;

        var left = ChangeDuration > 0 ? (timeFill - Time.Now) / ChangeDuration : 0;
        (vol1, vol2) = Giaming ? (left, 1 - left) : (1 - left, left);
        if (left > 0)
        {
            SetMusic(vol1, vol2);
        }
        else if (Giaming)
        {
            SetMusic(0, vol2);
            AudioSource_Music_Main.Stop();
            Giaming = false;
        }
        else
        {
            SetMusic(vol1, 0);
            AudioSource_Music_Phu.Stop();
            if (AudioSource_Music_Lua != null)
                AudioSource_Music_Lua.Stop();
            Tanging = false;
        }
    }

    private void SetMusic(float first, float second)
    {
        AudioSource_Music_Main.Volume = first * maxVol;
        AudioSource_Music_Phu.Volume = second * maxVol;
    }

    private void FadeStorm()
    {
        if (Giaming)
        {
            vol1 -= StormStep;
            vol2 = 1 - vol1;
            SetStorm(Math.Max(vol1, 0), vol2);
            if (vol1 > 0)
                return;
            AudioSource_Music_Main.Stop();
            Giaming = false;
        }
        else if (Tanging)
        {
            vol2 -= StormStep;
            vol1 = 1 - vol2;
            SetStorm(vol1, Math.Max(vol2, 0));
            if (vol2 > 0)
                return;
            Tanging = false;
            AudioSource_Music_Phu.Stop();
            AudioSource_Music_Lua.Stop();
        }
    }

    private void SetStorm(float outside, float inside)
    {
        AudioSource_Music_Main.Volume = outside * BaoVol;
        AudioSource_Music_Phu.Volume = inside * BaoVol;
        AudioSource_Music_Lua.Volume = inside * LuaVol;
    }
}
