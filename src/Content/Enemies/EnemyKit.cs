namespace Duskfable.Content;

/// <summary>
/// Builds enemies round their figures. The root is the body, its middle half way up; all that turns with the figure hangs on the figure.
/// </summary>
internal static class EnemyKit
{
    /// <summary>Nobody appears nearer to the hero: three units, and what he runs until the enemy is there.</summary>
    public const float RoomForHero = 5.3f;
    /// <summary>Seconds between two hits of a box that has no rhythm of its own.</summary>
    public const float BetweenHits = 0.5f;
    private const float ArmsLength = 0.9f;
    private const float WingRoom = 0.3f;
    private const float HeavyHealth = 90;
    /// <summary>On a slope that rises by more than this share of its length, a figure stands a little above the ground.</summary>
    private const float SteepestStand = 0.6f;

    /// <summary>
    /// A walker. <paramref name="arm"/> gives it what turns with it: muzzles, hit boxes. Some have a relay of their own, which takes the
    /// place of the usual one: two would tell them everything twice.
    /// </summary>
    public static Entity Ground<T>(
        T enemy, string figure, AnimatorController moves, float width, float height, Action<T>? arm = null, Component? relay = null) where T : EnemyGround
    {
        var root = Creature(enemy, figure, moves, width, height, relay);
        root.With(new Body { FreezeRotation = true, Mass = 3 });
        enemy.MySpriteOBJ = enemy.animator.Entity;
        enemy.startPoint = Point(root, 0, height * 0.1f);
        enemy.BieuCam = Point(root, 0, height * 0.5f + 0.9f);
        enemy.isHumanoid = true;
        enemy.dieController = Moves.Death;
        if (enemy is EnemyMember member)
            member.chaseGap = ArmsLength;
        arm?.Invoke(enemy);
        return root;
    }

    /// <summary>
    /// An enemy that flies; nothing holds it up but itself. It wears no crown: its blow comes from above, where nobody looks for a deadly one.
    /// </summary>
    public static Entity Flying<T>(
        T enemy, string figure, AnimatorController moves, float width, float height, Action<T>? arm = null) where T : EnemyBase
    {
        var root = Creature(enemy, figure, moves, width, height, null);
        root.With(new Body { Kind = BodyKind.Kinematic });
        enemy.Clear(WingRoom);
        enemy.crownMode = EnemyCrownMode.KhongBaoGio;
        arm?.Invoke(enemy);
        return root;
    }

    /// <summary>Lifts what shows above its body, clear of wings, ears and horns.</summary>
    public static void Clear(this EnemyBase enemy, float room)
    {
        enemy.yOffSetHudHP += room;
        enemy.crownPoint.LocalPosition += new Vector3(0, room, 0);
    }

    /// <summary>What every <see cref="EnemyBase"/> has: marks, a neck to be cut and a head to lose.</summary>
    private static Entity Creature(EnemyBase enemy, string figure, AnimatorController moves, float width, float height, Component? relay)
    {
        var root = Figure(figure, moves, width, height, relay, out var puppet, out enemy.animator);
        enemy.renderer = puppet;
        // In the dark, a faint light behind him shows his outline.
        root.With(enemy, new Glimmer { reach = 3.6f, strength = 0.6f }).Feeling(enemy, puppet);
        enemy.neck = enemy.Ahead(0, height);
        enemy.neck.Entity.With(new PuppetLimb());
        enemy.head = Head(figure);
        enemy.particleHolderXuong = Point(root, 0, 0);
        enemy.particleHolderThuong = Point(root, 0, 0);
        enemy.crownPoint = Point(root, 0, height * 0.5f + 0.35f);
        enemy.yOffSetHudHP = height * 0.5f + 0.25f;
        return root;
    }

    /// <summary>Lets an enemy feel and show the blows that it takes, and warn of its own. Whoever has so much health to begin with is heavy.</summary>
    public static Entity Feeling(this Entity root, EnemyBase enemy, Puppet figure)
    {
        enemy.feelsBlades = true;
        enemy.isHeavy |= enemy.isBoss || enemy.isBuilding || enemy.healthBase >= HeavyHealth;
        var jolt = new Jolt { figure = figure };
        return root.With(jolt, new EnemyLight { enemy = enemy, jolt = jolt }, new Glint { enemy = enemy, figure = figure });
    }

    /// <summary>Only a body with its figure, for whoever brings a mind of another kind.</summary>
    public static Entity Figure(
        string figure, AnimatorController moves, float width, float height, Component? relay, out Puppet puppet, out Animator animator)
    {
        // Its feet hold, or it would glide down every slope.
        var box = new BoxCollider { Size = new Vector2(width, height), Keel = width / 2 * SteepestStand, Friction = 1 };
        var root = new Entity(figure) { Tag = GameTags.Enemy, Layer = GameLayers.EnemyXuyen }.With(box);
        puppet = new Puppet(figure) { Order = WorldOrder.Enemies };
        animator = new Animator(moves);
        return root.Holding(new Entity("figure") { Transform = { LocalPosition = new Vector3(0, -height / 2, 0) } }
            .With(puppet, animator, relay ?? new EnemyAnimAttack { mainScript = root }));
    }

    /// <summary>It comes to rest on its hat or its jaw, whatever it has.</summary>
    private static Entity Head(string figure)
    {
        var picture = new PuppetPart { Figure = figure, Limb = "head", Cuts = ["head"], Order = WorldOrder.Enemies };
        return new Entity("head") { Layer = GameLayers.Debris }
            .With(new Body { Mass = 0.5f, AngularDrag = 2, GravityFactor = 3 }, new AutoPooling { ExistTime = 3 })
            .Holding(new Entity("picture") { Layer = GameLayers.Debris }
                .With(picture, new PolygonCollider { Points = picture.Outline, Friction = 0.8f }));
    }

    public static Transform Point(Entity parent, float x, float y)
    {
        var point = new Entity("point") { Transform = { LocalPosition = new Vector3(x, y, 0) } };
        parent.Holding(point);
        return point.Transform;
    }

    /// <summary>A point that turns with the figure, measured from its feet.</summary>
    public static Transform Ahead(this EnemyBase enemy, float x, float y) => Point(enemy.animator.Entity, x, y);

    /// <summary>A source for an enemy's own sounds, besides the voice that all share.</summary>
    public static AudioSource Voice(this EnemyBase enemy)
    {
        var source = new AudioSource();
        enemy.animator.Entity.With(source);
        return source;
    }

    /// <summary>A box ahead of the figure that hurts while it is on; for a while, or until it is switched off.</summary>
    public static EnemyColliderDamage HitBox(this EnemyBase enemy, float x, float y, float width, float height, float seconds = 0) =>
        enemy.HitBox(x, y, new BoxCollider { Size = new Vector2(width, height) }, seconds);

    public static EnemyColliderDamage HitBox(this EnemyBase enemy, float x, float y, Collider shape, float seconds = 0)
    {
        var box = new EnemyColliderDamage { attackTime = BetweenHits, activeFalseTime = seconds };
        enemy.Part("hit box", x, y, shape, GameLayers.EnemyHit).With(box).Active = false;
        return box;
    }

    /// <summary>A shield, a door, something to touch: a part with a shape of its own that turns with the figure.</summary>
    public static Entity Part(this EnemyBase enemy, string name, float x, float y, Collider shape, int layer, string tag = "")
    {
        shape.Trigger = layer is GameLayers.EnemyHit or GameLayers.Zone;
        var part = new Entity(name) { Layer = layer, Tag = tag, Transform = { LocalPosition = new Vector3(x, y, 0) } }.With(shape);
        enemy.animator.Entity.Holding(part);
        return part;
    }

    /// <summary>Particles that show while they are switched on, and turn with the figure.</summary>
    public static Entity Stream(this EnemyBase enemy, ParticleLook look, float rate, float x = 0, float y = 0)
    {
        var stream = new Entity("stream") { Active = false, Transform = { LocalPosition = new Vector3(x, y, 0) } }
            .With(new ParticleSystem { Look = look, Rate = rate, Loop = true, Order = WorldOrder.Enemies - 1 });
        enemy.animator.Entity.Holding(stream);
        return stream;
    }

    // ---- what flies ----

    /// <summary>What <see cref="EnemyShots"/> has under this name.</summary>
    public static Entity Thing(string name) => Prefabs.Get($"enemies/{name}");

    /// <summary>Something thrown or shot; its picture points to the right.</summary>
    public static Entity Shot(EnemyShot shot, string picture, float scale = 1, float spin = 0)
    {
        var look = Picture(picture, scale);
        if (spin != 0)
            look.With(new AutoRotator { RotationSpeed = spin });
        return new Entity(picture) { Layer = GameLayers.EnemyShot }.With(shot).Holding(look);
    }

    public static Entity Arrow(SpamDanMuiTen arrow, string picture, float point, float scale = 1)
    {
        var entity = Shot(arrow, picture, scale);
        arrow.CenterPos = Point(entity, point, 0);
        arrow.impactParticle = Thing("impact");
        // One that goes off where it sticks must be seen.
        if (arrow is not SpamDanMuiTenNo)
            entity.GetDown<SpriteRenderer>()!.Entity.With(new Arrowhead());
        return entity;
    }

    public static Entity Picture(string picture, float scale = 1) =>
        new Entity("picture") { Transform = { Scale = new Vector3(scale, scale, 1) } }
            .With(new SpriteRenderer { Sprite = Assets.Get<Sprite>($"enemies/{picture}"), Order = WorldOrder.EnemyShots });
}
