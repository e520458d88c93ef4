namespace Duskfable.Content;

/// <summary>The Last Usher, who shows everybody out. He folds up like a letter and comes up where one stood: so choose where you stand.</summary>
internal static class Usher
{
    private const float Width = 1.8f;
    private const float Height = 6;
    private const float Hook = 5;

    private static readonly AnimatorController Moves =
        new AnimatorController("usher", BossKit.Moves("boss", "ChuiLen", "Dash", "Spike", "Chain")).Hold("Attack", "Attack");

    public static Entity Build()
    {
        var usher = new Enemy_LichTeleport
        {
            healthBase = 1050, damageBase = 13.2f, attackRange = 16,
            skillList =
            [
                Enemy_LichTeleport.BossTeleportSkill.Dash, Enemy_LichTeleport.BossTeleportSkill.GoiSpike,
                Enemy_LichTeleport.BossTeleportSkill.GoiChain, Enemy_LichTeleport.BossTeleportSkill.Teleport,
            ],
            chuiXuongTime = 0.88f, chuiLenTime = 2, Glide = { dash = (16, 0.5f) }, GoiSpike = { seconds = 2.4f }, GoiChain = { seconds = 2.8f },
            noDocDoVFX = BossKit.Rising("usher-blast", 2.8f, 2.8f, "explosion-green", warned: 0, stays: 0.3f).Weighing(1.1f).Lifted(-0.5f),
            spikeDoc = BossKit.Rising("usher-hooks", 2.5f, 2.6f, "spikes").Lifted(1.3f),
            bossClone = Doubles.Build("usher-shade", "usher-trapdoor", "rise", "boss-dash"),
            deadMaterial = new Material { Name = "gone out" },
            teleportXuongAudio = AudioClip.Get("sink"), teleportAudio = AudioClip.Get("rise"), goiChong = AudioClip.Get("sword-plant"),
            dashBoss = AudioClip.Takes("boss-dash"), xichAudio = AudioClip.Takes("chain-throw"), xichAudioImpact = AudioClip.Takes("chain-hit"),
        };
        var root = BossKit.Build(usher, "last-usher", Moves, Width, Height);
        usher.LetTalk("last-usher", "lich", 292, "LastUsher", seatedHeight: 6.5f);
        usher.Glide.box = usher.Blade("usher-dash", 1.6f, 1.2f, 3.4f, 1.4f, 0).Weighing(0.8f);
        // He glides over it: what strikes is the hook in front of him.
        var wake = usher.Glide.box.Child(0).Need<SpriteRenderer>();
        wake.Order = WorldOrder.Enemies - 1;
        wake.Colour = new Color(Color.White, 0.6f);
        usher.trailNguoi = ThingKit.Place("trail", -0.5f, 1.6f).Hidden()
            .With(ThingKit.Stream(ParticleLooks.Sparkles with { Tints = [new(0xB6, 0xA0, 0xF6)] }, 30));
        usher.effectTu = Gathering();
        usher.animator.Entity.Holding(usher.trailNguoi);
        root.Holding(usher.effectTu);
        usher.chainManager = Hanging(usher);
        usher.effectBienMat = usher.Trace("usher-trapdoor", 0, 0);
        usher.effectBienMat.Need<EnemyColliderDamage>().activeFalseTime = 0.8f;

        // It opens under the hero, who would hide it.
        usher.Warn("ChuiLen", "usher-blast", 0, 0, seconds: 0.8f).Entity.GetDown<SpriteRenderer>()!.Order = WorldOrder.EnemyShots - 1;
        usher.Warn("Dash", "usher-dash", 0.5f, 1.2f, 11, "EnableCollider");
        usher.StrikesAbove("Spike", "usher-hooks");
        usher.StrikesAbove("Chain", "usher-hooks");
        usher.StrikesAbove("Dash", "usher-hooks", "EnableCollider");
        return root;
    }

    /// <summary>Three at once, which break out of the floor before him.</summary>
    private static Entity Hanging(Enemy_LichTeleport usher)
    {
        const float seconds = 2;
        const float warned = 0.7f;
        var chains = BossKit.Rising("usher-chains", 4.4f, 3.6f, "chain-hit", warned, stays: 0.7f);
        var box = chains.Need<EnemyColliderDamage>();
        (box.activeFalseTime, box.rungDatTime) = (0, 0);
        Entity[] ends = [ThingKit.Place("end", -0.7f), ThingKit.Place("end"), ThingKit.Place("end", 0.8f)];
        var manager = new ChainManager
        {
            enemyCollider = [box], lifeTime = seconds, chainEndPosition = [.. ends.Select(end => end.Transform)], rockVFX = BossKit.Stones(5, 0.6f),
        };
        var breaksOut = new Clip("breaks out", seconds) { Events = [new ClipEvent(warned, nameof(ChainManager.SummonRock))] };
        var template = new Entity("chains") { Active = false, Transform = { LocalPosition = new Vector3(Hook, 0, 0) } }
            .With(manager, new Animator(new AnimatorController("chains") { Clips = [breaksOut] }.Loop("breaks out")))
            .Holding([chains, .. ends]);
        usher.animator.Entity.Holding(template);
        return template;
    }

    /// <summary>More light is drawn in while he charges.</summary>
    private static Entity Gathering() =>
        ThingKit.Place("gathering", 0, Height / 2 - BossKit.Root).Hidden().Holding(BossKit.Picture("charge-gather").With(new AutoRotator { RotationSpeed = 90 }));
}
