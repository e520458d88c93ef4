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
            healthBase = 1050, damageBase = 14, attackDistance = 18, attackRange = Reach, wallGap = 3,
            Combo2 = { seconds = 2.9f, dash = (8, 0.35f), dashSmall = (8, 0.2f), stopsAtHero = true },
            Combo3 = { seconds = 2.2f, dash = (8, 0.35f), stopsAtHero = true }, Combo5 = { seconds = 2.8f, dash = (14, 0.35f), stopsAtHero = true },
            Skill2 = { seconds = 5 }, thienThach = Meteor(),
        };
        var root = BossKit.Build(ogre, "drum-ogre", Moves, Width, Height);
        ogre.spikeBell = BossKit.AtFeet(root, BossKit.Rising("drum-spike", 1, 1.8f, "spikes").Weighing(0.75f));
        ogre.combo2ColliderDmg = ogre.Blade("drum-slash", 1.2f, 2, 2.8f, 3.8f, 0, 1.4f);
        ogre.Combo2.box = ogre.Combo3.box =
            ogre.TraceWay("drum-slash", (2, 1.1f, 0.35f), (3.2f, 1.1f, 0.42f), (4.4f, 1.1f, 0.5f)).With(new StaysStruck());
        // Low, so that one can leap over it.
        ogre.Combo5.box = ogre.HitBox(2.2f, 1, 3, 1.6f).Entity;

        ogre.Warn("Combo2", "drum-sweep", 0, 1, Reach + 2.5f, strike: 0);
        ogre.Warn("Combo2", "drum-sweep", 0, 1, Reach + 0.5f, strike: 1);
        ogre.Warn("Combo2", "drum-slash", 1.2f, 2, strike: 2);
        ogre.Warn("Combo3", "drum-sweep", 0, 1, Reach + 2.5f);
        ogre.Warn("Combo5", "drum-sweep", 0.5f, 1, 9, "EnableCollider");
        ogre.StrikesAbove("Combo3", "drum-impact");
        ogre.StrikesAbove("Combo5", "drum-impact", "EnableCollider");
        ogre.StrikesAbove("Skill2", "drum-impact");
        return root;
    }

    /// <summary>A burning drum.</summary>
    private static Entity Meteor()
    {
        const float seconds = 1.6f;
        // It comes up a little below the ground.
        const float toGround = 1.4f;
        var impact = new Entity("impact").With(new AutoPooling { ExistTime = 0.8f }, new AudioSource { Clip = AudioClip.Get("meteor-fall"), PlayOnStart = true })
            .Holding(ThingKit.Place("fire", 0, toGround).With(EffectPrefabs.Burst(ParticleLooks.Fire, 14)));
        return new Entity("meteor") { Layer = GameLayers.EnemyShot }.With(new ThienThachBossChuy { impactParticle = impact })
            .Holding(
                ThingKit.Place("trail").With(ThingKit.Stream(ParticleLooks.Embers, 30)),
                BossKit.Picture("drum-meteor").With(new AutoRotator { RotationSpeed = 240 }),
                BossKit.Omen("drum-meteor", seconds, onGround: true));
    }
}
