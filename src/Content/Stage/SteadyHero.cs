namespace Duskfable.Content;

/// <summary>
/// What the steady player has when he comes to a stage. After a change of gear or prices, "road steady" tells whether that still holds;
/// "economy fit" prints new numbers, which are a tenth higher, because there he plays more before each stage.
/// </summary>
public static class SteadyHero
{
    private static readonly Curve Attack = Curve.Straight(
        (1, 10), (5, 56), (10, 93), (15, 141), (20, 192), (25, 237), (30, 285), (35, 325), (40, 362), (45, 399), (50, 445), (55, 492), (60, 543));
    private static readonly Curve Health = Curve.Straight(
        (1, 100), (5, 292), (10, 544), (15, 765), (20, 1004), (25, 1255), (30, 1475), (35, 1694), (40, 1911), (45, 2212), (50, 2505), (55, 2861), (60, 3149));

    public static (int Attack, int Health) At(int stage) => ((int)Attack.At(stage), (int)Health.At(stage));
}
