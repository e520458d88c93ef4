namespace Duskfable.Content;

/// <summary>The screens of a stage, set into its controller as they are built.</summary>
internal sealed class StageScreens(MainEventsLog stage, NinjaMovementScript hero, HudManager numbers, ThemeController music)
{
    private const float LifeSize = 40;

    private readonly Hands _hands = new(stage);

    public Entity[] Build() =>
    [
        Hud(), Numbers(), .. new StageBoards(stage, music).Build(), DungeonScreens.Finish(stage), Loading(), Kit.Toasts(28), Black(),
    ];

    // ---- what the player sees while he plays ----

    private Entity Hud()
    {
        var hud = new StageHud { Stage = stage };
        var screen = Kit.Screen("Hud", ScreenLayer.Hud, Status(hud), Purse(), Copper(), Stars().Shown(!stage.IsDungeon));
        stage.PlayCanvas = Kit.Box("controls").Filling().With(_hands).Holding(Steps(), Skills());
        stage.ShowUI = Kit.Box("info").Filling().Hidden();
        return screen.Holding(stage.PlayCanvas, stage.ShowUI).With(hud);
    }

    private Entity Status(StageHud hud)
    {
        var portrait = Kit.Portrait("hero", "1");
        portrait.Find("experience")!.Into(out stage.sliderExp);
        var health = Kit.Bar("health", "health", 452).Into(out PaperBar bar);
        stage.HealthIcon = Kit.Box("life", LifeSize, LifeSize).With(new Image { Sprite = Kit.Sprite("screens/life"), KeepAspect = true });
        stage.HealthIconTransform = Kit.Box("lives", LifeSize, LifeSize).At(Spot.TopLeft, 210, 112);
        // The controller sets the icons 32 apart.
        stage.HealthIconTransform.Transform.Scale = new Vector3(1.75f, 1.75f, 1);
        hero.HpBar = bar.filled;
        return Kit.Box("status", 700, 220).At(Spot.TopLeft, 48, 40).Holding(
            portrait.Into(out hud.level).At(Spot.TopLeft),
            health.At(Spot.TopLeft, 168, 20).Holding(Kit.Row(2,
                Kit.Number("", Palette.Moon).Into(out hero.currentHpText),
                Kit.Number("", Palette.Cream, 24).Into(out hud.wholeHealth)).At(Spot.Left, 18)),
            stage.HealthIconTransform, Warmth().At(Spot.TopLeft, 200, 152));
    }

    /// <summary>The warmth that drains on a freezing stage, and the snow that falls there.</summary>
    private Entity Warmth()
    {
        stage.SnowObj = Scene.Add(new Entity("snow") { Active = false }.With(new Drift
        {
            Shapes = ["effects/flake", "effects/flake-round"], Tints = [Palette.Moon], Count = 90,
            Size = (0.1f, 0.3f), Wind = new Vector2(-1.8f, -2.4f), Tumble = 0, Order = Engine.Maps.Stage.NearOrder - 1,
        }));
        stage.freezzBorder = new Image { Sprite = Kit.Sprite("screens/bar-back") };
        stage.freezzSlide = new Image { Sprite = Kit.Sprite("screens/bar-fill-energy"), FillMode = FillMode.FromLeft };
        return Kit.Box("warmth", 300, 34).With(stage.freezzBorder).Hidden().Holding(
            Kit.Box("filled").Filling(5, 5, 8, 5).With(stage.freezzSlide), Kit.Picture("icons/ice", 52).At(Spot.Left, -32).With(new ColdSign { warmth = stage.freezzSlide }));
    }

    private Entity Purse()
    {
        // A relic lies somewhere in this stage.
        stage.AtfWarning = Kit.Picture("things/relic", 56).At(Spot.BottomLeft, -80, 2).Hidden();
        stage.AtfWarning.Rect().Floats = true;
        var purse = new Purse();
        return Kit.Row(16,
            Kit.Chip("coins", "gold", 0, 216).Into(out purse.gold),
            Kit.Chip("gems", "gem", 0, 216).Into(out purse.gems),
            Kit.Control("pause", "pause", 92).OnPress(hero, nameof(hero.AskForPause))).At(Spot.TopRight, 48, 30).With(purse).Holding(stage.AtfWarning);
    }

    private Entity Copper()
    {
        stage.CoinPurse = Kit.Price("copper", "").Into(out stage.CoinText1).At(Spot.TopRight, 48, 142);
        return stage.CoinPurse.Hidden();
    }

    private Entity Stars()
    {
        var found = new Entity[3];
        var row = Kit.Row(10);
        for (var i = 0; i < found.Length; i++)
        {
            found[i] = Kit.Picture("screens/scroll-found").At(Spot.Middle).Hidden();
            row.Holding(Kit.Picture("screens/scroll-missing").Holding(found[i]));
        }
        Entity Light() => Kit.Box("light", 1, 1).Hidden();
        stage.starUI = new StarUI { s1 = found[0], s2 = found[1], s3 = found[2], s1a = Light(), s2a = Light(), s3a = Light() };
        return Kit.Picture("screens/sign").At(Spot.Top).With(stage.starUI).Holding(
            row.At(Spot.Middle, -40), Kit.Picture("icons/key", 50).Into(out stage.KeyUi).At(Spot.Right, 36).Hidden(),
            stage.starUI.s1a, stage.starUI.s2a, stage.starUI.s3a);
    }

    private Entity Steps() => _hands.ForThumbs(Kit.Row(30,
        Arrow("left", nameof(hero.Button_Left_press), nameof(hero.Button_Left_release)),
        Arrow("right", nameof(hero.Button_Right_press), nameof(hero.Button_Right_release)))).At(Spot.BottomLeft, 54, 54);

    private Entity Arrow(string way, string press, string release)
    {
        var arrow = Control(way, way, 156, press, release);
        arrow.Need<Button>().TakesSliding = true;
        return arrow;
    }

    private Entity Skills()
    {
        var attack = Control("attack", "slash", 200, nameof(hero.Button_Attack_Press));
        var dash = Control("dash", "dash", 118, nameof(hero.Button_Dash_press));
        var shape = Control("shape", "transform", 118, nameof(hero.Button_Trans_press));
        stage.FiCoolDown = attack.Need<RoundControl>().fan;
        stage.DashCoolDown = dash.Need<RoundControl>().fan;
        stage.TransCoolDown = shape.Need<RoundControl>().fan;
        stage.Trans2CoolDown = new Image { Sprite = Kit.Sprite("screens/control-time"), FillMode = FillMode.Clockwise, Fill = 0 };
        // On the fan, so that it lies below the sign.
        stage.TransCoolDown.Entity.Holding(Kit.Box("time").Filling().With(stage.Trans2CoolDown));
        dash.Holding(Kit.Picture("glyphs/reroll", 52).At(Spot.Top, 0, -34).Hidden().Into(out stage.dashQuayVeIcon));
        stage.buttonActack = InReach(attack);
        stage.buttonAction = InReach(Control("action", "up", 200, nameof(hero.Button_Attack_Press))).Hidden();
        stage.buttonActionKey = InReach(Control("key action", "lock", 200, nameof(hero.Button_Attack_Press))).Hidden();
        stage.PlaySkillsCanvas = Kit.Box("skills").Filling().Holding(_hands.ForBoth(dash, 296, 232, "D", 1));
        // The way back stays while the mask is worn, and shows how much time is left.
        stage.PlayAllSkills = _hands.Fading(Kit.Box("all skills").Filling()).Holding(
            stage.buttonActack, stage.buttonAction, stage.buttonActionKey, stage.PlaySkillsCanvas, _hands.ForBoth(shape, 60, 300, "W", 2));
        var jump = Control("jump", "jump", 148, nameof(hero.Button_Jump_press), nameof(hero.Button_Jump_release));
        return Kit.Box("hands").Filling().Holding(_hands.ForThumbs(jump).At(Spot.BottomRight, 296, 54), stage.PlayAllSkills, LevelUp());

        // What the attack key does just now.
        Entity InReach(Entity control) => _hands.ForBoth(control, 60, 54, "S", 0);
    }

    private Entity LevelUp()
    {
        stage.skillSelectSprite = Kit.Sprite("icons/scroll");
        stage.SkillSelectButton = Kit.SignButton("level up", "talents").At(Spot.Right, 60, 90).Hidden()
            .OnClick(stage, nameof(MainEventsLog.SkilSelectButton))
            .Holding(
                Kit.Picture("icons/crit", 84).Into(out stage.skillSelectImage).At(Spot.Middle),
                Kit.Number("", Palette.Ink, 30).Into(out stage.skillCount).At(Spot.TopRight), Kit.KeyCap("Enter").At(Spot.Bottom, 0, -52)).With(new ButtonKey());
        return stage.SkillSelectButton;
    }

    private Entity Control(string name, string glyph, float diameter, string press, string? release = null)
    {
        var control = Kit.Control(name, glyph, diameter).OnPress(hero, press);
        if (release is not null)
            control.Need<Button>().Released.Bind(hero, release);
        return control;
    }

    /// <summary>The sheet over the world on which health bars and floating numbers lie.</summary>
    private Entity Numbers()
    {
        var bonus = Kit.Box("bonus", 1, 1).At(Spot.TopRight, 240, 150);
        numbers.BonusRec = bonus.Need<RectTransform>();
        var screen = Kit.Screen("Numbers", ScreenLayer.Numbers, bonus);
        stage.HealthBarCanvas = screen.Need<Canvas>();
        return screen;
    }

    // ---- over everything ----

    private Entity Loading()
    {
        stage.LoadingPanel = Kit.Screen("Loading", ScreenLayer.Leaving, Curtain.Cloth()).Hidden();
        return stage.LoadingPanel;
    }

    /// <summary>The curtain that opens on the stage, and closes over it at the end.</summary>
    private Entity Black()
    {
        // At 0 one card is still dealt; below that, play begins at once.
        (string, object?) opened = stage.firstTimeAbility < 0 ? (nameof(BlackScreen.okmenlv1), 1) : (nameof(BlackScreen.okmen), null);
        stage.BlackScene = Curtain.Build("Black", ScreenLayer.Curtain, opened, new BlackScreen());
        stage.BlackSceneAnim = stage.BlackScene.Need<Animator>();
        return stage.BlackScene;
    }
}
