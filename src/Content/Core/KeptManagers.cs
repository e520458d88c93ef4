using Duskfable.Game.Older;

namespace Duskfable.Content;

/// <summary>
/// Managers of which there is one for the whole run. The first scene that needs one builds it and all later scenes find it, so it is built
/// here, with all its data, and nowhere else. A new one is a line below.
/// </summary>
public static class KeptManagers
{
    /// <summary>Managers of the title: the save store starts with the profile.</summary>
    public static void PlaceFirst()
    {
        Keep(CharacterStats.Instance, "CharacterStats", () => new CharacterStats());
        if (SaveWarning.Instance == null)
            Scene.Add(Warning());
        if (InternetManager.Instance == null)
            Scene.Add(Asking.Offline());
    }

    /// <summary>Managers of stages and menus. Each reads the save when it starts, so none may start before the title has found the right copy.</summary>
    public static void Place()
    {
        PlaceFirst();
        Keep(ArtifactManagerStats.Instance, "Artifacts", () => new ArtifactManagerStats());
        Keep(CurveManager.Instance, "Curves", HeroTools.Curves);
        Keep(LevelLeader.Instance, "LevelLeader", () => new LevelLeader());
        Keep(InventoryManager.Instance, "Inventory", Gear.Store);
        Keep(AdsController.Instance, "Advertisements", () => new AdsController());
        if (Online.Advertisements is LocalAdvertisements { Shown: null } here)
        {
            var plays = DataFiles.Read<SketchBook>("plays");
            here.Shown = () => ShortPlay.Build(plays.Next());
        }
        Keep(IAPController.Instance, "Store", () => new IAPController());
        PlaceOlderStore();
    }

    /// <summary>The older house can be tried without the newer menu, and stages sell by it, too.</summary>
    public static void PlaceOlderStore() => Keep(IAPManager.Instance, "OlderStore", () => new IAPManager());

    /// <summary>Managers of menus, which talk to their screens while they start.</summary>
    public static void PlaceForMenus()
    {
        Place();
        Keep(MissionManager.Instance, "Missions", () => new MissionManager { plan = DataFiles.Read<MissionPlan>("missions") });
    }

    private static Entity Warning()
    {
        var words = Kit.Strip(Kit.Words("Nothing can be saved: the disk is full, or closed to the game.", Palette.Gold));
        return Kit.Screen("SaveWarning", ScreenLayer.Warning, words.At(Spot.Top, 0, 8).Hidden()).With(new SaveWarning { words = words });
    }

    private static void Keep<T>(T? running, string name, Func<T> build) where T : Component
    {
        if (running == null)
            Scene.Add(new Entity(name).With(build()));
    }
}
