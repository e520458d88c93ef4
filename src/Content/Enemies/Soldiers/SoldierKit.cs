namespace Duskfable.Content;

/// <summary>What the soldiers' prefabs share: their build, their movements, and what they carry.</summary>
internal static class SoldierKit
{
    public const float Width = 0.9f;
    public const float Height = 2.1f;

    /// <summary>A soldier with a relay of his own.</summary>
    public static Entity Build<T, TRelay>(
        T soldier, string figure, AnimatorController moves, Action<T>? arm = null, float width = Width, float height = Height)
        where T : EnemyGround where TRelay : SoldierAnimation<T>, new() =>
        EnemyKit.Ground(soldier, figure, moves, width, height, arm, new TRelay { mainScript = soldier });

    /// <summary>A soldier who shares a relay with others.</summary>
    public static Entity Guard<T>(T soldier, string figure, AnimatorController moves, Action<T>? arm = null) where T : Soldier
    {
        var relay = new GuardAnimation();
        return EnemyKit.Ground(soldier, figure, moves, Width, Height, guard =>
        {
            relay.mainScript = guard.Entity;
            arm?.Invoke(guard);
        }, relay);
    }

    /// <summary>The usual ones, with what is called at the blow.</summary>
    public static AnimatorController Moves(string name, string strike = "Chem") =>
        new AnimatorController(name, Content.Moves.Fighter).Once("BatRa", "reel").Once("Attack", "attack", strike: strike);

    /// <summary>Skeletons rattle, and lie there in pieces.</summary>
    public static void Rattles(Skeleton skeleton)
    {
        skeleton.NeedHide = [skeleton.animator.Entity];
        skeleton.audioS = skeleton.Voice();
        skeleton.readyClips = AudioClip.Takes("bone-ready");
        skeleton.hurtClips = AudioClip.Takes("bone-hurt");
    }

    /// <summary>Iron ahead of him: blades recoil from it, and shots only make him turn round.</summary>
    public static void Shield(Soldier soldier, float x, float y, float width, float height)
    {
        var shield = new BoxCollider { Size = new Vector2(width, height) };
        soldier.KhienColl = shield;
        soldier.openSeconds = 0.6f;
        soldier.animator.Entity.Holding(
            new Entity("shield") { Tag = GameTags.KhienSat, Layer = GameLayers.EnemySolid, Transform = { LocalPosition = new Vector3(x, y, 0) } }
                .With(shield, new KhienPhuThuy { LinhScript = soldier.Transform }));
    }

    /// <summary>A ring round him shows how far it reaches, as soon as he lights it.</summary>
    public static void Bomb(Soldier soldier, BombInArms bomb, string falls)
    {
        const float drawn = 3;
        // What feels a blast is the hero's collector, which is so much wider than he.
        const float collector = 0.9f;
        bomb.quaBom = EnemyKit.Thing(falls);
        var ring = BossKit.Picture("warnings/bomb", WorldOrder.Enemies - 1);
        var omen = new Entity("omen").With(new FuseOmen { picture = ring.Transform, bomb = bomb, animator = soldier.animator }).Holding(ring);
        omen.Transform.Scale = new Vector3((bomb.ExplorRadius + collector) / drawn);
        soldier.Entity.With(bomb).Holding(omen);
    }

    /// <summary>Whoever comes so near wakes him.</summary>
    public static void Watch(Soldier soldier, LinhXuongPhoTrigger zone, float reach)
    {
        zone.linh = soldier;
        soldier.Entity.Holding(new Entity("ground he watches") { Layer = GameLayers.Zone }
            .With(new BoxCollider { Size = new Vector2(2 * reach, 3), Trigger = true }, zone));
    }
}
