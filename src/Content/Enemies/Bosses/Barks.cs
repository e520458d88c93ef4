namespace Duskfable.Content;

/// <summary>Three Barks, mostly a good dog. It paws the ground and runs: leap, let it pass, and strike when it calls its pups.</summary>
internal static class Barks
{
    private const float Width = 3.4f;
    private const float Height = 4.4f;

    // The run itself has no end; it begins with a stamp.
    private static readonly AnimatorController Moves = new AnimatorController("barks", BossKit.Moves("barks", "Summon", "Melee", "Range", "GoiLua"))
        .Once("RamRun", "GoiLua", events: "50 EnableCollider").Loop("RamRun", "isRam");

    public static Entity Build()
    {
        var dog = new Enemy_Ceberus
        {
            healthBase = 1550, damageBase = 14, attackDistance = 30, blockSkillDistance = 3, stepsBack = true,
            ramWarning = 0.85f, ramSpeed = 12, ramAttackDistance = 8, turnSeconds = 0.6f, RamAttack = { seconds = 5 }, GoiCho = { seconds = 2.6f, times = 1 },
            Melee = { seconds = 2.2f, reach = 6, dash = (10, 0.35f), stopsAtHero = true }, ThoiLua = { reach = 6, times = 2 }, delaySauRangeSkill = 0.8f,
            dogPrefab = EnemyKit.Thing("mask-pup"), smokePrefab = Smoke(), test = new AudioSource { Clip = AudioClip.Get("boss-roar") },
        };
        // It walks up, and roars twice.
        dog.entranceSeconds = 8.7f;
        var root = BossKit.Build(dog, "three-barks", Moves, Width, Height);
        dog.speed = 6;
        dog.animator.Entity.With(dog.test);
        dog.colliderMelee = dog.Melee.box = dog.Blade("barks-bite", 2.6f, 1.1f, 2.6f, 1.8f, 0);
        dog.RootObject = dog.Ahead(2.6f, 1.1f);
        // Its teeth are where its heads are; they reach down to him.
        dog.colliderMelee.Child(0).Transform.LocalPosition = new Vector3(0, 0.6f, 0);
        dog.firePrefab = dog.Ahead(3.4f, 0.2f).Entity;
        var flame = dog.HitBox(5.2f, 1, 4.4f, 1.8f);
        flame.attackTime = 0.07f;
        dog.ThoiLua.box = flame.Entity;
        var fire = dog.Trace("barks-fire", 3.1f, 1.7f, -8);
        fire.Need<EnemyColliderDamage>().activeFalseTime = 0.7f;
        dog.thoiLua = [fire];

        dog.Warn("GoiLua", "barks-fire", 1.6f, 1.1f, 16, "EnableCollider");
        // It turns to the hero only as it calls them.
        foreach (var ahead in (ReadOnlySpan<float>)[5, 7])
            dog.Warn("Summon", "mask-pup", ahead, 0).Entity.Need<BlowOmen>().turns = true;
        dog.Warn("Melee", "barks-fire", 1.1f, 1.1f, 3, "EnableCollider", lunge: dog.Melee.dash);
        dog.Warn("Range", "barks-fire", 3.1f, 1, 4.6f, "EnableCollider");
        dog.WarnWayBack("barks-fire", 1.1f, 10, dog.turnSeconds);
        dog.StrikesAbove("Range", "barks-bite", "EnableCollider");
        dog.StrikesAbove("Melee", "barks-bite", "EnableCollider");
        return root;
    }

    private static Entity Smoke() =>
        new Entity("smoke").With(new AutoPooling { ExistTime = 1.2f }, EffectPrefabs.Burst(ParticleLooks.Smoke, 8)).Holding(BossKit.Picture("barks-smoke"));
}
