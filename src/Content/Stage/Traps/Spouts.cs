namespace Duskfable.Content;

/// <summary>Mouths of stone that spray poison or fire to the right, and a pipe that drips.</summary>
internal static class Spouts
{
    private const float Reach = 3.6f;

    public static readonly ParticleLook Fire = new()
    {
        Shapes = ["effects/flame", "effects/puff-1"], Tints = [StageColours.Cream, StageColours.Halo],
        Colours = [Color.White, StageColours.Gold, StageColours.Orange, StageColours.Vermilion, new Color(StageColours.Vermilion, 0)],
        Size = (0.5f, 0.95f), Growth = [0.35f, 1, 0.6f], Life = (0.3f, 0.48f), Speed = (8, 11), Direction = 0, Spread = 14,
        Drag = 1, Gravity = -3, Area = new Vector2(0, 0.2f), Spin = (-80, 80),
    };

    /// <summary>Dark and bright, so that it shows before anything, also to whoever can't tell green from red.</summary>
    private static readonly ParticleLook Poison = StageParticleLooks.PoisonMist with
    {
        Tints = [new Color(0x17, 0x4A, 0x32), new Color(0xA2, 0xF0, 0x84)],
        Size = (0.4f, 0.9f), Growth = [0.4f, 1, 1.3f], Life = (0.35f, 0.5f), Speed = (8, 11), Direction = 0, Spread = 14,
        Drag = 1, Gravity = 0, Area = new Vector2(0, 0.2f),
    };

    private static readonly ParticleLook Stream = StageParticleLooks.GreenDrops with
    {
        Size = (0.16f, 0.3f), Life = (0.5f, 0.6f), Speed = (3, 4), Direction = -90, Spread = 4, Gravity = 12, Area = new Vector2(0.35f, 0),
    };

    private static readonly ParticleLook Overflow = StageParticleLooks.PoisonMist with { Size = (0.3f, 0.5f), Speed = (0.3f, 1) };

    public static void Register()
    {
        Prefabs.Register("traps/poison", () => Poisonous(new CotPhunDocDelayFix2()));
        Prefabs.Register("traps/poison-turns", () => Poisonous(new CotPhunDocSoleDelayFix()));
        Prefabs.Register("traps/poison-turns-old", () => Poisonous(new CotPhunDocSole()));
        Prefabs.Register("traps/fire", () => Spout(new CotPhunLua(), "spout-fire", Fire, GameTags.TrapLua, "launch-fire"));
        Prefabs.Register("traps/running-fire", () => new Entity("running fire").With(new RunningFire()));
        Prefabs.Register("traps/stream", Dripping);
        Prefabs.Register("traps/dart", Dart);
        Prefabs.Register("traps/darts", () => Mouth("traps/dart"));
        Prefabs.Register("traps/letter", Letter);
        Prefabs.Register("traps/letters", () => Mouth("traps/letter"));
    }

    private static Entity Poisonous(Spout spout) => Spout(spout, "spout-poison", Poison, GameTags.TrapDoc, "spray");

    private static Entity Spout(Spout spout, string picture, ParticleLook look, string tag, string sound)
    {
        spout.PhunPart = ThingKit.Stream(look, 46).Waiting();
        spout.DocSat = ThingKit.Harm(tag, new BoxCollider { Size = new Vector2(Reach, 0.8f) }, Reach / 2 + 0.2f);
        spout.aud = ThingKit.Sound(sound);
        return new Entity("spout").With(spout, spout.aud)
            .Holding(ThingKit.Picture(picture, order: WorldOrder.Middle), new Entity("spray").With(spout.PhunPart), spout.DocSat);
    }

    /// <summary>A mouth in a wall, by its middle, that shoots to the right on each beat of the hammers.</summary>
    private static Entity Mouth(string shot)
    {
        var mouth = ThingKit.Place("mouth", 0.3f);
        return ThingKit.Picture("spout-dart", order: WorldOrder.Middle)
            .With(new SpamDan { delay = 1.1f, timeCycle = 2.6f, StartPoint = mouth.Transform, vienDan = Prefabs.Get(shot), style = SpamStyle.DanLua })
            .Holding(mouth);
    }

    private static Entity Dart() => new Entity("dart").With(new SpamDanDan { speed = 9, explorParticle = Prefabs.Get("enemies/impact") })
        .Holding(ThingKit.Picture("bolt", order: WorldOrder.EnemyShots, folder: "enemies"));

    /// <summary>Looks like a shot, and is only post.</summary>
    private static Entity Letter()
    {
        var scraps = new Entity("scraps").With(new AutoPooling { ExistTime = 1 }, EffectPrefabs.Burst(ParticleLooks.Scraps, 6));
        return new Entity("letter").With(new SpamDanXuyen { speed = 8, lifeSeconds = 1.6f, impactParticle = scraps })
            .Holding(ThingKit.Picture("letter", order: WorldOrder.EnemyShots, folder: "sky"));
    }

    /// <summary>Stands on the ground below its pipe: a block pushed there plugs it.</summary>
    private static Entity Dripping()
    {
        const float height = 2.6f;
        var falls = ThingKit.Place("stream", 0, height).With(ThingKit.Stream(Stream, 70, warm: true))
            .Holding(ThingKit.Harm(GameTags.TrapDoc, new BoxCollider { Size = new Vector2(0.4f, height) }, 0, -height / 2));
        var overflow = ThingKit.Place("overflow", -0.9f, height).With(ThingKit.Stream(Overflow, 6, warm: true));
        var probe = ThingKit.Place("probe", 0, 0.3f);
        return new Entity("poison stream").With(new CotPhunDoc { DocRoi = falls, DocTran = overflow, Trigger = probe.Transform })
            .Holding(ThingKit.Picture("pipe", 0, height, WorldOrder.Middle), ThingKit.Rope(-1.4f, height + 0.2f), ThingKit.Rope(-0.3f, height + 0.2f),
                falls, overflow, probe);
    }
}
