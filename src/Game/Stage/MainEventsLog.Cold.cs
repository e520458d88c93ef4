using static Duskfable.Game.Optional;

namespace Duskfable.Game;

/// <summary>The cold ("lạnh") of a stage of frost and snowstorm: a gauge that drains, and fires that warm.</summary>
public partial class MainEventsLog
{
    /// <summary>A fire gives back so many seconds in each.</summary>
    private const float ThawRate = 3;

    public bool freezzLevel, freezzing, freezzPause = true;
    public float freezzTimeTo = 45, freezzControl;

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
        else if (!freezzPause && HasControl)
            freezzControl -= Time.Delta;
        Fill(freezzSlide, freezzControl / freezzTimeTo);
        if (freezzControl <= 0)
            Hero.NinjaBiDongBang();
    }

    /// <summary>The gauge of the cold is full again.</summary>
    public void BDLanh() => freezzControl = freezzTimeTo;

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
        if (!Hero.isDieing)
            ThemeController.Instance?.TangAm();
    }

    /// <summary>A fire shuts out the storm. In other stages nothing would bring the music back.</summary>
    public void TiengLua()
    {
        if (freezzLevel)
            ThemeController.Instance?.GiamAm();
    }
}
