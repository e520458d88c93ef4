namespace Duskfable.Content;

/// <summary>What the prefabs of the older bosses share.</summary>
internal static class LegacyKit
{
    /// <summary>Like all bosses, but he hears of his old attacks through a relay of his own.</summary>
    public static Entity Build<T>(T boss, string figure, AnimatorController moves, float width, float height, EnemyAnimSamurai relay) where T : LegacyBoss
    {
        var root = relay.main_ = BossKit.Build(boss, figure, moves, width, height);
        boss.animator.Entity.With(relay);
        return root;
    }

    /// <summary>The movements of the older bosses, with a clip for each style of attack.</summary>
    public static AnimatorController Moves(string name, int styles, params ReadOnlySpan<string> cues)
    {
        var moves = new AnimatorController(name, BossKit.Moves(name));
        for (var style = 0; style < styles; style++)
            moves.Once("Attack", $"Attack{style}", $"AttackStyle={style}");
        foreach (var cue in (ReadOnlySpan<string>)["ChemFx", "Chem", "Kick", "LenKhien", .. cues])
            moves.On(cue, cue);
        return moves;
    }

    /// <summary>What shows his shield, and the warning before it throws everybody back.</summary>
    public static Entity Ward(this LegacyBoss boss, string clip)
    {
        const float middle = 2.6f;
        var ward = ThingKit.Place("ward", 0, middle).Hidden().Holding(BossKit.Picture("boss-ward", WorldOrder.Enemies + 1));
        boss.animator.Entity.Holding(ward);
        boss.Warn(clip, "boss-ward", 0, middle, moment: "LenKhien");
        return ward;
    }

    /// <summary>It shows how far it will reach.</summary>
    public static Entity Bomb(FusedBomb bomb, string picture, bool spins = false)
    {
        var look = BossKit.Picture(picture);
        if (spins)
            look.With(new AutoRotator { RotationSpeed = -200 });
        return new Entity(picture) { Layer = GameLayers.Debris }
            .With(bomb, new Body { FreezeRotation = true }, new CircleCollider { Radius = 0.5f, Friction = 1 })
            .Holding(look, BossKit.Omen(picture, bomb.timeExplor));
    }
}
