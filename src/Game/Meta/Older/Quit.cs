namespace Duskfable.Game.Older;

/// <summary>The way out. Who has come far and leaves for the third time is asked for a rating instead, where there is a store.</summary>
public class Quit : Component
{
    [OfTheDevice] public const string Rated = "Rated";

    [OfTheDevice] private const string Leavings = "Rate";
    [OfTheDevice] private const string Patience = "Tanxuat";
    private const int FarStage = 5;

    public PaperPanel ratePanel;
    public bool hasStore = SettingManager.HasStorePage;

    public void Leave()
    {
        if (hasStore && Preferences.GetInt(Rated) == 0 && Stages.StateOf(FarStage) > 0)
        {
            var leavings = Preferences.GetInt(Leavings);
            var asks = leavings > Preferences.GetInt(Patience, 1);
            Preferences.SetInt(Leavings, asks ? 0 : leavings + 1);
            Preferences.FlushLater();
            if (asks)
            {
                Log.Info("Do somethings here!");
                ratePanel.Open();
                return;
            }
        }
        App.Quit();
        Log.Info("Quit");
    }
}
