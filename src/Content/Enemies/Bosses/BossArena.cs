namespace Duskfable.Content;

/// <summary>A boss alone in his arena: the gate falls shut, he comes in, his name is read, and at his death the way out opens.</summary>
internal static class BossArena
{
    private const float Porch = 9, Hall = 32, Exit = 10, GateAt = 3, Above = 13, Soil = 1.3f;

    public static readonly BossShow[] All =
    [
        new("bell-abbot", Abbot.Build, Themes.SnowArena, "The Bronze Abbot", "He took a vow of silence. The valley still rings."),
    ];

    public static void Register()
    {
        Prefabs.Register("boss", BossGround.Build);
        foreach (var show in All)
            SceneLoader.Register($"boss-{show.Figure}", () => Place(show));
    }

    /// <summary>An arena that is a scene of its own.</summary>
    private static void Place(BossShow show)
    {
        Skin.Wear(show.Theme);
        var course = new Course();
        course.Walk(Porch);
        course.Passage("doors/gate");
        var hall = new Vector2(course.X, Course.Floor);
        course.Walk(Hall);
        var gate = course.Put("gate", GateAt);
        course.Walk(Exit);
        // The great bar stands in the soil, so more of that is shown.
        var bounds = course.Build(show.Theme);
        StageKit.Place(1, new Vector2(4, Course.Floor + 1.2f), new Bounds(bounds.Min - new Vector2(0, Soil), bounds.Max), static stage =>
        {
            EndsWithBoss(stage);
            stage.scriptableAbility = new AbilityObjects();
        });
        Open(show, hall, Hall, gate);
    }

    /// <summary>Nobody is revived here; talents against bosses count.</summary>
    public static void EndsWithBoss(MainEventsLog stage) => stage.lvBoss = stage.isManDanhBoss = true;

    /// <summary>Lets a boss wait in a hall, by its lower left corner. The way out stays hidden until he has fallen.</summary>
    public static void Open(BossShow show, Vector2 hall, float width, Entity? gate)
    {
        const float entrance = 6, offMiddle = 4;
        var boss = show.Build();
        boss.Transform.Position = new Vector3(hall.X + width / 2 + offMiddle, hall.Y + Above, 0);
        boss.Active = false;
        var barrier = ThingKit.Barrier(1, 14, hall.X + width, hall.Y);
        if (gate is not null)
            gate.Active = false;

        var fighter = boss.Need<ArenaBoss>();
        var (bar, card) = (Bar(fighter, show.Figure, show.Name), Card(show.Figure, show.Name, show.Line));
        var begin = new BossEntrance { boss = boss, barrier = barrier, gate = gate, bar = bar, card = card };
        var zone = ThingKit.Zone("entrance", 2, 8, begin);
        zone.Transform.Position = new Vector3(hall.X + entrance, hall.Y, 0);
        Scene.Add(zone);
        Scene.Add(barrier);
        Scene.Add(Kit.Screen("Boss", ScreenLayer.Hud, bar, card));
        Scene.Add(boss);
    }

    private static Entity Bar(ArenaBoss boss, string figure, string name)
    {
        var bar = Kit.Picture("screens/bosses/bar").At(Spot.Bottom, 0, 24);
        var (lost, fill) = (Kit.Picture("screens/bosses/bar-lost").At(Spot.TopLeft, 124, 58), Kit.Picture("screens/bosses/bar-fill").At(Spot.TopLeft, 124, 58));
        boss.thanhMauToBoss = fill.Need<Image>();
        boss.skillChargeBar = new Image();
        boss.SkillChargeBarObject = Kit.Box("charge").Hidden();
        (lost.Need<Image>().FillMode, boss.thanhMauToBoss.FillMode) = (FillMode.FromLeft, FillMode.FromLeft);
        return bar.With(new LostHealth { fill = boss.thanhMauToBoss, lost = lost.Need<Image>() }).Hidden()
            .Holding(Kit.Picture($"screens/bosses/{figure}", 96).At(Spot.TopLeft, 17, 15), lost, fill, boss.SkillChargeBarObject.With(boss.skillChargeBar),
                Kit.Heading(name).At(Spot.TopLeft, 132, 0));
    }

    private static Entity Card(string figure, string name, string line) => Kit.Picture("screens/bosses/card").At(Spot.TopLeft, 0, 712).Hidden().Holding(
        Kit.Picture($"screens/bosses/entrance/{figure}").At(Spot.TopLeft, 150, -206), Kit.Picture("screens/bosses/card-edge").At(Spot.TopLeft, 0, 300),
        Kit.Title(name).At(Spot.TopLeft, 660, 96), Kit.Picture("screens/bosses/card-stroke").At(Spot.TopLeft, 660, 212),
        Kit.Words(line, Palette.Mist, 34).At(Spot.TopLeft, 660, 244));
}

/// <summary>Leads from the hero's first step into the arena to the open gate.</summary>
internal sealed class BossEntrance : HeroTrigger
{
    private const float Standing = BossKit.Root + 0.1f, BeforeCard = 0.5f, CardSeconds = 2.2f, SlideSeconds = 0.25f, GateSeconds = 2.4f;

    public Entity boss = null!, barrier = null!, bar = null!, card = null!;
    /// <summary>Without one his end is that of the stage.</summary>
    public Entity? gate;

    protected override void Entered()
    {
        SwitchOff();
        Run(Enter());
    }

    private IEnumerator<Wait> Enter()
    {
        var fighter = boss.Need<ArenaBoss>();
        MainEventsLog.Instance.RemoveControl();
        Hero.Need<Body>().Velocity = Vector2.Zero;
        ThemeController.Instance.ThemeChangeSuperBoss();
        fighter.onDeath.Add(Won);
        boss.Active = true;
        yield return Wait.Until(() => boss.Transform.Position.Y < Transform.Position.Y + Standing);
        EffectController.Instance.RungDat(Shakes.Strong);
        EffectController.Instance.ToeDat(boss.Transform.Position.X, Transform.Position.Y);
        yield return Wait.Seconds(BeforeCard);
        card.Active = true;
        for (var t = 0f; t < SlideSeconds; t += Time.Delta)
        {
            card.Rect().AnchoredPosition = card.Rect().AnchoredPosition with { X = -1920 * (1 - t / SlideSeconds) };
            yield return Wait.Frame;
        }
        card.Rect().AnchoredPosition = card.Rect().AnchoredPosition with { X = 0 };
        yield return Wait.Seconds(CardSeconds);
        card.Active = false;
        bar.Active = true;
        MainEventsLog.Instance.GetControl();
    }

    private void Won()
    {
        ThemeController.Instance.KetThucBoss();
        CallLater(nameof(Open), GateSeconds);
        Run(HoldBreath());
    }

    private static IEnumerator<Wait> HoldBreath()
    {
        Time.Scale = 0.25f;
        yield return Wait.RealSeconds(0.7f);
        Time.Scale = 1;
    }

    public void Open()
    {
        Hero.An3Scroll();
        bar.Active = barrier.Active = false;
        if (gate is null)
            Hero.CongBossFinish();
        else
            gate.Active = true;
    }
}

/// <summary>What a blow took shows for a moment behind the fill.</summary>
internal sealed class LostHealth : Component
{
    private const float Pause = 0.4f, Speed = 0.5f;

    public Image fill = null!, lost = null!;

    private float _last, _wait;

    protected override void Frame()
    {
        if (fill.Fill < _last)
            _wait = Pause;
        _last = fill.Fill;
        if ((_wait -= Time.Delta) <= 0)
            lost.Fill = Math.Max(fill.Fill, lost.Fill - Speed * Time.Delta);
    }
}
