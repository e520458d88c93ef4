using static Duskfable.Game.Optional;

namespace Duskfable.Game;

/// <summary>Cool-downs on the buttons, and the cold of a freezing stage.</summary>
public partial class MainEventsLog
{
    private const float ThawRate = 3;

    // ---- cool-downs ----

    public void DashCoolDownFill(float t) => (isDashFill, dtime, timeDashFill) = (true, t, Time.Now + t);
    public void FiCoolDownFill(float t) => (isFiFill, ftime, timeFiFill) = (true, t, Time.Now + t);
    public void ChemCoolDownFill(float t) => FiCoolDownFill(t);
    public void TransCoolDownFill(float t, int isBlack) => (isTransFill, ttime, timeTransFill) = (true, t, Time.Now + t);
    public void Trans2CoolDownFill(float t) => (isTrans2Fill, t2time, timeTrans2Fill) = (true, t, Time.Now + t);

    public void UpdateValue1(float cool) => Tell(cool, out colD, DashCoolDown);
    public void UpdateValue2(float cool) => Tell(cool, out colF, FiCoolDown);
    public void UpdateValue3(float cool) => Tell(cool, out colT, TransCoolDown);
    public void UpdateValue4(float cool) => Tell(cool, out colT2, Trans2CoolDown);

    private void RunFills()
    {
        RunFill(ref isDashFill, ref colD, timeDashFill, dtime, DashCoolDown);
        RunFill(ref isFiFill, ref colF, timeFiFill, ftime, FiCoolDown);
        RunFill(ref isTransFill, ref colT, timeTransFill, ttime, TransCoolDown);
        RunFill(ref isTrans2Fill, ref colT2, timeTrans2Fill, t2time, Trans2CoolDown);
    }

    private static void RunFill(ref bool runs, ref float fill, float end, float duration, Image? image)
    {
        if (!runs)
            return;
        Tell(duration > 0 ? Math.Max(0, (end - Time.Now) / duration) : 0, out fill, image);
        runs = fill > 0;
    }

    private static void Tell(float part, out float fill, Image? image)
    {
        fill = part;
        Fill(image, part);
    }

    private void EmptyFills()
    {
        isDashFill = isFiFill = isTransFill = isTrans2Fill = false;
        UpdateValue1(0);
        UpdateValue2(0);
        UpdateValue3(0);
        UpdateValue4(0);
    }

    /// <summary>While he is transformed, a gauge of the time left takes the place of his skills.</summary>
    public void BienHinh(int xuoi)
    {
        Set(PlaySkillsCanvas, xuoi == 0);
        Set(Trans1CoolDown.Alive()?.Entity, xuoi != 0);
    }

    public void ChangeTransButtonColor()
    {
        if (TransCoolDown != null)
            TransCoolDown.Colour = NinjaMovScript.cloneCooldownTimer > 0 ? new Color(0, 0, 0, 165) : new Color(255, 255, 255, 65);
    }

    public void RemoveSkillsButton() => Hide(PlayAllSkills);
    public void GetSkillsButton() => Show(PlayAllSkills);

    // ---- the cold ("lạnh"): a gauge that drains, and fires that warm ----

    private void StartCold()
    {
        Set(SnowObj, freezzLevel);
        if (!freezzLevel)
            return;
        Show(freezzBorder.Alive()?.Entity);
        freezzing = true;
        freezzControl = freezzTimeTo;
    }

    private void Freeze()
    {
        if (!freezzLevel)
            return;
        if (!freezzing)
            freezzControl = Math.Min(freezzTimeTo, freezzControl + ThawRate * Time.Delta);
        else if (!freezzPause)
            freezzControl -= Time.Delta;
        Fill(freezzSlide, freezzControl / freezzTimeTo);
        if (freezzControl <= 0)
            NinjaMovScript.NinjaBiDongBang();
    }

    public void SuoiAmIn()
    {
        if (freezzLevel)
            freezzing = false;
    }

    public void SuoiAmOut()
    {
        if (!freezzLevel)
            return;
        freezzing = true;
        if (!NinjaMovScript.isDieing)
            ThemeController.Instance.Alive()?.TangAm();
    }

    /// <summary>A fire shuts out the storm. In other stages nothing would bring the music back.</summary>
    public void TiengLua()
    {
        if (freezzLevel)
            ThemeController.Instance.Alive()?.GiamAm();
    }

    public void BDLanh() => freezzControl = freezzTimeTo;
}
