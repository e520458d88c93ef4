namespace Duskfable.Game.Older;

/// <summary>The counter of the first store, for the whole run of the game. Nothing is sold there any more; what was bought still counts.</summary>
public class InappCanvas : WalletCanvas
{
    [PaidFor] public const string RemoveAds = "RemoveAds";
    [PaidFor] private const string Halo = "Halo";
    [PaidFor] private const string Pumpkin = "bienhinh_bingo";
    [PaidFor] private const string GreatPumpkin = "bienhinh_bingo2";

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

    public void AddGolds(int n) => Add(n, 0);
    public void AddDM(int n) => Add(0, n);
    public void AddRemoveAds() => Own(RemoveAds);

    public void AddHalo()
    {
        Own(Halo, GreatPumpkin, Pumpkin);
        Worn.PutOn(Worn.Shape, GreatPumpkin);
    }

    private void Own(params ReadOnlySpan<string> entries)
    {
        foreach (var entry in entries)
            CloudSaving.SetInt(entry, 1);
        Preferences.FlushLater();
        Refresh();
    }

    private void Refresh()
    {
        UpdateText();
        adsRemoved.Active = CloudSaving.GetInt(RemoveAds) == 1;
        adsOffered.Active = !adsRemoved.Active;
        haloOwned.Active = CloudSaving.GetInt(Halo) == 1;
        Log.Info($"Halo {CloudSaving.GetInt(Halo)}");
    }
}
