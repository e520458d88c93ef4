namespace Duskfable.Content;

/// <summary>A boss alone in his arena: the gate falls shut, he comes in, his name is read, and at his death the way out opens.</summary>
public static class BossArena
{
    private const float Porch = 9;
    private const float Gatehouse = 2.6f;
    private const float Exit = 10;
    private const float GateAt = 3;
    private const float Above = 13;
    private const float Soil = 1.3f;

    internal static readonly BossShow[] All =
    [
        new(5, "tiger-captain", Tiger.Build),
        new(9, "moon-hare", Hare.Build),
        new(15, "gate-left", Leaves.BuildLeft),
        new(18, "lion-cousins", Cousins.Build),
        new(21, "hundredfoot", Granny.Build) { IsIndoors = true },
        new(24, "bell-abbot", Abbot.Build),
        new(26, "mount-grumble", Grumble.Build),
        new(28, "hollow-general", General.Build),
        new(30, "last-usher", Usher.Build),
        new(33, "whirligig", Whirligig.Build),
        new(36, "toad-uncle", Uncle.Build),
        new(39, "drum-ogre", Rumble.Build),
        new(41, "paper-tailor", Snip.Build),
        new(43, "cloud-splitter", Cloudsplitter.Build),
        new(45, "weathercock", Weathercock.Build),
        new(49, "burnt-act", Burnt.Build),
        new(52, "three-barks", Barks.Build),
        new(55, "night-magistrate", Magistrate.Build),
        new(58, "gate-right", Leaves.BuildRight) { Width = 20 },
        new(60, "boss", Lord.Build) { Face = "lantern-lord", Width = 34 },
    ];

    /// <summary>The figures of all bosses with an arena.</summary>
    public static IEnumerable<string> Figures => All.Select(show => show.Figure);

    /// <summary>All bosses in the order of the campaign, with the number of their stage.</summary>
    public static IEnumerable<(string Figure, int Stage)> Campaign =>
        All.Append(QueenEntrance.Show).OrderBy(show => show.Stage).Select(show => (show.Figure, show.Stage));

    public static void Register()
    {
        Prefabs.Register("boss", BossGround.Build);
        Prefabs.Register("enemies/snip-copy", Snip.BuildCopy);
        Queen.Register();
        foreach (var show in All)
            SceneLoader.Register($"boss-{show.Figure}", () => Place(show));
    }

    /// <summary>An arena that is a scene of its own.</summary>
    private static void Place(BossShow show)
    {
        Skin.Wear(show.Theme);
        var course = new Course();
        course.Walk(Porch);
        course.Put("checkpoint", -3);
        course.Put("tower", Gatehouse / 2);
        course.Put("doors/gate", Gatehouse / 2);
        course.Walk(Gatehouse);
        var hall = new Vector2(course.X, Course.Floor);
        course.Walk(show.Width);
        var gate = course.Put("gate", GateAt);
        course.Walk(Exit);
        // The great bar stands in the soil, so more of that is shown.
        var bounds = course.Build(show.Theme);
        if (show.IsIndoors)
            Scene.Add(new Entity("indoors") { Transform = { Position = bounds.Centre.Deep() } }.With(new Indoors { Size = bounds.Size }));
        PlaceStage(show.Stage, new Bounds(bounds.Min - new Vector2(0, Soil), bounds.Max));
        Open(show, hall, show.Width, gate);
    }

    /// <summary>Everything but the ground, for a duel without cards. Hero and boss are as strong as at the end of the boss's stage.</summary>
    internal static void PlaceStage(int number, Bounds bounds)
    {
        QuestKit.Place(StageKit.Place(number, new Vector2(4, Course.Floor + 1.2f), bounds, static stage =>
        {
            EndsWithBoss(stage);
            stage.scriptableAbility = new AbilityObjects();
        }));
        Scene.Add(new Entity("steady hero").With(new ComesSteady { stage = number }));
    }

    /// <summary>In a boss's stage nobody is revived, and talents against bosses count.</summary>
    public static void EndsWithBoss(MainEventsLog stage) => stage.lvBoss = stage.isManDanhBoss = true;

    /// <summary>Lets a boss wait in a hall, by its lower left corner. The way out stays hidden until he has fallen.</summary>
    internal static ArenaBoss Open(BossShow show, Vector2 hall, float width, Entity? gate)
    {
        const float entrance = 6;
        const float offMiddle = 4;
        var boss = show.Build();
        // The older ones have always stood here; the others fall in, but for the hound, which walks.
        boss.Active = boss.Get<LegacyBoss>() is not null;
        var falls = !boss.Active && boss.Get<Enemy_Ceberus>() is null;
        boss.Transform.Position = new Vector3(hall.X + width / 2 + offMiddle, hall.Y + (falls ? Above : BossKit.Root), 0);
        var barrier = HallEnd.Build(hall.X + width, hall.Y);
        if (gate is not null)
            gate.Active = false;

        var mind = boss.Need<ArenaBoss>();
        var signs = new BossSigns(mind, show);
        var view = new HallView { boss = mind, hall = hall };
        var begin = new BossEntrance { boss = boss, barrier = barrier.Need<Animator>(), gate = gate, signs = signs, view = view, music = show.Info.music };
        var zone = ThingKit.Zone("entrance", 2, Above, begin);
        zone.Transform.Position = new Vector3(hall.X + entrance, hall.Y, 0);
        Scene.Add(zone);
        Scene.Add(new Entity("threshold").With(new Threshold { boss = mind, x = hall.X }));
        Scene.Add(new Entity("view").With(view));
        Scene.Add(barrier);
        Scene.Add(signs.Build());
        Scene.Add(boss);
        if (boss.Get<OrochiBoss>() is { } lord)
        {
            Scene.Add(lord.storyAnimationUI.Entity);
            Scene.Add(lord.soul.Entity);
        }
        if (boss.Get<AfterFight>() is { } talk)
            Scene.Add(talk.bossAfterFight);
        return mind;
    }
}
