namespace Duskfable.Content;

/// <summary>
/// Draw order: what is drawn before what in the world; the ground's own pictures lie at 0. Far scenery and near leaves stand outside, see
/// <see cref="Engine.Maps.Stage"/>.
/// </summary>
internal static class WorldOrder
{
    public const int Glow = -10;
    /// <summary>Behind the ground, which hides what slides away.</summary>
    public const int Behind = -8;
    /// <summary>The ground hides the point of what sticks in it.</summary>
    public const int Stuck = -1;
    public const int Scenery = 1;
    public const int Things = 4;
    public const int Middle = 8;
    public const int Loot = 10;
    /// <summary>The dark of a night doesn't hide it.</summary>
    public const int Dangers = 13;
    public const int Enemies = 15;
    public const int Clones = 18;
    public const int Hero = 20;
    public const int Pets = 22;
    public const int EnemyShots = 24;
    public const int Front = 30;
    public const int Effects = 50;
}
