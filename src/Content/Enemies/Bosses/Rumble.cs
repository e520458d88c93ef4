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
            healthBase = 700, damageBase = 14, attackDistance = 18, attackRange = Reach,
            combo2Duration = 2.9f, combo2DashSpeed = 8, combo3Duration = 2.2f, combo3DashSpeed = 8, combo5Duration = 2.8f, skill2Duration = 5, skill2DashSpeed = 0,
            thienThach = Meteor(),
        };
        var root = BossKit.Build(ogre, "drum-ogre", Moves, Width, Height);
        ogre.spikeBell = BossKit.AtFeet(root, BossKit.Rising("drum-spike", 1, 1.8f, "spikes"));
        ogre.combo2ColliderDmg = ogre.Blade("drum-slash", 1.2f, 2, 2.8f, 3.8f, 0, 1.4f).Need<EnemyColliderDamage>();
        // Low, so that one can leap over it.
        ogre.combo5ColliderDmg = ogre.HitBox(2.2f, 1, 3, 1.6f);

        ogre.Warn("Combo2", "drum-sweep", 0.5f, 1, Reach + 2, strike: 0);
        ogre.Warn("Combo2", "drum-sweep", 0.5f, 1, Reach, strike: 1);
        ogre.Warn("Combo2", "drum-slash", 1.2f, 2, strike: 2);
        ogre.Warn("Combo3", "drum-sweep", 0.5f, 1, Reach + 2);
        ogre.Warn("Combo5", "drum-sweep", 0.5f, 1, 9, "EnableCollider");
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
