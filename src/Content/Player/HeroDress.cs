namespace Duskfable.Content;

/// <summary>What is seen on and around the hero besides his figure: other shapes, shadow, shield, umbrella, dust and streaks.</summary>
internal static class HeroDress
{
    /// <summary>The animals of the shapes "T0" to "T11": each has a head and a tail.</summary>
    private static readonly string[] Animals = ["heron", "fox", "owl", "bat", "deer", "demon", "ram", "bear", "hare", "lion", "buffalo", "boar"];
    /// <summary>Their colours.</summary>
    private static readonly Color[] Spirits =
        [StageColours.Sky, StageColours.Jade, StageColours.Gold, StageColours.Dusk, StageColours.Violet, StageColours.Vermilion,
         StageColours.Moss, StageColours.Amber, StageColours.Halo, StageColours.Orange, StageColours.DarkRed, StageColours.Cream];

    /// <summary>The cushion of air that he kicks away in a second jump, and what crumbles from a wall that he slides down.</summary>
    private static readonly ParticleLook Air = ParticleLooks.Dust with
    {
        Tints = [StageColours.Cream, Color.White], Size = (0.4f, 0.7f), Growth = [0.6f, 1, 0.2f], Life = (0.22f, 0.36f),
        Speed = (2.5f, 5), Direction = 270, Spread = 150, Gravity = 0,
    };
    private static readonly ParticleLook Crumbs = ParticleLooks.Dust with { Size = (0.2f, 0.42f), Direction = 60, Spread = 70, Area = new Vector2(0.1f, 0.5f) };

    /// <summary>The order of a mask over the head of a ragdoll, whose limbs are drawn one by one, and under its near arm.</summary>
    private const int AboveHead = 7;

    /// <summary>Brings what is drawn in the measure of his figure to the size of the world.</summary>
    private static readonly Vector3 MaskSize = new(Sprite.Detail / Ragdolls.Detail, Sprite.Detail / Ragdolls.Detail, 1);

    private static readonly Vector2 Folded = new(0.15f, 0.8f);

    private static readonly AnimatorController Opening = new AnimatorController("umbrella")
    {
        Clips =
        [
            new Clip("open", 0.22f,
                ClipTrack.Active("umbrella", new ClipKey<bool>(0, true)),
                ClipTrack.Resize("umbrella", new(0, Folded), new(0.22f, Vector2.One, Ease.OutBack))),
            new Clip("close", 0.14f,
                ClipTrack.Active("umbrella", new(0, true), new(0.13f, false)),
                ClipTrack.Resize("umbrella", new(0, Vector2.One), new(0.14f, Folded))),
        ],
    }.Hold("open", "open").Hold("close", "close");

    /// <summary>The face of a shape, by its number.</summary>
    public static string Portrait(int shape) => "shapes/" + Animals[shape];

    /// <summary>The transformed body: his shadow in an edge of light, with the animal that the player has chosen.</summary>
    public static Entity Shapes(Puppet like) =>
        new Entity("shapes") { Active = false }.Holding([.. Animals.Select((animal, i) => Shape(like, animal, Spirits[i]))]);

    private static Entity Shape(Puppet like, string animal, Color colour)
    {
        var shadow = new Puppet("hero")
        {
            Like = like, Order = WorldOrder.Hero, Colour = Color.Lerp(StageColours.Ink, colour, 0.35f),
            Rim = Color.Lerp(colour, StageColours.Cream, 0.4f), IsRimmedAllRound = true,
        };
        return new Entity(animal) { Active = false }.With(shadow).Holding(
            Worn(animal, "head", WorldOrder.Hero + 1), Worn(animal + "-tail", "hips", WorldOrder.Hero - 1),
            Ribbon(1.5f, 0.5f, colour), Ribbon(0.9f, 0.26f, StageColours.Cream));
    }

    private static Entity Worn(string name, string limb, int order)
    {
        var piece = ThingKit.Picture(name, order: order, folder: "shapes").With(new PuppetLink { Limb = limb });
        piece.Transform.Scale = MaskSize;
        return piece;
    }

    private static Entity Ribbon(float y, float width, Color colour) => ThingKit.Place("ribbon", 0, y).With(new LineRenderer
    {
        Mode = LineMode.Trail, Width = width, EndWidth = 0, Colour = new Color(colour, 0.9f), EndColour = new Color(Color.White, 0.2f),
        TrailSeconds = 0.5f, Order = WorldOrder.Hero - 2,
    });

    /// <summary>The mask that the player has chosen, if any: a picture of that name, in the measure of the hero's figure.</summary>
    public static Entity? Mask()
    {
        if (Pictures.Find("masks/" + Preferences.GetString("MaskInUse")) is not { } picture)
            return null;
        return new Entity("mask") { Transform = { Scale = MaskSize } }.With(new SpriteRenderer { Sprite = picture, Order = WorldOrder.Hero + AboveHead });
    }

    /// <summary>Where a figure wears the mask: add it to the puppet's entity.</summary>
    public static Entity Face(out Transform place)
    {
        var face = new Entity("face").With(new PuppetLink { Limb = "head" });
        place = face.Transform;
        return face;
    }

    /// <summary>What a dash leaves behind where he may return to it.</summary>
    public static Entity Shadow() => new Entity("shadow").Holding(ThingKit.Place("look", 0, -HeroPrefab.Middle)
        .With(new Puppet("hero") { Order = WorldOrder.Hero - 1, Material = Spirit(new Color(StageColours.Jade, 0.6f)), Rim = Color.Transparent }, new Animator()));

    /// <summary>Four plates that circle him and take one blow.</summary>
    public static Entity Guard()
    {
        const int plates = 4;
        const float radius = 1.5f;
        var guard = new Entity("guard") { Active = false }.With(new AutoRotator { RotationSpeed = 120 });
        for (var i = 0; i < plates; i++)
        {
            var angle = MathF.Tau * i / plates;
            var plate = ThingKit.Picture("guard", -MathF.Sin(angle) * radius, MathF.Cos(angle) * radius, WorldOrder.Hero + 2, "weapons");
            plate.Transform.LocalAngles = new Vector3(0, 0, MathHelper.ToDegrees(angle));
            guard.Holding(plate);
        }
        return guard;
    }

    /// <summary>An umbrella that opens over the hero's hand when a wind carries him.</summary>
    public static Entity Umbrella(NinjaMovementScript hero) =>
        ThingKit.Place("hand", 0.1f, 2.3f).With(new Animator(Opening)).Into(out hero.umbrella)
            .Holding(ThingKit.Picture("umbrella", 0, 0.85f, WorldOrder.Hero - 1, "weapons").Hidden());

    public static Entity[] Dust(NinjaMovementScript hero) =>
    [
        ThingKit.Place("floor dust", 0, -HeroPrefab.Middle).With(Puffs(ParticleLooks.Dust, 0.9f)).Into(out hero.JumpParticles_floor),
        ThingKit.Place("wall dust", 0, -0.6f).With(Puffs(ParticleLooks.Dust, 0.3f)).Into(out hero.JumpParticles_wall),
        ThingKit.Place("air", 0, -0.9f).With(Puffs(Air, 0.9f)).Into(out hero.JumpParticles_doublejump),
        ThingKit.Place("crumbs", 0, -0.5f).With(new ParticleSystem { Look = Crumbs, Loop = true, Order = WorldOrder.Hero + 1 })
            .Into(out hero.WallGripParticles),
    ];

    /// <summary>Streaks that he leaves in the air while he is faster than he can run.</summary>
    public static Entity Trail(NinjaMovementScript hero) => new Entity("trail").As(trail => hero.trainLine = trail.Entity).Holding(
        Streak(0, 1.5f, new Color(StageColours.Cream, 0.25f), hero.JumpParticles_floor),
        Streak(0.34f, 0.2f, StageColours.Cream), Streak(-0.2f, 0.11f, StageColours.Halo), Streak(-0.75f, 0.07f, StageColours.Gold));

    private static Entity Streak(float y, float width, Color colour, ParticleSystem? kicked = null)
    {
        var line = new LineRenderer
        {
            Mode = LineMode.Trail, Width = width, EndWidth = 0, Colour = colour, TrailSeconds = 0.18f, Order = WorldOrder.Hero - 1, Running = false,
        };
        return ThingKit.Place("streak", 0, y).With(line, new SpeedTrail { line = line, kicked = kicked });
    }

    private static ParticleSystem Puffs(ParticleLook look, float width)
    {
        var puffs = EffectPrefabs.Burst(look with { Area = new Vector2(width, 0.1f) }, 0);
        puffs.PlayOnStart = false;
        return puffs;
    }

    private static Material Spirit(Color colour)
    {
        var spirit = new Material { Name = "spirit" };
        spirit.Set("_FresnelColor", colour);
        return spirit;
    }
}
