namespace Duskfable.Game;

/// <summary>How music and storm come and go. Music fades in a set time; the snowstorm goes on from where it is.</summary>
public partial class ThemeController
{
    private const float StormStep = 0.005f;

    /// <summary>A stage of frost: the snowstorm ("bão tuyết") in place of music.</summary>
    public bool BaoTuyet;
    /// <summary>The volumes of storm and fire.</summary>
    public float BaoVol = 0.7f, LuaVol = 0.6f;
    public Routine? fadeInCoroutine;

    public override void TangAm()
    {
        if (!Tanging)
            StopFadeIn();
        base.TangAm();
    }

    public override void GiamAm()
    {
        if (!Giaming)
        {
            StopFadeIn();
            if (BaoTuyet)
                AudioSource_Music_Lua.Play();
        }
        base.GiamAm();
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
