namespace Duskfable.Game.Older;

/// <summary>The counter of the first store, for the whole run of the game. Nothing is sold there any more; what was bought still counts.</summary>
public class InappCanvas : WalletCanvas
{
    private const string RemoveAds = "RemoveAds";
    private const string Halo = "Halo";
    private const string Pumpkin = "bienhinh_bingo";
    private const string GreatPumpkin = "bienhinh_bingo2";

    public static InappCanvas Instance { get => field.Alive()!; private set; }

    public Entity page;
    public Entity adsOffered, adsRemoved, haloOwned;

    protected override void Created() => Instance = this.StaysUnless(Instance);

    public void Open()
    {
        page.Active = true;
        Refresh();
    }

    public void Close() => page.Active = false;

    public void AddHalo()
    {
        Own(Halo, GreatPumpkin, Pumpkin);
        Worn.PutOn(Worn.Shape, GreatPumpkin);
    }

    private void Own(params ReadOnlySpan<string> entries)
    {
        foreach (var entry in entries)
            Preferences.SetInt(entry, 1);
        Preferences.FlushLater();
        Refresh();
    }

    private void Refresh()
    {
        UpdateText();
        adsRemoved.Active = Preferences.GetInt(RemoveAds) == 1;
        adsOffered.Active = !adsRemoved.Active;
        haloOwned.Active = Preferences.GetInt(Halo) == 1;
        Log.Info($"Halo {Preferences.GetInt(Halo)}");
    }
}
