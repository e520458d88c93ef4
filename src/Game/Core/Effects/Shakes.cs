namespace Duskfable.Game;

/// <summary>The camera's shakes, by the numbers that <see cref="EffectController.RungDat"/> takes.</summary>
public static class Shakes
{
    public const int Thud = 0;
    public const int Light = 1;
    public const int Strong = 2;
    public const int Medium = 3;
    public const int LongLight = 4;
    public const int LongStrong = 5;
    public const int LongMedium = 6;
    public const int VeryLight = 7;
}
