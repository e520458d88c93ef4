namespace Duskfable.Content;

/// <summary>A boss alone in his arena: the gate falls shut, he comes in, his name is read, and at his death the way out opens.</summary>
public static class BossArena
{
    private const float Porch = 9;
    private const float Exit = 10;
    private const float GateAt = 3;
    private const float Above = 13;
    private const float Soil = 1.3f;

    internal static readonly BossShow[] All =
    [
        new("tiger-captain", Tiger.Build, Themes.BambooArena),
        new("moon-hare", Hare.Build, Themes.BambooArena),
        new("gate-left", Leaves.BuildLeft, Themes.BambooArena),
        new("lion-cousins", Cousins.Build, Themes.Snowfield),
        new("hundredfoot", Granny.Build, Themes.Inn),
        new("bell-abbot", Abbot.Build, Themes.SnowArena),
        new("mount-grumble", Grumble.Build, Themes.Snowfield),
        new("hollow-general", General.Build, Themes.Snowfield),
        new("last-usher", Usher.Build, Themes.TheatreArena),
        new("whirligig", Whirligig.Build, Themes.SkyDance),
        new("toad-uncle", Uncle.Build, Themes.SkyThunder),
        new("drum-ogre", Rumble.Build, Themes.SkyThunder),
        new("paper-tailor", Snip.Build, Themes.Attic),
        new("cloud-splitter", Cloudsplitter.Build, Themes.SkyThunderstorm),
        new("weathercock", Weathercock.Build, Themes.SkyRoof),
        new("burnt-act", Burnt.Build, Themes.EmberArena),
        new("gate-right", Leaves.BuildRight, Themes.EmberArena) { Width = 20 },
        new("three-barks", Barks.Build, Themes.EmberArena),
        new("night-magistrate", Magistrate.Build, Themes.CourtArena),
        new("boss", Lord.Build, Themes.Bamboo) { Face = "lantern-lord", Width = 34 },
    ];

    /// <summary>The figures of all bosses.</summary>
    public static IEnumerable<string> Figures => All.Select(show => show.Figure);

    public static void Register()
    {
        Prefabs.Register("boss", BossGround.Build);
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
        course.Passage("doors/gate");
        var hall = new Vector2(course.X, Course.Floor);
        course.Walk(show.Width);
        var gate = course.Put("gate", GateAt);
        course.Walk(Exit);
        // The great bar stands in the soil, so more of that is shown.
        var bounds = course.Build(show.Theme);
        StageKit.Place(1, new Vector2(4, Course.Floor + 1.2f), new Bounds(bounds.Min - new Vector2(0, Soil), bounds.Max), static stage =>
        {
            EndsWithBoss(stage);
            stage.scriptableAbility = new AbilityObjects();
            // A newcomer needs as many blows for him, and stands as many of his, as the hero of his stage.
            stage.hpCurveBase = Curve.Straight((1, 1.3f));
            stage.damageCurveBase = Curve.Straight((1, 2));
        });
        Open(show, hall, show.Width, gate);
    }

    /// <summary>In a boss's stage nobody is revived, and talents against bosses count.</summary>
    public static void EndsWithBoss(MainEventsLog stage) => stage.lvBoss = stage.isManDanhBoss = true;

    /// <summary>Lets a boss wait in a hall, by its lower left corner. The way out stays hidden until he has fallen.</summary>
    internal static void Open(BossShow show, Vector2 hall, float width, Entity? gate)
    {
        const float entrance = 6;
        const float offMiddle = 4;
        var boss = show.Build();
        // The older ones have always stood here; the others fall in, but for the hound, which walks.
        boss.Active = boss.Get<LegacyBoss>() is not null;
        var falls = !boss.Active && boss.Get<Enemy_Ceberus>() is null;
        boss.Transform.Position = new Vector3(hall.X + width / 2 + offMiddle, hall.Y + (falls ? Above : BossKit.Root), 0);
        var barrier = ThingKit.Barrier(1, 14, hall.X + width, hall.Y);
        if (gate is not null)
            gate.Active = false;

        var signs = new BossSigns(boss.Need<ArenaBoss>(), show);
        var begin = new BossEntrance { boss = boss, barrier = barrier, gate = gate, signs = signs, music = show.Info.music };
        var zone = ThingKit.Zone("entrance", 2, 8, begin);
        zone.Transform.Position = new Vector3(hall.X + entrance, hall.Y, 0);
        Scene.Add(zone);
        Scene.Add(barrier);
        Scene.Add(signs.Build());
        Scene.Add(boss);
        if (boss.Get<OrochiBoss>() is { } lord)
        {
            Scene.Add(lord.storyAnimationUI.Entity);
            Scene.Add(lord.soul.Entity);
        }
        if (boss.Get<TalkingBoss>() is not { } talker)
            return;
        Scene.Add(talker.bossAfterFight);
        Scene.Add(new Entity("Quests if needed").With(new QuestsIfNeeded()));
    }
}
