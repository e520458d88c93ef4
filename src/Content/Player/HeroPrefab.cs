using Duskfable.Content.Screens;

namespace Duskfable.Content;

/// <summary>The hero as he stands in every stage. How he moves stands with his fields (NinjaMovementScript.Feel).</summary>
public static class HeroPrefab
{
    public const string Name = "hero";

    /// <summary>How far his middle is above his feet.</summary>
    public const float Middle = 1.15f;

    private const float CollectorRadius = 1.4f;
    /// <summary>Where he holds the umbrella when he flies, from his feet.</summary>
    private static readonly Vector2 UmbrellaHand = new(0.1f, 2.3f);
    private const int Order = 20;

    /// <summary>Spirit colours of the shapes "T0" to "T11".</summary>
    private static readonly Color[] Spirits =
        [StageColours.Sky, StageColours.Jade, StageColours.Gold, StageColours.Dusk, StageColours.Violet, StageColours.Vermilion,
         StageColours.Moss, StageColours.Amber, StageColours.Halo, StageColours.Orange, StageColours.DarkRed, StageColours.Cream];

    /// <summary>The cushion of air that he kicks away in a second jump.</summary>
    private static readonly ParticleLook Air = Looks.Dust with
    {
        Tints = [StageColours.Cream, Color.White], Size = (0.4f, 0.7f), Growth = [0.6f, 1, 0.2f], Life = (0.22f, 0.36f), Speed = (2.5f, 5), Direction = 270, Spread = 150, Gravity = 0,
    };

    private static readonly AnimatorController Opening = new AnimatorController("umbrella")
    {
        Clips =
        [
            new Clip("open", 0.22f, ClipTrack.Active("umbrella", new ClipKey<bool>(0, true)), ClipTrack.Resize("umbrella", new(0, new Vector2(0.15f, 0.8f)), new(0.22f, Vector2.One, Ease.OutBack))),
            new Clip("close", 0.14f, ClipTrack.Resize("umbrella", new(0, Vector2.One), new(0.14f, new Vector2(0.15f, 0.8f))), ClipTrack.Active("umbrella", new(0, true), new(0.13f, false))),
        ],
    }.Hold("open", "open").Hold("close", "close");

    public static Entity Build()
    {
        var moves = new Animator(Moves.Hero);
        var relay = new PlayerDash { anim = moves };
        var puppet = new Puppet("hero") { Order = Order };
        var body = new Entity("body").With(puppet);
        var model = new Entity("model") { Transform = { LocalPosition = new Vector3(0, -Middle, 0) } }.With(moves, relay, new BladeLight { Order = Order + 1 }).Holding(body);
        var root = new Entity("visual").Holding(model);
        var hero = new NinjaMovementScript
        {
            is2D = true,
            AnimatorController = moves, ninjaroot = body, NinjaVisualRoot = root.Transform, ModelObj = model.Transform,
            Transformer = Shapes(puppet), ragdollTotal = Prefabs.Build(Corpse.Name)!, ragdoll1 = Prefabs.Get(Ragdolls.Right), ragdoll2 = Prefabs.Get(Ragdolls.Left), ragdollExp = Prefabs.Get(Ragdolls.Torn),
            dayXich = new NinjaDayXich(), FiGL = new FiTieuGolden { dirF = 0 }, FiGR = new FiTieuGolden { dirF = 1 },
            JumpParticles_floor = Puffs(0.9f), JumpParticles_wall = Puffs(0.3f), JumpParticles_doublejump = Puffs(0.9f, Air), WallGripParticles = new ParticleSystem { Look = Looks.Dust with { Size = (0.2f, 0.42f), Direction = 60, Spread = 70, Area = new Vector2(0.1f, 0.5f) }, Loop = true, Order = Order + 1 },
            umbrella = new Animator(Opening), shieldXoay = Guard(), bongPrefab = Shadow(),
        };
        (relay.playerScript, relay.dayXich) = (hero, hero.dayXich);
        model.Holding(hero.Transformer, new Entity("hand") { Transform = { LocalPosition = UmbrellaHand.Deep() } }.With(hero.umbrella).Holding(Pieces.Picture("umbrella", 0, 0.85f, Order - 1, "weapons").Hidden()));
        hero.TransObj = [.. Enumerable.Range(0, Spirits.Length).Select(hero.Transformer.Child)];

        var entity = new Entity("Hero") { Tag = GameTags.Player, Layer = GameLayers.Player }.With(
            new Body { Mass = NinjaMovementScript.Mass, LinearDrag = NinjaMovementScript.Drag, AngularDrag = NinjaMovementScript.TurningDrag, Fast = true },
            new BoxCollider { Size = NinjaMovementScript.BodySize, Friction = 0 },
            hero, new HeroLight { hero = hero, figure = puppet });
        return entity.Holding(
            root,
            new Entity("shadow").With(new SoftShadow { Feet = Middle, Mask = GameLayers.Ground, Order = Order - 2 }),
            new Entity("sprite").As(sprite => hero.MySpriteOBJ = sprite),
            new Entity("Soul") { Tag = GameTags.Soul, Layer = GameLayers.Check }.With(new BoxCollider { Size = NinjaMovementScript.BodySize * 0.9f, Trigger = true }, new Duskfable.Game.StealthGuard.StealthTarget()),
            new Entity("collector") { Layer = GameLayers.Collector }.With(new CircleCollider { Radius = CollectorRadius, Trigger = true }, new Bonus { mainScript = hero }),
            Point("camera", 3, 1, point => hero.camTarget = point),
            Point("wall up", 0, 0.9f, point => hero.wallCheckUpPos = point), Point("wall down", 0, -0.6f, point => hero.wallCheckDownPos = point),
            Point("wall bottom", 0, -0.9f, point => hero.wallCheckBottomPos = point), Point("ground", 0, -0.9f, point => hero.groundCheckPos = point),
            Point("seat", 0, -0.9f, point => hero.SitCheckPos = point), Point("hurt", 0, -1, point => hero.HurtPos = point),
            Point("head", 0.05f, 1.03f, point => hero.DauPos = point), Point("before head", 1.6f, 1.8f, point => hero.DauPrePos = point),
            hero.shieldXoay,
            new Entity("trail").As(trail => hero.trainLine = trail.Entity).Holding(
                Streak(0, 1.5f, new Color(StageColours.Cream, 0.25f), hero.JumpParticles_floor), Streak(0.34f, 0.2f, StageColours.Cream), Streak(-0.2f, 0.11f, StageColours.Halo), Streak(-0.75f, 0.07f, StageColours.Gold)),
            Weapons.Rope(hero.dayXich), Weapons.Golden(hero.FiGL), Weapons.Golden(hero.FiGR),
            Particles(hero.JumpParticles_floor, -Middle), Particles(hero.JumpParticles_wall, -0.6f), Particles(hero.JumpParticles_doublejump, -0.9f),
            Particles(hero.WallGripParticles, -0.5f),
            new Entity("voice").As(voice => (hero.AudioSource_Fi, hero.AudioSource_FiDao, hero.AudioSource_Wall) =
                (voice.Entity.Source("throw"), voice.Entity.Source("throw"), voice.Entity.Source("wall-slide", loop: true))))
            .Ahead(model, hero);
    }

    /// <summary>What a dash leaves behind where he may return to it.</summary>
    private static Entity Shadow()
    {
        var spirit = new Material { Name = "shadow" };
        spirit.Set("_FresnelColor", new Color(StageColours.Jade, 0.6f));
        return new Entity("shadow").Holding(new Entity("look") { Transform = { LocalPosition = new Vector3(0, -Middle, 0) } }
            .With(new Puppet("hero") { Order = Order - 1, Material = spirit, Rim = Color.Transparent }, new Animator()));
    }

    /// <summary>Four plates that circle him and take one blow.</summary>
    private static Entity Guard()
    {
        const int plates = 4;
        const float radius = 1.5f;
        var guard = new Entity("guard") { Active = false }.With(new AutoRotator { RotationSpeed = 120 });
        for (var i = 0; i < plates; i++)
        {
            var angle = MathF.Tau * i / plates;
            var plate = Pieces.Picture("guard", -MathF.Sin(angle) * radius, MathF.Cos(angle) * radius, Order + 2, "weapons");
            plate.Transform.LocalAngles = new Vector3(0, 0, MathHelper.ToDegrees(angle));
            guard.Holding(plate);
        }
        return guard;
    }

    /// <summary>What lies ahead of him turns with his figure, whose place is at his feet.</summary>
    private static Entity Ahead(this Entity entity, Entity model, NinjaMovementScript hero)
    {
        model.Holding(
            Point("melee", 1, Middle, point => hero.meleePos = point), Point("dash", 6, Middle, point => hero.dashPos = point),
            Point("throw", 0.7f, Middle + 0.3f, point => hero.FiPos = hero.dayXich.startPos = point), Point("push", 0.9f, Middle, point => hero.PushPos = point),
            Point("low", 0.3f, Middle - 0.8f, point => hero.LonPos = point));
        return entity;
    }

    private static Entity Point(string name, float x, float y, Action<Transform> use)
    {
        var point = new Entity(name) { Transform = { LocalPosition = new Vector3(x, y, 0) } };
        use(point.Transform);
        return point;
    }

    private static Entity As(this Entity entity, Action<Transform> use)
    {
        use(entity.Transform);
        return entity;
    }

    /// <summary>A line that he leaves in the air while he is faster than he can run.</summary>
    private static Entity Streak(float y, float width, Color colour, ParticleSystem? kicked = null)
    {
        var line = new LineRenderer { Mode = LineMode.Trail, Width = width, EndWidth = 0, Colour = colour, TrailSeconds = 0.18f, Order = Order - 1, Running = false };
        return new Entity("streak") { Transform = { LocalPosition = new Vector3(0, y, 0) } }.With(line, new SpeedTrail { line = line, kicked = kicked });
    }

    private static ParticleSystem Puffs(float width, ParticleLook? look = null)
    {
        var puffs = Effects.Burst((look ?? Looks.Dust) with { Area = new Vector2(width, 0.1f) }, 0);
        puffs.PlayOnStart = false;
        return puffs;
    }

    private static Entity Particles(ParticleSystem system, float y) => new Entity("particles") { Transform = { LocalPosition = new Vector3(0, y, 0) } }.With(system);

    /// <summary>The transformed body: a spirit of himself in the colour that the player has chosen.</summary>
    private static Entity Shapes(Puppet like)
    {
        var shapes = new Entity("shapes") { Active = false };
        foreach (var colour in Spirits)
        {
            var spirit = new Material { Name = "spirit" };
            spirit.Set("_FresnelColor", colour);
            shapes.Holding(new Entity("shape") { Active = false }.With(new Puppet("hero") { Like = like, Order = Order, Material = spirit }));
        }
        return shapes;
    }
}
