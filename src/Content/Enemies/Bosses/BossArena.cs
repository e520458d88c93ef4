namespace Duskfable.Content;

/// <summary>A boss alone in his arena: the gate falls shut, he comes in, his name is read, and at his death the way out opens.</summary>
internal static class BossArena
{
    private const float Porch = 9, Hall = 32, Exit = 10, Above = 13, Soil = 1.3f;

    public static void Register() => SceneLoader.Register("boss-bell-abbot",
        () => Place(Abbot.Build(), Themes.SnowArena, "bell-abbot", "The Bronze Abbot", "He took a vow of silence. The valley still rings."));

    private static void Place(Entity boss, StageTheme theme, string figure, string name, string line)
    {
        Skin.Wear(theme);
        var course = new Course();
        course.Walk(Porch);
        course.Passage("doors/gate");
        var entrance = new BossEntrance { boss = boss };
        var middle = Hall / 2;
        boss.Transform.Position = new Vector3(course.X + middle + 4, Course.Floor + Above, 0);
        boss.Active = false;
        course.Put(ThingKit.Zone("entrance", 2, 8, entrance), 6);
        course.Walk(Hall);
        entrance.barrier = course.Put(ThingKit.Barrier(1, 14));
        entrance.gate = course.Put("gate", 3);
        entrance.gate.Active = false;
        course.Walk(Exit);
        // The great bar stands in the soil, so more of that is shown.
        var bounds = course.Build(theme);
        StageKit.Place(1, new Vector2(4, Course.Floor + 1.2f), new Bounds(bounds.Min - new Vector2(0, Soil), bounds.Max), static stage => stage.scriptableAbility = new AbilityObjects());
        var fighter = boss.Need<ArenaBoss>();
        Scene.Add(Kit.Screen("Boss", ScreenLayer.Hud, entrance.bar = Bar(fighter, figure, name), entrance.card = Card(figure, name, line)));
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

    public Entity boss = null!, barrier = null!, gate = null!, bar = null!, card = null!;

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
        (bar.Active, barrier.Active, gate.Active) = (false, false, true);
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
