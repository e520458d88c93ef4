namespace Duskfable.Content;

/// <summary>Copies of the hero that fight beside him: shadows of himself, and the Monkey King.</summary>
internal static class Clones
{
    public const string Shadow = "clones/shadow";
    public const string Thrower = "clones/thrower";
    public const string MonkeyKing = "clones/monkey-king";

    /// <summary>A shadow has the hero's cut and none of his colours.</summary>
    private static readonly Color Shade = new(92, 122, 168, 240);

    private static readonly AnimatorController Moves = new AnimatorController("clone")
        .Once("Attack", "slash", seconds: 0.5f, strike: "Attack", events: "0 LookAtEnemy, 1 SetDash")
        .Once("Fi", "throw")
        .Loop("fall", "!isGround")
        .Loop("idle", "isAttack")
        .Loop("run", "Follow")
        .Loop("idle", "Idle")
        .Loop("walk");

    private static readonly AnimatorController RoyalMoves = new AnimatorController("monkey king")
        .Once("Attack", "attack2", seconds: 0.8f, strike: "Attack", events: "0 LookAtEnemy, 1 SetDash")
        .Loop("fall", "!isGround")
        .Loop("idle", "isAttack")
        .Loop("idle", "!Follow & Idle")
        .Loop("walk", "!Follow")
        .Hold("Dash", "dash", events: "0 SetDashChase")
        .Loop("idle");

    public static void Register()
    {
        Prefabs.Register(Shadow, () => Build("shadow", new HeroCloneMelee(), "hero", Moves, StageColours.Jade));
        Prefabs.Register(Thrower, () =>
            Build("thrower", new HeroClone { arrowPrefab = Prefabs.Get("weapons/clone-kunai") }, "hero", Moves, StageColours.Sky));
        Prefabs.Register(MonkeyKing, BuildKing);
    }

    private static Entity BuildKing()
    {
        var trail = new Entity("trail") { Active = false }.With(
            new LineRenderer { Mode = LineMode.Trail, Width = 1.2f, Colour = new Color(StageColours.Gold, 150), TrailSeconds = 0.2f, Order = WorldOrder.Clones - 1 });
        return Build("monkey king", new WukongClone { trailFx = trail }, "monkey-king", RoyalMoves).Holding(trail);
    }

    /// <summary>A body that walks on the ground and stands in nobody's way, with a box around it that enemies can hit.</summary>
    private static Entity Build(string name, HeroClone clone, string figure, AnimatorController moves, Color? rim = null)
    {
        var puppet = new Puppet(figure) { Order = WorldOrder.Clones };
        if (rim is { } colour)
            (puppet.Colour, puppet.Rim) = (Shade, colour);
        clone.cloneAnimator = new Animator(moves);
        clone.groundCheck = Point("ground", 0, -HeroPrefab.Middle);
        clone.arrowSpawn = Point("hand", 0.7f, 0.3f);

        var look = new Entity("figure") { Transform = { LocalPosition = new Vector3(0, -HeroPrefab.Middle, 0) } }.With(
            puppet, clone.cloneAnimator, new HeroCloneAnimator { clone = clone });
        var box = new Entity("box") { Tag = GameTags.PlayerClone, Layer = GameLayers.Check }.With(
            new BoxCollider { Size = new Vector2(0.8f, 2.1f), Trigger = true });
        // Its feet hold, or it would glide down every slope.
        var entity = new Entity(name) { Layer = GameLayers.Companion }.With(
            new Body { FreezeRotation = true }, new BoxCollider { Size = new Vector2(0.8f, 2 * HeroPrefab.Middle), Keel = 0.25f, Friction = 1 }, clone).Holding(
            clone.groundCheck.Entity, clone.arrowSpawn.Entity, box, look);
        if (clone is not HeroCloneMelee fighter)
            return entity;
        fighter.attackPoint = Point("strike", 1, 0);
        look.With(new CloneStance { clone = fighter });
        return entity.Holding(fighter.attackPoint.Entity);
    }

    private static Transform Point(string name, float x, float y) =>
        new Entity(name) { Transform = { LocalPosition = new Vector3(x, y, 0) } }.Transform;
}
