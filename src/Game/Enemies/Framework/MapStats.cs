namespace Duskfable.Game;

/// <summary>
/// The shape of an arena stage's fights and its experience. Its entity holds the areas, an area its waves, a wave its spawn points; at the
/// start only the first area is on, and no wave.
/// </summary>
public class MapStats : Component
{
    public static MapStats Instance { get => field.Alive()!; private set; }

    public int totalStage;
    /// <summary>Waves of each area.</summary>
    public int[] totalWave = [];
    /// <summary>Enemies of each wave, all areas in a row.</summary>
    public List<int> enemyCountWave = [];
    /// <summary>What each level of the stage takes.</summary>
    public float[] abilityEXP = [];
    public float expPerMonster = 1;
    /// <summary>The stage's kind of spinning wheel.</summary>
    public int spinWheelType;

    protected override void Created() => Instance = this;

    /// <summary>The last level comes a touch early, so that rounding cannot keep it away.</summary>
    protected override void Started()
    {
        if (abilityEXP.Length > 0)
            abilityEXP[^1] -= 0.01f;
    }

    /// <summary>Counts areas, waves and enemies below the entity and puts all in their places for the start.</summary>
    public void SaveMap()
    {
        totalStage = Entity.ChildCount;
        totalWave = new int[totalStage];
        enemyCountWave.Clear();
        for (var i = 0; i < totalStage; i++)
        {
            var area = Entity.Child(i);
            totalWave[i] = area.ChildCount;
            area.Active = i == 0;
            for (var j = 0; j < area.ChildCount; j++)
                enemyCountWave.Add(CloseWave(area.Child(j)));
        }
    }

    private static int CloseWave(Entity wave)
    {
        wave.Active = false;
        var points = wave.GetAllDown<AvatarPooling>(withInactive: true);
        foreach (var point in points)
            point.isAreaMonster = true;
        return points.Length;
    }
}
