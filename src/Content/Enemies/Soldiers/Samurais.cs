namespace Duskfable.Content;

/// <summary>The samurai of the old battlefield, and the altars that call them.</summary>
internal static class Samurais
{
    private const float Width = 0.9f;
    private const float Height = 2.4f;

    public static readonly Dictionary<string, Func<Entity>> Kinds = new()
    {
        ["altar-samurai"] = () => Build(new Samurai { healthBase = 50, damageBase = 11, attackingTimes = [1.2f, 1.5f, 1.5f] }, "samurai", 3.2f, new EnemyAnimSamurai()),

        ["charging-samurai"] = () =>
        {
            var samurai = new Samurai2 { healthBase = 50, damageBase = 11, attackingTimes = [1.2f, 1.5f] };
            var root = Build(samurai, "samurai-charge", 3, new SamuraiAnimation { mainScript = samurai });
            samurai.colliderSlashDMG = samurai.HitBox(1.5f, 1.5f, 2.4f, 2.6f, 0.15f).Entity;
            return root;
        },
    };

    public static void Register()
    {
        Prefabs.Register("altars/samurai", Altar);
        Prefabs.Register("altars/broken", () => PropKit.Zone("broken altar", new SummonSamurai2 { FxXuatHien = EnemyKit.Thing("spawn") }));
    }

    private static Entity Build(Samurai samurai, string figure, float reach, Component relay)
    {
        samurai.attackDistance = reach - 1;
        samurai.attackDistances = [samurai.attackDistance, 8, 3];
        samurai.speed = 1.7f;
        samurai.speedCharge = 4.4f;
        samurai.kickFameOrigin = 38;
        samurai.kicksUpToHim = true;
        samurai.SaoObj = Prefabs.Get("scroll");
        samurai.BonusObj = Prefabs.Get("key");
        var moves = new AnimatorController(figure, Moves.Fighter)
            .Once("Attack", "attack2", "AttackStyle=1").Once("Attack", "attack3", "AttackStyle=2", strike: nameof(EnemyAnimSamurai.LenKhien))
            .Once("Attack", "attack", strike: nameof(EnemyAnimSamurai.Chem))
            .Once("Appear", "appear")
            .On("Slash", nameof(EnemyAnimSamurai.ChemFx)).On("Kick", nameof(EnemyAnimSamurai.Kick));
        return EnemyKit.Ground(samurai, figure, moves, Width, Height, samurai =>
        {
            if (relay is EnemyAnimSamurai messages)
                messages.main_ = samurai.Entity;
            samurai.meleePos = samurai.Ahead(1.33f, 1.56f);
            var ghost = new Puppet(figure) { Rim = Color.Transparent, Order = WorldOrder.Enemies - 1 };
            samurai.Ghost = new Entity("ghost").With(ghost, new Afterimage { figure = ghost });
            samurai.ChemFxObj = samurai.Trace("general-slash", 1.6f, 1.6f);
            samurai.ChemFxObj.Transform.Scale = new Vector3(0.6f, 0.6f, 1);
            samurai.star = Mark(samurai, EnemyKit.Picture("samurai-star"), Height + 0.8f);
            samurai.BVPaticle = Mark(samurai, BossKit.Picture("boss-ward"), Height / 2);
        }, relay);
    }

    private static Entity Mark(Samurai samurai, Entity picture, float y)
    {
        var mark = ThingKit.Place("mark", 0, y).Hidden().Holding(picture);
        mark.Transform.Scale = new Vector3(0.6f, 0.6f, 1);
        samurai.animator.Entity.Holding(mark);
        return mark;
    }

    /// <summary>A chest between two posts, which sinks until one can walk over it.</summary>
    private static Entity Altar()
    {
        const float above = 1.4f;
        const float width = 3;
        var board = ThingKit.Place("price", 0, 3.6f);
        var frame = ThingKit.Place("frame").Holding(Picture("altar-frame"));
        Entity end = ThingKit.Place("end", 0, -above), border = ThingKit.Place("border", 0, -above + 0.2f);
        var fall = new Tween { kind = TweenKind.MoveBy, points = [new(0, -4, 0)], duration = 0.5f, ease = Ease.In };
        var altar = new SummonSamurai
        {
            targetPosition = end.Transform, border = border.Transform, Father = frame.Transform, Son = board.Transform, black = fall,
            k3p = Picture("altar-price-3"), k5p = Picture("altar-price-5"), k10p = Picture("altar-price-10"), FxXuatHien = EnemyKit.Thing("spawn"),
        };
        var chest = new BoxCollider { Size = new Vector2(width, above), Offset = new Vector2(0, above / 2) };
        return new Entity("altar") { Layer = GameLayers.Platform }.With(chest, altar).Holding(
            frame, board.With(fall).Holding(altar.k3p, altar.k5p, altar.k10p), Picture("altar-slab", above), end, border);
    }

    private static Entity Picture(string name, float y = 0) => ThingKit.Picture(name, 0, y, WorldOrder.Behind, "enemies");
}
