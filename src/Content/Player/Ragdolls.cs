namespace Duskfable.Content;

/// <summary>The hero's figure cut at its joints, so that it falls as it must: limp, or torn apart.</summary>
internal static class Ragdolls
{
    public const string Right = "player/ragdoll-right";
    public const string Left = "player/ragdoll-left";
    public const string Torn = "player/ragdoll-torn";

    /// <summary>Drawing units of a figure in a world unit.</summary>
    public const float Detail = 200;
    /// <summary>Of a piece that is one unit long and one wide.</summary>
    private const float Mass = 3;
    /// <summary>Degrees by which he leans back as he begins to fall.</summary>
    private const float Lean = 9;
    /// <summary>A limb: on which other it hangs, the line of its bone in the drawing (y down), and how far it turns toward his back and his front.</summary>
    private readonly record struct Limb(string Name, string On, Vector2 Joint, Vector2 End, float Width, int Layer, float Back = 0, float Front = 0);

    private static readonly Limb[] Limbs =
    [
        new("hips", "", new(0, -220), new(0, -316), 76, 5),
        new("head", "hips", new(0, -336), new(8, -398), 84, 6, 45, 45),
        new("arm_b", "hips", new(14, -304), new(13, -248), 36, 1, 150, 170),
        new("forearm_b", "arm_b", new(13, -248), new(22, -172), 30, 0, 5, 140),
        new("thigh_b", "hips", new(14, -221), new(18, -121), 54, 3, 45, 120),
        new("shin_b", "thigh_b", new(18, -121), new(12, -14), 38, 2, 140, 4),
        new("thigh_f", "hips", new(-8, -218), new(-4, -118), 54, 8, 45, 120),
        new("shin_f", "thigh_f", new(-4, -118), new(-10, -12), 38, 7, 140, 4),
        new("arm_f", "hips", new(-14, -306), new(-15, -250), 36, 10, 150, 170),
        new("forearm_f", "arm_f", new(-15, -250), new(-6, -174), 30, 9, 5, 140),
        new("scarf1", "hips", new(-20, -338), new(-100, -332), 34, 0, 90, 90),
        new("scarf2", "scarf1", new(-100, -330), new(-176, -290), 34, 0, 70, 70),
        new("scarf3", "scarf2", new(-176, -288), new(-250, -212), 34, 0, 70, 70),
    ];

    private static readonly string[] Cuts = [.. Limbs.Select(limb => limb.Name)];

    public static void Register()
    {
        Prefabs.Register(Right, () => Fallen(1));
        Prefabs.Register(Left, () => Fallen(-1));
        Prefabs.Register(Torn, BuildTorn);
    }

    /// <summary>Falls limp; a trap may nail its limbs, and an explosion tears it apart. It looks to one side: 1 is right.</summary>
    private static Entity Fallen(int side)
    {
        var wearer = new Ragdoll3 { ivent = side < 0 };
        var corpse = new Entity("ragdoll").With(wearer);
        // The limbs lean, not the corpse: that takes over how he stood.
        var lean = Rotations.AboutZ(side * Lean);
        foreach (var limb in Hang(corpse, side, static _ => true))
        {
            var nail = new Hinge { Running = false };
            limb.Entity.With(nail, new RagdollBody { hiJoin = nail }, new Ragdoll2 { main = corpse.Transform });
            limb.Transform.LocalPosition = Vector3.Transform(limb.Transform.LocalPosition, lean);
            limb.Transform.LocalRotation = lean;
        }
        wearer.MaskOfVeyru = corpse.Find("head")!.Transform;
        return corpse;
    }

    /// <summary>A torn body, of which only elbows and knees still hold.</summary>
    private static Entity BuildTorn()
    {
        var corpse = new Entity("torn").With(EffectPrefabs.Burst(ParticleLooks.Drops with { Speed = (6, 14), Spread = 360 }, 20)).Holding(
            new Entity("ink").With(EffectPrefabs.Burst(ParticleLooks.Ink, 4)));
        var limbs = Hang(corpse, 1, static limb => limb.On != "hips");
        return corpse.With(new Ragdoll1 { objAddForce = limbs, MaskOfVeyru = corpse.Find("head")!.Transform });
    }

    private static Body[] Hang(Entity corpse, int side, Func<Limb, bool> holds)
    {
        var bodies = new Dictionary<string, Body>();
        foreach (var limb in Limbs)
        {
            var joint = Upright(limb.Joint, side);
            var bone = Upright(limb.End, side) - Upright(limb.Joint, side);
            var width = limb.Width / Detail;
            var length = bone.Length();
            var lies = MathF.Abs(bone.X) > MathF.Abs(bone.Y);
            var size = lies ? new Vector2(length + width, width) : new Vector2(width, length + width);
            var body = new Body { Mass = Mass * width * (length + width), LinearDrag = 0.4f, AngularDrag = 2 };
            bodies.Add(limb.Name, body);
            var entity = new Entity(limb.Name) { Layer = GameLayers.Debris, Transform = { LocalPosition = (joint - new Vector2(0, HeroPrefab.Middle)).Deep() } }.With(
                body,
                new CapsuleCollider { Lying = lies, Size = size, Offset = bone / 2, Friction = 0.7f });
            if (limb.On.Length > 0 && holds(limb))
                entity.Add(new Hinge { Connected = bodies[limb.On], Limits = side > 0 ? (-limb.Back, limb.Front) : (-limb.Front, limb.Back) });
            corpse.Holding(entity.Holding(new Entity("picture") { Transform = { LocalAngles = new Vector3(0, side > 0 ? 0 : 180, 0) } }
                .With(new PuppetPart { Figure = "hero", Limb = limb.Name, Cuts = Cuts, Order = WorldOrder.Hero + limb.Layer })));
        }
        return [.. bodies.Values];
    }

    private static Vector2 Upright(Vector2 place, int side) => new Vector2(place.X * side, -place.Y) / Detail;
}
