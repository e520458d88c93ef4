namespace Duskfable.Game;

/// <summary>How much experience a stage gives, and how much each level takes.</summary>
[Shell]
public partial class MapStats : Component
{
    public static MapStats instance;
    public float[] abilityEXP = [];
    public float expPerMonster = 1;
    /// <summary>Waves of each area, and enemies of each wave, all areas in a row.</summary>
    public int[] totalWave = [];
    public List<int> enemyCountWave = [];
    /// <summary>The stage's kind of spinning wheel.</summary>
    public int spinWheelType;
}
