namespace Duskfable.Game;

/// <summary>
/// Builds and checks the areas and waves of a stage that is open, as maps have built it: areas below "MapStats", waves below an area, spawn
/// points below a wave. It has no place in play: one that is put into a scene takes itself out again.
/// </summary>
public class LevelTools : Component
{
    private const int FewestLevels = 3;

    /// <summary>The area and the wave that are worked on.</summary>
    public int currentStage, currentWave;
    /// <summary>"MapStats", and "QuaiStats" with the spawn points that belong to no area.</summary>
    public Transform? poolingOjbect, quaiObject;
    public MapStats? mapStats;
    public MapTrack? mapTrack;
    /// <summary>Switching an area makes it a boss's, or no longer one.</summary>
    public bool isChooseBoss;
    public CrownMonsterManager? crownManager;
    /// <summary>What each level takes, and the same as the stage keeps it.</summary>
    public int[] abilityEXP = [];
    public float[] abilityEXPConvert = [];

    private Entity Map => poolingOjbect!.Entity;
    private Entity? Area => currentStage < Map.ChildCount ? Map.Child(currentStage) : null;

    protected override void Created() => Entity.Destroy();

    /// <summary>Finds what it works on, and makes what is missing.</summary>
    public void CheckError()
    {
        if (abilityEXP.Length == 0)
            abilityEXP = new int[FewestLevels];
        if (abilityEXPConvert.Length != abilityEXP.Length)
            abilityEXPConvert = new float[abilityEXP.Length];
        poolingOjbect = (Scene.FirstNamed("MapStats") ?? Scene.Add(new Entity("MapStats").With(new MapStats()))).Transform;
        quaiObject = (Scene.FirstNamed("QuaiStats") ?? Scene.Add(new Entity("QuaiStats"))).Transform;
        mapTrack = Scene.First<MapTrack>();
        mapStats ??= Map.Get<MapStats>();
        crownManager ??= Map.Get<CrownMonsterManager>();
        if (currentStage >= 0 && currentStage < Map.ChildCount)
            return;
        currentStage = Math.Max(0, FindActive(Map, last: false));
        currentWave = Map.ChildCount > 0 ? Math.Max(0, FindActive(Area!, last: true)) : 0;
    }

    // ---- areas ----

    public void GenerateStage()
    {
        currentStage = Math.Min(currentStage, Map.ChildCount);
        Map.Holding(new Entity($"Area {Map.ChildCount + 1}") { Active = false, Layer = GameLayers.Area }
            .With(new BoxCollider { Trigger = true }, new AreaTrigger()));
    }

    public void DeleteStage() => RemoveLast(Map);

    public void SwitchStage(int switchIndex)
    {
        if (isChooseBoss)
        {
            var trigger = Map.Child(switchIndex).Need<AreaTrigger>();
            trigger.isBossArea = !trigger.isBossArea;
            return;
        }
        Show(Map, currentStage, false);
        currentStage = switchIndex;
        currentWave = 0;
        Show(Map, currentStage, true);
    }

    // ---- waves of the current area ----

    public void GenerateWave()
    {
        currentWave = Math.Min(currentWave, Area!.ChildCount);
        Area.Holding(new Entity($"Wave {Area.ChildCount + 1}") { Active = false });
    }

    public void DeleteWave() => RemoveLast(Area);

    public void SwitchWave(int switchIndex)
    {
        Show(Area, currentWave, false);
        currentWave = switchIndex;
        Show(Area, currentWave, true);
    }

    // ---- the whole ----

    /// <summary>Writes down what the stage holds, and closes everything but its first area.</summary>
    public void SaveMap()
    {
        for (var i = 0; i < Map.ChildCount; i++)
        {
            var area = Map.Child(i);
            if (area.Get<AreaTrigger>() is null)
                area.Add<AreaTrigger>();
            (area.Get<BoxCollider>() ?? area.Add<BoxCollider>()).Trigger = true;
        }
        mapStats!.abilityEXP = [.. abilityEXPConvert];
        mapStats.expPerMonster = 1;
        mapStats.SaveMap();
    }

    private static int FindActive(Entity parent, bool last)
    {
        var found = -1;
        for (var i = 0; i < parent.ChildCount; i++)
            if (parent.Child(i).Active && (last || found < 0))
                found = i;
        return found;
    }

    // What isn't there can be neither shown nor removed.

    private static void Show(Entity? parent, int index, bool shown)
    {
        if (index < parent?.ChildCount)
            parent.Child(index).Active = shown;
    }

    private static void RemoveLast(Entity? parent)
    {
        if (parent is null or { ChildCount: 0 })
            return;
        var child = parent.Child(parent.ChildCount - 1);
        child.Transform.Attach(null);
        child.Destroy();
    }
}
