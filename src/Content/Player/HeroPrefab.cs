using Duskfable.Game.StealthGuard;

namespace Duskfable.Content;

/// <summary>
/// The hero as he stands in every stage. How he moves is written with his fields (NinjaMovementScript.Feel), what he wears in <see
/// cref="HeroDress"/>.
/// </summary>
public static class HeroPrefab
{
    public const string Name = "hero";

    /// <summary>How far his middle is above his feet.</summary>
    public const float Middle = 1.15f;

    private const float CollectorRadius = 1.4f;

    public static Entity Build()
    {
        var puppet = new Puppet("hero") { Order = WorldOrder.Hero };
        var moves = new Animator(Moves.Hero);
        var relay = new PlayerDash();
        var body = new Entity("body").With(puppet);
        body.Holding(HeroDress.Face(out var face).With(new HeroFace { MaskOfVeyru = face, figure = puppet }));
        var model = new Entity("model") { Transform = { LocalPosition = new Vector3(0, -Middle, 0) } }.With(moves, relay, new BladeLight { figure = body, Order = WorldOrder.Hero + 1 });
        var jolt = new Jolt { figure = puppet };
        var root = new Entity("visual").Holding(model);
        var hero = new NinjaMovementScript
        {
            is2D = true, armsLength = 1.3f, maxVelocityTrans = 7, landingSeconds = 0.32f,
            AnimatorController = moves, NinjaVisualRoot = root.Transform, ModelObj = model.Transform, ninjaroot = body, Transformer = HeroDress.Shapes(puppet),
            ragdollTotal = Prefabs.Build(Corpse.Name)!,
            ragdoll1 = Prefabs.Get(Ragdolls.Right), ragdoll2 = Prefabs.Get(Ragdolls.Left), ragdollExp = Prefabs.Get(Ragdolls.Torn),
            dayXich = new NinjaDayXich(), FiGL = new FiTieuGolden { dirF = 0 }, FiGR = new FiTieuGolden { dirF = 1 },
            shieldXoay = HeroDress.Guard(), bongPrefab = HeroDress.Shadow(), theMask = HeroDress.Mask(),
        };
        hero.TransObj = [.. Enumerable.Range(0, hero.Transformer.ChildCount).Select(hero.Transformer.Child)];
        relay.Hero = hero;
        relay.dayXich = hero.dayXich;
        model.Holding(body, hero.Transformer, HeroDress.Umbrella(hero)).Holding(PlacesAhead(hero));

        // In this order: a ray that begins in both meets the one that was made first, and whoever looks for him looks for his body.
        var shape = new BoxCollider { Size = NinjaMovementScript.BodySize, Friction = 0 };
        var soul = new BoxCollider { Size = NinjaMovementScript.BodySize * 0.9f, Trigger = true };
        return new Entity("Hero") { Tag = GameTags.Player, Layer = GameLayers.Player }
            .With(
                new Body { Mass = NinjaMovementScript.Mass, LinearDrag = NinjaMovementScript.Drag, AngularDrag = NinjaMovementScript.TurningDrag, Fast = true },
                shape, hero, jolt, new HeroLight { Hero = hero, figure = puppet, jolt = jolt }, new QuickReturn { Hero = hero },
                new StealthTarget { body = soul })
            .Holding(
                root,
                new Entity("sprite").As(sprite => hero.MySpriteOBJ = sprite),
                new Entity("Soul") { Tag = GameTags.Soul, Layer = GameLayers.Check }.With(soul),
                new Entity("collector") { Layer = GameLayers.Collector }
                    .With(new CircleCollider { Radius = CollectorRadius, Trigger = true }, new Bonus { Hero = hero }),
                new Entity("voice").As(voice =>
                {
                    hero.AudioSource_Fi = voice.Entity.Source("throw");
                    hero.AudioSource_FiDao = voice.Entity.Source("throw");
                    hero.AudioSource_Wall = voice.Entity.Source("wall-slide", loop: true);
                }),
                new Entity("shadow").With(new SoftShadow { Feet = Middle, Mask = GameLayers.Ground, Order = WorldOrder.Hero - 2 }),
                Weapons.Rope(hero.dayXich), Weapons.Golden(hero.FiGL), Weapons.Golden(hero.FiGR), hero.shieldXoay)
            .Holding(HeroDress.Dust(hero))
            .Holding(HeroDress.Trail(hero))
            .Holding(Places(hero));
    }

    /// <summary>Places that turn with the hero's figure, which stands at his feet.</summary>
    private static Entity[] PlacesAhead(NinjaMovementScript hero) =>
    [
        Point("melee", 1, Middle, point => hero.meleePos = point),
        Point("dash", 6, Middle, point => hero.dashPos = point),
        Point("throw", 0.7f, Middle + 0.3f, point => hero.FiPos = hero.dayXich.startPos = point),
        Point("push", 0.9f, Middle, point => hero.PushPos = point),
        Point("low", 0.3f, Middle - 0.8f, point => hero.LonPos = point),
        Point("waist", 0, Middle, point => hero.Body_ = point),
    ];

    private static Entity[] Places(NinjaMovementScript hero) =>
    [
        Point("camera", 3, 1, point => hero.camTarget = point),
        Point("wall up", 0, 0.9f, point => hero.wallCheckUpPos = point),
        Point("wall down", 0, -0.6f, point => hero.wallCheckDownPos = point),
        Point("wall bottom", 0, -0.9f, point => hero.wallCheckBottomPos = point),
        // At his soles: where a steep slope meets one foot, the ground is still near below his middle.
        Point("ground", 0, -1.1f, point => hero.groundCheckPos = point),
        Point("seat", 0, -0.9f, point => hero.SitCheckPos = point),
        Point("hurt", 0, -1, point => hero.HurtPos = point),
        Point("head", 0.05f, 1.03f, point => hero.DauPos = point),
        Point("before head", 1.6f, 1.8f, point => hero.DauPrePos = point),
    ];

    private static Entity Point(string name, float x, float y, Action<Transform> use) => ThingKit.Place(name, x, y).As(use);

    internal static Entity As(this Entity entity, Action<Transform> use)
    {
        use(entity.Transform);
        return entity;
    }
}
