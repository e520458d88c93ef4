namespace Duskfable.Game;

/// <summary>
/// The hints of the first stage ("hướng dẫn màn đầu"): what fills the experience bar, and what a level-up is for.
/// </summary>
public class HuongDanManDau : Component
{
    private const float FadeTick = 0.02f;
    private const float LevelUpDelay = 1.5f;

    /// <summary>The player has seen the hints once this preference exists.</summary>
    public string huongDanManDauIDSave = "huongDanManDauID";
    /// <summary>The pointing finger ("ngón tay").</summary>
    public Entity ngonTay;
    public Label textHuongDan, textHuongDan2;
    public Entity levelUpButtonHuongDan;
    /// <summary>How long the first hint stays, in seconds, and how fast it appears, in opacity a tick.</summary>
    public float delayNgonTay = 5, speedFade = 0.05f;
    internal Routine? huongDan;

    protected override void Started() => MainEventsLog.Instance.huongDanManDauManager = this;

    public void HuongDanThanhEXP()
    {
        Optional.Show(ngonTay, textHuongDan.Entity);
        huongDan = Run(FadeIn("When experience bar reached full, you will level up!"));
    }

    public void HuongDanLevelUp()
    {
        HideFirst();
        Stop(huongDan);
        huongDan = Run(ShowLevelUp());
    }

    /// <summary>The hint's own button. The deal stops the clock again; when there is none, the game goes on.</summary>
    public void LevelUpButtonHuongDan()
    {
        Optional.Hide(levelUpButtonHuongDan, textHuongDan2.Entity);
        Preferences.SetInt(huongDanManDauIDSave, 1);
        StageTime.Release(this);
        MainEventsLog.Instance.SkilSelectButton();
    }

    private IEnumerator<Wait> FadeIn(string text)
    {
        textHuongDan.Text = text;
        for (float alpha = 0; alpha < 1; alpha += speedFade)
        {
            textHuongDan.Colour = Color.White * alpha;
            yield return Wait.Seconds(FadeTick);
        }
        textHuongDan.Colour = Color.White;
        yield return Wait.Seconds(delayNgonTay);
        HideFirst();
    }

    private IEnumerator<Wait> ShowLevelUp()
    {
        textHuongDan2.Text = "Click Level Up button to obtain ability!";
        yield return Wait.Seconds(LevelUpDelay);
        Optional.Show(textHuongDan2.Entity, levelUpButtonHuongDan);
        StageTime.Hold(this);
    }

    private void HideFirst() => Optional.Hide(ngonTay, textHuongDan.Entity);
}
