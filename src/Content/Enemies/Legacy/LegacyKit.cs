namespace Duskfable.Content;

/// <summary>What the prefabs of the older bosses share.</summary>
internal static class LegacyKit
{
    /// <summary>Like all bosses he knows where the hero is: or one would cling to a wall and throw in peace.</summary>
    public static Entity Build(LegacyBoss boss, string figure, AnimatorController moves, float width, float height)
    {
        boss.sensesHero = true;
        return BossKit.Build(boss, figure, moves, width, height);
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
