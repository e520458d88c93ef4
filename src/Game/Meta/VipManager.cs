using System.Globalization;

namespace Duskfable.Game;

/// <summary>A sheet with what the player has bought that lasts, and until when.</summary>
public class VipManager : Component
{
    private const string Missing = "Not yet";

    public PaperPanel panel;
    /// <summary>Whether each thing is his: ad-free days, the silk and the golden string, warriors' and lords' rewards, the two offers.</summary>
    public Label[] states = [];

    /// <summary>The sheet opens.</summary>
    public void Refresh()
    {
        var (pass, road) = (BattlePass.Instance, LevelRewardManager.Instance);
        var (now, season) = (GameTime.Now, pass.GetSeasonEnd());
        var quiet = AdsController.GetNoAdsEndTime();
        string[] told =
        [
            quiet > now ? Until(quiet) : Missing,
            pass.premium.isOwned ? Until(season) : Missing,
            pass.superPremium.isOwned ? Until(season) : Missing,
            Kept(road.warrior.isOwned), Kept(road.superPremium.isOwned),
            Kept(CloudSaving.GetBool(CloudSaving.IS_FIRST_PURCHASE)), Kept(CloudSaving.GetBool(CloudSaving.IS_SECOND_PURCHASE)),
        ];
        for (var i = 0; i < states.Length; i++)
        {
            states[i].Text = told[i];
            states[i].Colour = told[i] == Missing ? Palette.Dusk : Palette.Gain;
        }
    }

    public void CloseVipPopUp() => panel.Close();

    private static string Until(DateTime end) => end.ToString("'Until' d MMMM", CultureInfo.InvariantCulture);
    private static string Kept(bool isOwned) => isOwned ? "Yours" : Missing;
}
