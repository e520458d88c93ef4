namespace Duskfable.Content;

/// <summary>Enemies who call others, and whom they call.</summary>
internal static class Callers
{
    private const float SpawnWidth = 22;
    private const float SpawnHeight = 8;

    public static readonly Dictionary<string, Func<Entity>> Kinds = new()
    {
        ["skull-tower"] = () => Standing(
            new Enemy_GoiDauLau
            {
                healthBase = 50, damageBase = 11, attackDistance = 8, dauLau = Prefabs.Get("enemies/skull"), goiDauLauAudio = AudioClip.Takes("summon"),
                audioClipAttack = AudioClip.Takes("spirit-ready"),
                audioClipGetHit = AudioClip.Takes("machine-hurt"), audioClipDie = AudioClip.Takes("machine-death"),
            },
            "mask-tower", "Summon", 1, 2.35f, new Vector2(0.1f, 1.65f),
            tower =>
            {
                tower.Entity.Tag = GameTags.SummonTower;
                tower.renderer.Material = new Material { Name = "glow" };
                tower.smokeSummon = Puff(tower, ParticleLooks.Smoke, 1.8f);
                Zone(tower).With(new DauLauKhongLoSpawnBox { goiDauLau = tower.Entity });
            }),

        ["spider-nest"] = () => Standing(
            new Enemy_NhenKhongLo
            {
                healthBase = 95, damageBase = 14, attackDistance = 8, nhenSummon = Prefabs.Get("enemies/spider"),
                audioClipAttack = AudioClip.Takes("spider-run"),
                audioClipGetHit = AudioClip.Takes("machine-hurt"), audioClipDie = AudioClip.Takes("spider-hiss"),
            },
            "silk-nest", "Attack", 1.4f, 1.6f, new Vector2(0.15f, 1),
            nest =>
            {
                nest.effectSummon = Puff(nest, ParticleLooks.Dust, 1);
                Zone(nest).With(new NhenKhongLoSpawnBox { nhenKhongLo = nest.Entity });
            }),

        ["skull"] = () => EnemyKit.Flying(
            new EnemySkull
            {
                healthBase = 9, damageBase = 6, flySpeed = 3.4f, attackDistance = 10, tiengKeuDauLau = AudioClip.Takes("spirit-wail"),
            },
            "mask-bat", new AnimatorController("skull", Moves.Death).Start("Idle", 1).Loop("idle", "Idle").Loop("run", events: "0 BatAudioWalk"), 0.9f, 1,
            skull => skull.audioSource = skull.Voice()),

        ["spider"] = () => Spider(
            new Enemy_NhenNo { healthBase = 9, damageBase = 6, speed = 2, speedCharge = 5, explosionRank = 2.5f, explosionRadius = 2 }, "bomb-spider"),

        ["leaping-spider"] = () => Spider(
            new Enemy_NhenNo
            {
                isNhenNhay = true, healthBase = 9, damageBase = 6, speed = 2, speedCharge = 5, explosionRank = 5, dashSpeed = 10, dashDuration = 0.45f,
                lavaNo = EnemyKit.Thing("red-burst"),
            }, "flea-spider"),
    };

    private static Entity Spider(Enemy_NhenNo spider, string figure)
    {
        spider.burstsUncrowned = true;
        spider.nhenRun = AudioClip.Takes("spider-run");
        spider.tiengNo = AudioClip.Get("spider-burst");
        spider.audioClipGetHit = AudioClip.Takes("spider-hiss");
        var moves = new AnimatorController(figure, Moves.Fighter)
            .Once("Die", "attack", strike: nameof(EnemyAnimAttack.AttackOneHit)).On("Charge", nameof(EnemyAnimAttack.Dash))
            .On("Step", nameof(EnemyAnimAttack.BatAudioWalk));
        // As high as a star flies, or only a blade would reach it.
        return EnemyKit.Ground(spider, figure, moves, 1, 1.5f, spider =>
        {
            spider.isHumanoid = false;
            spider.attackPoint = spider.Ahead(0, 0.4f);
            spider.audioSource = spider.Voice();
        });
    }

    /// <summary>A summoner that stays where it was put, whatever pushes it.</summary>
    private static Entity Standing<T>(T summoner, string figure, string call, float width, float height, Vector2 mouth, Action<T> arm) where T : EnemySummoner
    {
        summoner.speed = 0;
        summoner.speedCharge = 0;
        summoner.resetPatrolPath = false;
        summoner.isBuilding = true;
        var moves = new AnimatorController(figure, Moves.Fighter).Once(call, "attack", strike: nameof(EnemyAnimAttack.Ban1MuiTen)).Once("Attack", "attack");
        return EnemyKit.Ground(summoner, figure, moves, width, height, summoner =>
        {
            summoner.isHumanoid = false;
            summoner.spawnPosition = summoner.Ahead(mouth.X, mouth.Y);
            summoner.audioSource = summoner.Voice();
            summoner.Need<Body>().FreezeX = true;
            arm(summoner);
        });
    }

    /// <summary>Announces a summons, and goes by itself.</summary>
    private static Entity Puff(EnemySummoner summoner, ParticleLook look, float height)
    {
        var puff = new Entity("puff") { Active = false, Transform = { LocalPosition = new Vector3(0, height, 0) } }
            .With(EffectPrefabs.Burst(look, 6), new AutoPooling { ExistTime = 1.2f });
        summoner.animator.Entity.Holding(puff);
        return puff;
    }

    /// <summary>A summoner calls somebody when the hero is in here.</summary>
    private static Entity Zone(EnemySummoner summoner) =>
        summoner.Part("spawn box", 0, SpawnHeight / 2, new BoxCollider { Size = new Vector2(SpawnWidth, SpawnHeight) }, GameLayers.Zone);
}
