/*
 * Lays out a level test stage and fills it on request. Place puts down scenery, ground and hero
 * and returns the hero; PlaceStrawMen, PlaceDummies and PlaceEnemy then add targets at the given x
 * positions. All of them measure their heights from Floor, so the outline of the ground and
 * everything standing on it move together when it changes.
 */
namespace Duskfable.Content;

/// <summary>A flat stage with everything but cards, to show things in.</summary>
internal static class Meadow
{
    /// <summary>
    /// Height of the ground's upper edge, from which each spawn height here is reckoned.
    /// </summary>
    public const float Floor = 2.6f;

    /// <summary>Of a straw man.</summary>
    private const float Height = 2.3f;

    /// <summary>
    /// The outline climbs the left side, crosses the top and goes down the right. The top runs from
    /// x = -4 to 36, so places handed to the methods below should lie between these.
    /// </summary>
    private static readonly Vector2[] Ground = [new(-4, -2), new(-4, Floor), new(36, Floor), new(36, -2)];

    /// <summary>
    /// The hero starts 1.2 above the floor, at y = 3.8. The bounds given to StageKit run from 0 to
    /// 32, four units inside the ground at either end.
    /// </summary>
    public static NinjaMovementScript Place(float start = 3)
    {
        Engine.Maps.Stage.PlaceScenery(Themes.Bamboo);
        Engine.Maps.Stage.PlaceGround([[.. Ground]], Themes.Bamboo, new Bounds(new(-4, -2), new(36, 17)));
        return StageKit.Place(1, new Vector2(start, Floor + 1.2f), new Bounds(Vector2.Zero, new Vector2(32, 17)),
            stage => stage.scriptableAbility = new AbilityObjects()).Hero;
    }

    /// <summary>
    /// A straw man's position is the middle of his collider: 2.6 + 2.3 / 2 = 3.75 puts its lower
    /// edge exactly on the floor.
    /// </summary>
    public static void PlaceStrawMen(params ReadOnlySpan<float> places)
    {
        foreach (var x in places)
        {
            var man = StrawMan();
            man.Transform.Position = new Vector3(x, Floor + Height / 2, 0);
            Scene.Add(man);
        }
    }

    /// <summary>
    /// Gives back a man who is not yet in the scene; the caller places and adds him. His look hangs
    /// half a height below the collider's middle and is turned half round about the upright axis.
    /// </summary>
    public static Entity StrawMan()
    {
        var figure = ThingKit.Place("Look", 0, -Height / 2).With(new Puppet("soldier") { Order = 4 }, new Animator());
        figure.Transform.Angles = new Vector3(0, 180, 0);
        return new Entity("StrawMan") { Tag = GameTags.Enemy, Layer = GameLayers.EnemyXuyen }
            .With(new BoxCollider { Size = new Vector2(0.9f, Height) }, new StrawMan()).Holding(figure);
    }

    /// <summary>Dummies that stand, feel elements and fall, and shoot only if they are told to.</summary>
    public static void PlaceDummies(int health, bool shoot, params ReadOnlySpan<float> places)
    {
        foreach (var x in places)
        {
            // An infinite timer stays infinite however much finite time is taken off it, which is
            // what holds a dummy's fire.
            var dummy = PlaceEnemy("straw-man", health, x).Need<Enemy_BuNhin>();
            if (!shoot)
                dummy.timer = float.PositiveInfinity;
        }
    }

    /// <summary>
    /// The name is the part after "enemies/" and has to match a prefab, since the result is used
    /// without a null check. Position and health are set before the enemy enters the scene.
    /// </summary>
    public static Entity PlaceEnemy(string name, int health, float x)
    {
        var enemy = Prefabs.Build("enemies/" + name)!;
        enemy.Transform.Position = new Vector3(x, Floor + 1.1f, 0);
        enemy.Need<EnemyBase>().healthBase = health;
        return Scene.Add(enemy);
    }
}
