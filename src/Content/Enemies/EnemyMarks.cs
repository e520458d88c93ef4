using Duskfable.Game.StealthGuard;

namespace Duskfable.Content;

/// <summary>What enemies wear and show: crowns and their light, watchers, feelings and shields.</summary>
internal static class EnemyMarks
{
    public static void Register()
    {
        Add("crown", () => new Entity("crown").Holding(EnemyKit.Picture("crown", 1.1f)));
        Add("aura", () => new Entity("aura").With(new ParticleSystem { Look = ParticleLooks.Embers, Rate = 12, Loop = true, Order = WorldOrder.Enemies - 1 }));
        Add("crowning", () => new Entity("crowning").With(EffectPrefabs.Burst(ParticleLooks.Ring, 1))
            .Holding(new Entity("sparkles").With(EffectPrefabs.Burst(ParticleLooks.Sparkles, 12))));
        Add("spawn", () => new Entity("spawn").With(new AutoPooling { ExistTime = 1.2f }, EffectPrefabs.Burst(ParticleLooks.Smoke, 8))
            .Holding(new Entity("ring").With(EffectPrefabs.Burst(ParticleLooks.Ring, 1))));
        Add("watcher", Watcher);
        Add("dazed", () => Feeling("x x", StageColours.Cream));
        Add("startled", () => Feeling("!", StageColours.Vermilion));
        Prefabs.Register("BieuCam/Cham Hoi", () => Feeling("?", StageColours.Gold));
        Prefabs.Register("Particle/BVParticle", () => new Entity("shield").Holding(ThingKit.Place("thread", 0, 1.4f).Holding(EnemyKit.Picture("thread-knot", 0.7f)))
            .With(new ParticleSystem { Look = ParticleLooks.Ring, Burst = 1, Loop = true, Duration = 0.6f, Order = WorldOrder.Enemies + 1 })
            .Holding(new Entity("sparkles").With(new ParticleSystem { Look = ParticleLooks.Sparkles, Rate = 16, Loop = true, Order = WorldOrder.Enemies + 1 })));
    }

    /// <summary>What goes on in a head, written above it.</summary>
    private static Entity Feeling(string sign, Color colour) => new Entity("feeling").With(
        new TextRenderer { Text = sign, Size = 1, Font = FontFace.Display, Colour = colour, Order = 60 });

    private static Entity Watcher()
    {
        var vision = new GuardVision { eyeOffset = new Vector2(0.3f, 0.6f), obstacles = GameLayers.Ground };
        var sign = new TextRenderer { Size = 0.7f, Font = FontFace.Display, Order = 61 };
        Entity meter = EnemyKit.Picture("meter", 0.65f), fill = EnemyKit.Picture("meter-fill");
        meter.Transform.LocalPosition = new Vector3(0, -0.5f, 0);
        fill.Transform.LocalPosition = new Vector3(-0.63f, 0, 0);
        (meter.Need<SpriteRenderer>().Order, fill.Need<SpriteRenderer>().Order) = (60, 61);
        var icon = new GuardAlertIcon
        {
            symbol = sign, meterRoot = meter.Transform, meterFill = fill.Transform, meterFillRenderer = fill.Need<SpriteRenderer>(),
        };
        var observer = new StealthObserver
        {
            vision = vision, icon = icon,
            calmCone = new Color(1, 0.95f, 0.6f, 0.5f), suspiciousCone = new Color(1, 0.6f, 0.15f, 0.6f), alertCone = new Color(1, 0.15f, 0.1f, 0.65f),
        };
        return new Entity("watcher").With(new CrownObserver { alarmClip = AudioClip.Get("enemy-alert") }).Holding(
            new Entity("observer").With(observer).Holding(
                new Entity("cone").With(new MeshRenderer { Order = WorldOrder.Enemies - 2 }, vision),
                new Entity("sign") { Transform = { LocalPosition = new Vector3(0, 2.2f, 0) } }.With(icon, sign).Holding(meter.Holding(fill))));
    }

    /// <summary>Gives a stage what its enemies wear.</summary>
    public static void Equip(MainEventsLog stage)
    {
        stage.CrownObj = Prefabs.Get("enemies/crown");
        stage.BVPar = Prefabs.Get("enemies/aura");
        stage.CrownVfx = Prefabs.Get("enemies/crowning");
        stage.ObserverObj = Prefabs.Get("enemies/watcher");
        stage.MatCheo = Prefabs.Get("enemies/dazed");
        stage.ChamThan = Prefabs.Get("enemies/startled");
    }

    private static void Add(string name, Func<Entity> build) => Prefabs.Register($"enemies/{name}", build);
}
