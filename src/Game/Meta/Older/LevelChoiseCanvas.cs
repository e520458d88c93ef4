namespace Duskfable.Game.Older;

/// <summary>The first chooser: it opens at the farthest land that the player has reached.</summary>
public class LevelChoiseCanvas : WalletCanvas
{
    /// <summary>The first stage of each land: bamboo ("trúc"), forest ("rừng"), mountains ("núi"), and the lords.</summary>
    public static readonly string[] Lands = ["Truc", "Rung", "Nui", "Boss"];

    public Entity[] maps = [];
    public PlayButton play;
    public Entity removeAds;

    protected override void Enabled()
    {
        base.Enabled();
        play.LevelNotUnlock();
        var reached = Math.Max(Array.FindLastIndex(Lands, static land => Preferences.GetInt(land + "1") == 1), 0);
        for (var i = 0; i < maps.Length; i++)
            maps[i].Active = i == reached;
        removeAds.Active = CloudSaving.GetInt(InappCanvas.RemoveAds) != 1;
    }

    public void OpenCounter() => InappCanvas.Instance?.Open();
}
