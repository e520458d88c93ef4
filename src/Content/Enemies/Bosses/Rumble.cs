namespace Duskfable.Content;

/// <summary>Old Rumble, who beats his belly and calls it weather. Near him he drums, far from him it rains drums.</summary>
internal static class Rumble
{
    private const float Width = 2.8f;
    private const float Height = 6.2f;
    private const float Reach = 5;

    private static readonly AnimatorController Moves = BossKit.Moves("rumble", "Combo2", "Combo3", "Combo5", "Skill2");

    public static Entity Build()
    {
        var ogre = new Enemy_BossChuy
        {
            healthBase = 980, damageBase = 14, cutForce = 0.8f, attackDistance = 18, attackRange = Reach,
            combo2Duration = 2.9f, combo2DashSpeed = 8, combo3Duration = 2.2f, combo3DashSpeed = 8, combo5Duration = 2.8f, skill2Duration = 5, skill2DashSpeed = 0,
            thienThach = Meteor(),
        };
        var root = BossKit.Build(ogre, "drum-ogre", Moves, Width, Height);
        ogre.spikeBell = BossKit.AtFeet(root, BossKit.Rising("drum-spike", 1, 1.8f, "spikes").Weighing(0.6f));
        ogre.combo2ColliderDmg = ogre.Blade("drum-slash", 1.2f, 2, 2.8f, 3.8f, 0, 1.4f).Need<EnemyColliderDamage>();
        // Low, so that one can leap over it.
        ogre.combo5ColliderDmg = ogre.HitBox(2.2f, 1, 3, 1.6f);
        ogre.combo5ColliderDmg.force = 1.4f;

        ogre.Warn("Combo2", "drum-sweep", 0, 1, Reach + 2.5f, strike: 0);
        ogre.Warn("Combo2", "drum-sweep", 0, 1, Reach + 0.5f, strike: 1);
        ogre.Warn("Combo2", "drum-slash", 1.2f, 2, strike: 2);
        ogre.Warn("Combo3", "drum-sweep", 0, 1, Reach + 2.5f);
        ogre.Warn("Combo5", "drum-sweep", 0.5f, 1, 9, "EnableCollider");
        ogre.StrikesAbove("Combo3", "drum-impact");
        ogre.StrikesAbove("Combo2", "drum-impact", strike: 2);
        ogre.StrikesAbove("Combo5", "drum-impact", "EnableCollider");
        ogre.StrikesAbove("Skill2", "drum-impact");
        return root;
    }

    /// <summary>A burning drum.</summary>
    private static Entity Meteor()
    {
        const float seconds = 1.6f;
        var impact = new Entity("impact").With(new AutoPooling { ExistTime = 0.8f }, EffectPrefabs.Burst(ParticleLooks.Fire, 14),
            new AudioSource { Clip = AudioClip.Get("meteor-fall"), PlayOnStart = true });
        return new Entity("meteor") { Layer = GameLayers.EnemyShot }.With(new ThienThachBossChuy { impactParticle = impact })
            .Holding(
                ThingKit.Place("trail").With(ThingKit.Stream(ParticleLooks.Embers, 30)),
                BossKit.Picture("drum-meteor").With(new AutoRotator { RotationSpeed = 240 }),
                BossKit.Omen("drum-meteor", seconds, onGround: true));
    }
}
