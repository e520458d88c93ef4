namespace Duskfable.Game;

/// <summary>Difficulty: how much stronger enemies are from stage to stage. The first stage brings it into being, and all later ones find it.</summary>
public class CurveManager : Component
{
    public static CurveManager Instance { get => field.Alive()!; private set; }

    /// <summary>Enemies' health, damage and evasion over the number of the stage.</summary>
    public Curve leveHpCurve, levelDamageCurve, evasionCurve;

    protected override void Created() => Instance = this.StaysUnless(Instance);
}
