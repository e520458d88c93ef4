namespace Duskfable.Content;

/// <summary>The hero's corpse for deaths that have a movement of their own.</summary>
internal static class Corpse
{
    public const string Name = "player/corpse";

    private static readonly AnimatorController Moves = new AnimatorController("corpse")
        .Hold("Doc", "death3")
        .Hold("Chay", "run")
        .Hold("Bang", "hurt", seconds: 20)
        .Hold("Boi", "death5", "R=1")
        .Hold("Boi", "death4")
        .Hold("Die", "death1", "R=1")
        .Hold("Die", "death2", "R=2")
        .Hold("Die", "death3", "R=3")
        .Hold("Die", "death4", "R=4")
        .Hold("Die", "death5", "R=5")
        .Hold("Die", "death2", "R=7")
        .Hold("Die", "death1", "R=8")
        .Hold("Die", "death");

    private static readonly ParticleLook IceBlock = new()
    {
        Shapes = ["effects/ice-block"], Colours = [Color.White, Color.White], Size = 2.9f, Growth = [0.85f, 1, 1, 1, 1, 1, 1, 1, 1, 1], Life = 1.05f, Speed = 0,
        GoesAlong = true,
    };

    public static void Register() => Prefabs.Register(Name, Build);

    private static Entity Build()
    {
        var figure = new Entity("figure") { Transform = { LocalPosition = new Vector3(0, -HeroPrefab.Middle, 0) } }.With(
            new Puppet("hero") { Order = WorldOrder.Hero }, new Animator(Moves)).Holding(HeroDress.Face(out var face));
        var corpse = new XacChetChay
        {
            MySpriteOBJ = figure, MaskOfVeyru = face,
            MauXanh = Effect(EffectPrefabs.Burst(StageParticleLooks.GreenDrops, 16), ElementLooks.Bubbles, 10, 1.6f),
            MauDo = Effect(EffectPrefabs.Burst(ParticleLooks.Drops, 18), ParticleLooks.Ink, 5, 0.3f),
            SetGiat = Effect(EffectPrefabs.Burst(ElementLooks.BoltSparks, 12), ElementLooks.BoltSparks, 30, 0.8f),
            Lua = Effect(EffectPrefabs.Burst(ElementLooks.FireFlash, 1), ElementLooks.Flames, 26, 3),
            Bang = Effect(EffectPrefabs.Burst(IceBlock, 1), ElementLooks.Frost, 8, 0.9f),
        };
        corpse.Bang.Transform.LocalPosition = new Vector3(0, 0.25f, 0);
        return new Entity("Corpse") { Layer = GameLayers.Debris }.With(
            new Body { FreezeX = true, FreezeRotation = true, LinearDrag = 1 },
            new BoxCollider { Size = new Vector2(0.8f, 2 * HeroPrefab.Middle), Friction = 0 },
            corpse).Holding(figure, corpse.MauXanh.Entity, corpse.MauDo.Entity, corpse.SetGiat.Entity, corpse.Lua.Entity, corpse.Bang.Entity);
    }

    /// <summary>A burst, and something that goes on for a while.</summary>
    private static ParticleSystem Effect(ParticleSystem burst, ParticleLook lasting, float rate, float seconds)
    {
        burst.PlayOnStart = false;
        new Entity("effect").With(burst).Holding(new Entity("part").With(
            new ParticleSystem { Look = lasting, Rate = rate, Duration = seconds, PlayOnStart = false, Order = burst.Order }));
        return burst;
    }
}
