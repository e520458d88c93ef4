namespace Duskfable.Content;

/// <summary>Things for the eye alone: views that stand still, leaves on the wind, kites in the distance, and what is not what it seems.</summary>
internal static class Sights
{
    /// <summary>Before the sky, behind everything else.</summary>
    private const int FarOrder = Engine.Maps.Stage.FarOrder + 1;

    private static readonly ParticleLook Gust = ParticleLooks.Leaves with { Area = new Vector2(90, 1), Life = (5, 8), Gravity = 1.2f };

    public static void Register()
    {
        Prefabs.Register("sights/still-view", StillView);
        Prefabs.Register("sights/leaves", Leaves);
        Prefabs.Register("sights/kites", Kites);
        Prefabs.Register("sights/falling-star", FallingStar);
        Prefabs.Register("sights/puff", () => Prefabs.Build("enemies/spawn")!.With(PropKit.Heard("smoke")));
        Prefabs.Register("sights/flash", () => new Entity("flash").With(new AutoDestruc(), EffectPrefabs.Burst(ParticleLooks.Star, 1)));
        Prefabs.Register("sights/scarecrow", Scarecrow);
        Prefabs.Register("sights/writing", () => new Entity("writing").With(new WallWriting()));
        Prefabs.Register("sights/exchange", Exchange);
        Prefabs.Register("sights/challenge", Challenge);
        Prefabs.Register("sights/nightfall", () => new Entity("nightfall").With(new Nightfall()));
        Prefabs.Register("sights/home-flame", () => new Entity("home flame").With(new HomeFlame()));
        Prefabs.Register("sights/light-home", () => LightHome.Build(0, 0));
        PuppetPlay.Register();
    }

    private static Entity StillView() => new Entity("still view") { Tag = GameTags.FixC, Layer = GameLayers.HeroZone }
        .With(new BoxCollider { Size = new Vector2(8, 6), Trigger = true }, new StillView());

    private static Entity Leaves() => new Entity("leaves").With(new Roaming(), new WeatherLoop(), ThingKit.Stream(Gust, 14, warm: true));

    /// <summary>Kites far away: each passes by on its own part of the way. They belong at the start of a stage.</summary>
    private static Entity Kites()
    {
        const float apart = 9;
        const float height = 7.5f;
        const float size = 0.6f;
        var kites = new Entity[6];
        for (var i = 0; i < kites.Length; i++)
        {
            var picture = PropKit.Picture("far-kite", order: FarOrder);
            picture.Need<SpriteRenderer>().Colour = StageColours.Dusk;
            kites[i] = ThingKit.Place("kite", (i + 1) * apart, height + i * 7 % 4 * 0.8f)
                .Holding(new Entity("wind").With(new Hover()).Holding(picture));
            kites[i].Transform.Scale = new Vector3(size, size, 1);
        }
        var eye = new Entity("eye").With(new OnCamera(), new CameraParralax { BackgroundROOTS = kites });
        return new Entity("kites").With(new Roaming()).Holding(eye).Holding(kites);
    }

    /// <summary>Crosses the sky once, some seconds after it has come into the stage.</summary>
    private static Entity FallingStar()
    {
        const float seconds = 0.9f;
        var way = new Vector2(-12, -5);
        var cream = StageColours.Cream;
        var fall = new Clip("fall", seconds,
            ClipTrack.Move("sparkle", new(0, Vector2.Zero), new(seconds, way, Ease.In)),
            ClipTrack.Colour("sparkle", new(0, Color.Transparent), new(0.2f, cream), new(0.6f, cream), new(seconds, Color.Transparent)));

        var star = ThingKit.Picture("sparkle", order: FarOrder, folder: "effects");
        star.Need<SpriteRenderer>().Colour = Color.Transparent;
        star.With(new LineRenderer { Mode = LineMode.Trail, Colour = cream, Width = 0.1f, Order = FarOrder });
        return new Entity("falling star").Holding(star)
            .With(new Animator { Clips = [fall], DefaultClip = fall.Name }, new DelayAnimationPlay { delay = 4 });
    }

    /// <summary>A scarecrow that wears a pumpkin as soon as the hero has chosen that shape.</summary>
    private static Entity Scarecrow()
    {
        const float neck = 1.75f;
        var head = PropKit.Picture("straw-head", 0, neck, WorldOrder.Behind + 1);
        var pumpkin = PropKit.Picture("pumpkin", 0, neck, WorldOrder.Behind + 1);
        return PropKit.Picture("scarecrow", order: WorldOrder.Behind).With(new DauBiNgo { dauThuong = head, dauBiNgo = pumpkin }).Holding(head, pumpkin);
    }

    /// <summary>One thing stands in another's place when the hero comes. The map says which ("AnObj" and "HienObj").</summary>
    private static Entity Exchange()
    {
        var exchange = PropKit.Zone("exchange", new HideShowObject { HienEffect = Prefabs.Get("sights/puff") });
        return exchange.With(PropKit.Act(exchange, nameof(HideShowObject.AnHienObj)));
    }

    /// <summary>A traveller counts down and is gone; whoever he was stands in his place. The map says who ("HienObj").</summary>
    private static Entity Challenge()
    {
        var count = Call("", 180, "bell");
        var fight = Call("", 560, "set-out");
        var traveller = PropKit.Picture("traveller", order: WorldOrder.Behind + 3);
        var challenge = new Entity("challenge").With(new HideShowObjectBoss
        {
            HienEffect = Prefabs.Get("sights/puff"), extraNPC = traveller,
            countdownText = count.Need<Label>(), fightText = fight.Need<Label>(),
        }, new MapWords { label = fight.Need<Label>(), words = "Fight!" });
        return challenge.Holding(
            traveller, Kit.Screen("Countdown", ScreenLayer.Countdown, count, fight),
            PropKit.Trigger(challenge, nameof(HideShowObjectBoss.StartCountDown)));
    }

    /// <summary>Large letters on a dark slip of paper.</summary>
    private static Entity Call(string words, float width, string sound) => Kit.Box("call", width, 180).At(Spot.Middle, 0, 160).Hidden().With(
        new Image { Sprite = Kit.Sprite("screens/chip") },
        new Label { Text = words, Font = FontFace.Display, FontSize = 160, Colour = Palette.Moon, Align = TextAlign.Centre, Wrap = false },
        PropKit.Heard(sound));
}
