namespace Duskfable.Content;

/// <summary>Invisible zones with which a map tells a story: whoever walks in sets something off.</summary>
internal static class Scripts
{
    private static readonly AnimatorController Cover = new AnimatorController("cover")
    {
        Clips =
        [
            new Clip("open", 0.4f, ClipTrack.Colour("front", new(0, Color.White), new(0.4f, new Color(255, 255, 255, 0)))),
            new Clip("close", 0.5f, ClipTrack.Colour("front", new(0, new Color(255, 255, 255, 0)), new(0.5f, Color.White))),
        ],
    }.Hold("Open", "open").Hold("Close", "close");

    public static void Register()
    {
        Prefabs.Register("scripts/activate", () => PropKit.Zone("activate", new TriggerActive()));
        Prefabs.Register("scripts/hide", () => PropKit.Zone("hide", new TriggerAn()));
        Prefabs.Register("scripts/show", () => PropKit.Zone("show", new TriggerHien()));
        Prefabs.Register("scripts/play", () => PropKit.Zone("play", new TriggerPlayTween()));
        Prefabs.Register("scripts/stop", () => PropKit.Zone("stop", new TriggerStop()));
        Prefabs.Register("scripts/when-broken", () => new Entity("when broken").With(new WhenBroken()));
        Prefabs.Register("scripts/act", () => PropKit.Zone("act", new TriggerAction()));
        Prefabs.Register("scripts/act-again", () => PropKit.Zone("act again", Again));
        Prefabs.Register("scripts/music", () => PropKit.Zone("music", new ThemeTrigger { themeStyle = ThemeStyle.DoanDauJapan }));
        Prefabs.Register("scripts/later", () => new Entity("later").With(new ActiveDelay()));
        Prefabs.Register("scripts/voice", () => new Entity("voice").With(new AudioSource(), new AudioTudo()));
        Prefabs.Register("scripts/relic-places", () => new Entity("relic places").With(OlderPlaces()));
        Prefabs.Register("scripts/designers-mark", () => PropKit.Picture("finger").With(new HireSprite()));
        Prefabs.Register("scripts/waypoint", () => new Entity("waypoint").With(new PatrolWaypoint()));
        Prefabs.Register("scripts/wisp", Wisp);
        Prefabs.Register("scripts/hut", Hut);
    }

    /// <summary>Each artifact of the older house has its place where a relic lies.</summary>
    private static AtfManager OlderPlaces()
    {
        var relics = Assets.Get<AtfSpawnTable>(AtfSpawnTable.ResourcesPath)!.entries;
        return new AtfManager
        {
            A1 = At(1), A2 = At(2), A3 = At(3), A4 = At(4), A5 = At(5),
            A6 = At(6), A7 = At(7), A8 = At(8), A9 = At(9), A10 = At(10),
            A11 = At(11), A12 = At(12), A13 = At(13), A14 = At(14), A15 = At(15),
            A16 = At(16), A17 = At(17), A18 = At(18), A19 = At(19), A20 = At(20),
        };

        List<string> At(int place) => relics[place - 1].levels;
    }

    private static TriggerActionTween Again => new() { action = TriggerActionTween.ActionAfter.LamNhieuLan };

    /// <summary>Glows for a moment and lights the next one ("NextObj"): a chain of them shows a way, also in the dark.</summary>
    private static Entity Wisp()
    {
        var glow = new SpriteRenderer { Sprite = ThingKit.Sprite("glow", "effects"), Size = new Vector2(2), Colour = StageColours.Gold, Order = WorldOrder.Pets };
        return new Entity("wisp")
            .With(new HideObj { TimeToHide = 0.5f, ShowDelayTime = 0.1f }, new Glimmer { reach = 4 }, PropKit.Heard("gem", 0.4f))
            .With(ThingKit.Stream(ParticleLooks.Sparkles, 14)).Holding(new Entity("glow").With(glow));
    }

    /// <summary>A hut that one sees into while the hero is inside.</summary>
    private static Entity Hut() => ThingKit.Zone("hut", 5.6f, 2.9f, new Animator(Cover), new Faded())
        .Holding(
            PropKit.Picture("hut-back", order: WorldOrder.Behind - 1),
            PropKit.Picture("hut", order: WorldOrder.Front + 5).Named("front"),
            PropKit.Picture("hut-roof", order: WorldOrder.Front + 6));
}
