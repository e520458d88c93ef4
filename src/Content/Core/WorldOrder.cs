namespace Duskfable.Content;

/// <summary>
/// What is drawn before what in the world; the ground's own pictures lie at 0. Far scenery and near leaves stand outside, see
/// <see cref="Engine.Maps.Stage"/>.
/// </summary>
internal static class WorldOrder
{
    public const int
        Glow = -10,
        /// <summary>Behind the ground, which hides what slides away.</summary>
        Behind = -8,
        Scenery = 1, Things = 4, Middle = 8, Loot = 10, Enemies = 15, Clones = 18, Hero = 20, Pets = 22, EnemyShots = 24,
        Front = 30, Effects = 50, Signs = 60;
}
