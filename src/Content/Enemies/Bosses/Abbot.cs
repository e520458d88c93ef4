namespace Duskfable.Content;

/// <summary>The Bronze Abbot: a giant in a bell, with a wooden fish for a ram.</summary>
internal static class Abbot
{
    private const float Width = 2.8f;
    private const float Height = 6;

    // He falls in as a shut bell, rings, and opens.
    private static readonly AnimatorController Moves =
        new AnimatorController("abbot", BossKit.Moves("boss", "Dash", "Smash", "Chuong", "GPunch", "Explode")).Once("Appear", "Chuong");

    public static Entity Build()
    {
        var abbot = new Enemy_Bell
        {
            healthBase = 730, damageBase = 13.5f, attackDistance = 12, entranceSeconds = 3.4f,
            DashSmash = { seconds = 2.6f, dash = (14, 0.35f), dashSmall = (8, 0.2f) }, GreatPunch = { seconds = 1.2f, dash = (14, 0.35f) },
            Explode = { seconds = 2.4f },
            ChongMoc = BossKit.Rising("abbot-stake", 0.7f, 2, "spikes").Weighing(0.7f),
            ChongMocX5 = BossKit.Rising("abbot-stakes", 4.8f, 2.1f, "spikes", warned: 0.8f),
            chuongDo = BossKit.Rising("abbot-red-bell", 2.6f, 2.2f, "bell-strike", warned: 0.8f, ahead: 1.2f, lift: 1.3f),
            chuongParticle = BossKit.Rising("abbot-burst", 1.3f, 1.5f, "bell-strike"),
            danHoaChuong = Falling(), danBanChuong = Rolling(),
        };
        var root = BossKit.Build(abbot, "bell-abbot", Moves, Width, Height);
        var ram = abbot.HitBox(4.6f, 1.2f, 3.6f, 1.2f);
        ram.force = 1.25f;
        abbot.GreatPunch.box = ram.Entity.Holding(BossKit.Picture("abbot-ram"));
        abbot.bellSummonTransform = [abbot.Ahead(4, 0), abbot.Ahead(7, 0), abbot.Ahead(10.5f, 0)];
        abbot.chuongDoSummon = abbot.Ahead(0, 0);
        abbot.smokeDark = new Entity("smoke") { Active = false }.With(new EnemyColliderDamage { activeFalseTime = 1.5f }, EffectPrefabs.Burst(ParticleLooks.Smoke, 14));
        // As far as he flies and the ram reaches.
        abbot.Warn("GPunch", "abbot-ram", 1.5f, 1.3f, 10, "EnableCollider");
        abbot.Warn("Explode", "abbot-rolling-bell", 1.4f, 1.3f, 8, "SummonChong");
        abbot.Warn("Explode", "abbot-rolling-bell", -1.4f, 1.3f, -8, "SummonChong");
        abbot.StrikesAbove("Smash", "abbot-burst", "SummonChongX5", force: 1.25f);
        abbot.StrikesAbove("Explode", "abbot-burst", "SummonChong", force: 1.25f);
        abbot.StrikesAbove("Dash", "abbot-burst", "SummonChongX5");
        root.With(new RedBells { abbot = abbot }).Holding(abbot.smokeDark);
        return root;
    }

    /// <summary>Out of the sky; where it will fall stands on the ground.</summary>
    private static Entity Falling()
    {
        var burst = new Entity("shards").With(new AutoPooling { ExistTime = 1 }, EffectPrefabs.Burst(ParticleLooks.Stones, 8),
            new AudioSource { Clip = AudioClip.Get("bell-fall"), PlayOnStart = true });
        return new Entity("bell") { Layer = GameLayers.EnemyShot }.With(new DanBell { radius = 1, dropSpeed = 11, impactParticle = burst })
            .Holding(BossKit.Picture("abbot-bell"), BossKit.Omen("abbot-bell", 1.2f, onGround: true));
    }

    /// <summary>Along the ground, to the end of the arena.</summary>
    private static Entity Rolling()
    {
        const float radius = 1.3f;
        const float seconds = 2.6f;
        // Two roll out of him at once: who stands there meets both.
        var box = new EnemyColliderDamage { attackTime = EnemyKit.BetweenHits, activeFalseTime = seconds, isPooling = true, force = 0.62f };
        var picture = BossKit.Picture("abbot-rolling-bell").With(new AutoRotator { RotationSpeed = -360 });
        picture.Transform.LocalPosition = new Vector3(0, radius - 0.2f, 0);
        return new Entity("rolling bell") { Layer = GameLayers.EnemyHit }
            .With(new DanBell { isBayNgang = true, isAttack = false, speed = 9, colliderDamage = box }, box,
                new CircleCollider { Radius = 1.1f, Offset = new Vector2(0, radius - 0.2f), Trigger = true })
            .Holding(picture);
    }
}
