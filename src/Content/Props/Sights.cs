using Duskfable.Content.Screens;

namespace Duskfable.Content;

/// <summary>What only the eye gets: views that stand still, leaves on the wind, kites in the distance, and what is not what it seems.</summary>
internal static class Sights
{
    private const int Order = 32;

    public static void Register()
    {
        Prefabs.Register("sights/still-view", () => new Entity("still view") { Tag = GameTags.FixC, Layer = GameLayers.HeroZone }.With(new BoxCollider { Size = new Vector2(8, 6), Trigger = true }));
        Prefabs.Register("sights/leaves", () => new Entity("leaves").With(new Roaming(), new WeatherLoop(),
            new ParticleSystem { Look = Looks.Leaves with { Area = new Vector2(90, 1), Life = (5, 8), Gravity = 1.2f }, Rate = 14, Loop = true, Warm = true, Order = Pieces.Front }));
        Prefabs.Register("sights/kites", Kites);
        Prefabs.Register("sights/puff", () => Prefabs.Build("enemies/spawn")!.With(Things.Heard("smoke")));
        Prefabs.Register("sights/falling-star", FallingStar);
        Prefabs.Register("sights/exchange", Exchange);
        Prefabs.Register("sights/challenge", Challenge);
    }

    /// <summary>They stand far away: each passes by on its own part of the way. They belong at the start of a stage.</summary>
    private static Entity Kites()
    {
        const int count = 6;
        const float apart = 9, height = 7.5f, size = 0.6f;
        var haze = new Color(0xC5, 0x74, 0x89);
        var kites = new Entity[count];
        for (var i = 0; i < count; i++)
        {
            var kite = Things.Picture("far-kite", order: Engine.Maps.Stage.FarOrder + 1);
            kite.Need<SpriteRenderer>().Colour = haze;
            kites[i] = new Entity("kite") { Transform = { LocalPosition = new Vector3((i + 1) * apart, height + i * 7 % 4 * 0.8f, 0), Scale = new Vector3(size, size, 1) } }
                .Holding(new Entity("wind").With(new Hover()).Holding(kite));
        }
        return new Entity("kites").With(new Roaming()).Holding(new Entity("eye").With(new OnCamera(), new CameraParralax { BackgroundROOTS = kites })).Holding(kites);
    }

    /// <summary>Crosses the sky once, some seconds after one has come into its sight.</summary>
    private static Entity FallingStar()
    {
        const float seconds = 0.9f;
        var way = new Vector2(-12, -5);
        var fall = new Clip("fall", seconds, ClipTrack.Move("star", new(0, Vector2.Zero), new(seconds, way, Ease.In)),
            ClipTrack.Colour("star", new(0, Color.Transparent), new(0.2f, StageColours.Cream), new(0.6f, StageColours.Cream), new(seconds, Color.Transparent)));
        var star = Pieces.Picture("sparkle", order: Engine.Maps.Stage.FarOrder + 1, folder: "effects").Named("star");
        star.Need<SpriteRenderer>().Colour = Color.Transparent;
        star.With(new LineRenderer { Mode = LineMode.Trail, Colour = StageColours.Cream, Width = 0.1f, Order = Engine.Maps.Stage.FarOrder + 1 });
        return new Entity("falling star").With(new Animator { Clips = [fall], DefaultClip = fall.Name }, new DelayAnimationPlay { delay = 4 }).Holding(star);
    }

    /// <summary>One thing stands in another's place when the hero comes. The map says which ("AnObj" and "HienObj").</summary>
    private static Entity Exchange()
    {
        var exchange = Things.Zone("exchange", new HideShowObject { HienEffect = Prefabs.Get("sights/puff") });
        return exchange.With(new TriggerAction { type = TriggerAction.TypeAction.SendMessage, Target = exchange, message = nameof(HideShowObject.AnHienObj) });
    }

    private static Entity Call(string words, string sound)
    {
        var call = Kit.Title(words).At(Spot.Middle, 0, 160).With(Things.Heard(sound)).Hidden();
        (call.Need<Label>().FontSize, call.Need<Label>().Colour) = (200, Palette.Ink);
        return call;
    }

    /// <summary>A traveller counts down and is gone; whoever he was stands in his place. The map says who ("HienObj").</summary>
    private static Entity Challenge()
    {
        var (count, fight) = (Call("", "bell"), Call("Fight!", "set-out"));
        var traveller = Things.Picture("traveller", order: Pieces.Behind + 3);
        var change = new HideShowObjectBoss { AnObj = null, HienEffect = Prefabs.Get("sights/puff"), countdownText = count.Need<Label>(), fightText = fight.Need<Label>(), extraNPC = traveller };
        var challenge = new Entity("challenge");
        return challenge.With(change).Holding(traveller, Kit.Screen("Countdown", Order, count, fight),
            new Entity("trigger") { Layer = GameLayers.Zone }.With(Pieces.Reach(1, 4, -2.5f), new TriggerAction { type = TriggerAction.TypeAction.SendMessage, Target = challenge, message = nameof(HideShowObjectBoss.StartCountDown) }));
    }
}
