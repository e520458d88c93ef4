namespace Duskfable.Content;

/// <summary>
/// What quests ask for: things to take ("errands/komakusa"), to use ("errands/letter-box") and to reach ("errands/string-end"), people to
/// beat, and whatever a quest shows or hides. Where a thing belongs is read from the quests; a map only says where it lies.
/// </summary>
internal static class ErrandThings
{
    private const string Art = "errands";

    /// <summary>Drawings, and what the quests call them.</summary>
    private static readonly (string Picture, string Target)[] Things =
    [
        ("komakusa", "Komakusa"), ("balloon-flower", "BalloonFlower"), ("skullcap", "Skullcap"), ("honeysuckle", "Honeysuckle"),
        ("wormwood", "Wormwood"), ("ginger-lily", "GingerLily"), ("self-heal", "SelfHeal"),
        ("bell-tongue", "BellTongue"), ("kite-scrap-1", "KiteScrap01"), ("kite-scrap-2", "KiteScrap02"), ("kite-scrap-3", "KiteScrap03"),
        ("ink", "Ink"), ("paper", "Paper"), ("prayer-beads", "PrayerBeads"), ("oar", "Oar"), ("plum-blossom", "PlumBlossom"), ("coal", "Coal"),
        ("lamp-glass", "LampGlass"),
        ("generals-table", "GeneralsTable"), ("letter-box", "ThirdCloud"), ("office-chair", "OfficeAbove"), ("chess-board", "ChessBoard"),
        ("string-end", "StringEnd"),
    ];

    public static void Register()
    {
        foreach (var (picture, target) in Things)
            Prefabs.Register($"errands/{picture}", new Errand(picture, target).Build);
        Prefabs.Register("errands/soldier", Soldier);
        Prefabs.Register("errands/race", () => new Entity("race").With(new QuestRace(), new QuestNames()));
        Prefabs.Register("errands/second-try", () => new Entity("second try").With(new QuestSecondTry(), new QuestNames()));
        Prefabs.Register("errands/change", () => new Entity("change").With(new QuestWorldObject(), new QuestNames()));
    }

    /// <summary>An enemy whom a quest wants beaten. On a map one sets objectiveId and targetId.</summary>
    private static Entity Soldier()
    {
        var enemy = Prefabs.Build("enemies/soldier")!;
        // A fighter's middle is in his body, a thing of the map stands on the ground.
        enemy.Transform.LocalPosition = new Vector3(0, enemy.Need<BoxCollider>().Size.Y / 2, 0);
        var holder = new QuestSoldierPersistence { enemyRoot = new Entity("place").Holding(enemy) };
        var soldier = new Entity("soldier").With(holder, new QuestNames()).Holding(holder.enemyRoot);
        enemy.Need<EnemyBase>().onDeath.Bind(holder, nameof(QuestSoldierPersistence.ReportDeath));
        return soldier;
    }

    private sealed record Errand(string Picture, string Target)
    {
        public Entity Build()
        {
            var (quest, stage, objective) = Find();
            var report = new QuestObjectiveReporter
            {
                questId = quest.questId, objectiveType = objective.type, targetId = Target, reportOnPlayerEnter = true,
            };
            return objective.type == QuestObjectiveType.Collect ? ToTake(report, Keeper(quest, stage, objective)) : ToUse(report);
        }

        private (QuestDefinition Quest, QuestStageDefinition Stage, QuestObjectiveDefinition Objective) Find()
        {
            foreach (var quest in Assets.Get<QuestDatabase>(QuestFiles.Quests)!.quests)
                foreach (var stage in quest.stages)
                    if (stage.objectives.Find(objective => objective.targetId == Target) is { } objective)
                        return (quest, stage, objective);
            throw new InvalidOperationException($"No quest asks for \"{Target}\" (errands/{Picture}): mend its name here or in data/quests.");
        }

        /// <summary>A thing that hovers in its glow, and is gone for good once somebody has it.</summary>
        private Entity ToTake(QuestObjectiveReporter report, QuestCollectible keeper)
        {
            keeper.root = Pickups.Shining(Picture, Art).With(new Hover());
            keeper.root.Transform.LocalPosition = new Vector3(0, 0.7f, 0);
            return Sounding(ThingKit.Zone(Picture, 1.2f, 1.6f, report, keeper).Holding(keeper.root), report, "scroll");
        }

        private Entity ToUse(QuestObjectiveReporter report) =>
            Sounding(ThingKit.Zone(Picture, 1.6f, 2.4f, report).Holding(Hangs ? OnRope() : ThingKit.Picture(Picture, folder: Art)), report, "talk-choice");

        private bool Hangs => Picture == "chess-board";

        /// <summary>Over the head of whoever looks at it.</summary>
        private Entity OnRope() => ThingKit.Picture(Picture, 0, 4.7f, folder: Art).Holding(ThingKit.Rope(0, 0));

        private static Entity Sounding(Entity thing, QuestObjectiveReporter report, string clip)
        {
            var sound = ThingKit.Sound(clip);
            var sparkles = EffectPrefabs.Burst(ParticleLooks.Sparkles, 14).Waiting();
            report.onReported.Bind(sound, nameof(AudioSource.Play));
            report.onReported.Bind(sparkles, nameof(ParticleSystem.Play));
            return thing.With(sound, new QuestNames()).Holding(ThingKit.Place("sparkles", 0, 0.8f).With(sparkles));
        }

        private static QuestCollectible Keeper(QuestDefinition quest, QuestStageDefinition stage, QuestObjectiveDefinition objective)
        {
            QuestCollectible keeper = objective.targetId switch
            {
                "Ink" => new Q204InkVisibility(),
                "Paper" => new Q204PaperVisibility(),
                _ when quest.questId == 102 => new QuestFlowerCollectedVisibility(),
                _ => new QuestCollectible(),
            };
            keeper.questId = quest.questId;
            keeper.stageId = stage.id;
            keeper.objectiveId = objective.id;
            keeper.returnStageId = stage.nextStageId;
            return keeper;
        }
    }
}
