namespace Duskfable.Content;

/// <summary>An area of an arena: from where to where it reaches, the height of its floor, and who comes in each wave.</summary>
/// <param name="Waves">
/// Names of the bestiary, with spaces between them. "soldier+crown" comes as a crowned elite, "poisoner+plain" never does; "archer+watch" has
/// a watcher who crowns him when he sees the hero, "archer+alarm" one who crowns all around him, too. "archer+post" stays on his ground, shoots
/// at whoever he sees beyond that, and never wears a crown.
/// </param>
public sealed record ArenaArea(float Left, float Right, float Floor, params string[] Waves)
{
    /// <summary>What is said before the fight, line by line, once its boss speaks. Nobody is crowned by chance in a boss's area.</summary>
    public string[]? Talk { get; init; }
}

/// <summary>
/// Builds arenas: areas whose waves follow each other, the banners that announce them, and the key that each area leaves.
/// </summary>
public static class ArenaKit
{
    private const float Ceiling = 16;
    private const float InTheAir = 5;
    private const float Hearing = 26;
    /// <summary>A crowned blow is deadly, so one sees it come for twice as long.</summary>
    private const float CrownPace = 0.5f;

    /// <summary>What may stand behind a name, after a "+".</summary>
    internal static readonly string[] Marks = ["crown", "plain", "watch", "alarm", "post"];

    public static void Place(params ReadOnlySpan<ArenaArea> areas) => Place([8, 14, 22], areas);

    /// <param name="levels">What each level of the stage takes, in fallen enemies.</param>
    /// <param name="crowned">So many of its enemies wear a crown, those whom a map crowns among them; without a number it is a tenth.</param>
    public static void Place(float[] levels, ReadOnlySpan<ArenaArea> areas, int? crowned = null)
    {
        var stats = new MapStats { abilityEXP = [.. levels] };
        var crowns = Crowns(Engine.Maps.Stage.Root);
        var map = new Entity("MapStats").With(stats, crowns);
        foreach (var area in areas)
        {
            Scene.Add(Zone(area, $"ahead {map.ChildCount + 1}", new AreaAhead { area = map.ChildCount }));
            map.Holding(Area(area, map.ChildCount + 1));
        }
        stats.SaveMap();
        if (crowned is { } count)
            crowns.crownPercent = 100f * count / Math.Max(1, crowns.CollectPoints().Count);
        Scene.Add(map);
        if (areas.IsEmpty)
            return;

        var fights = Leader();
        foreach (var area in areas)
            if (area.Talk is { } lines)
                Talk(fights, lines).Active = false;
    }

    /// <param name="road">Who waits below it may wear one, too.</param>
    internal static CrownMonsterManager Crowns(Entity? road = null) => new() { crownPace = CrownPace, quaiObject = road?.Transform };

    /// <summary>What a boss and the hero say by turns before they fight; in a stage without waves, too.</summary>
    internal static void LetTalk(string name, string[] lines) => Talk(Scene.First<GameManager>() ?? Leader(), lines, name);

    private static GameManager Leader()
    {
        var fights = new GameManager { keyDoor = Prefabs.Get("key"), effectXuanHienLinh = Prefabs.Get("enemies/spawn") };
        Scene.Add(Banners(fights));
        Scene.Add(new Entity("Arena").With(fights, new LastOfWave()));
        return fights;
    }

    /// <summary>Waits along a road that nothing locks: the place for those who are no good for waves. Each has his own x.</summary>
    public static void Ambush(float floor, params ReadOnlySpan<(float X, string Name)> foes)
    {
        var road = new Entity("QuaiStats") { Transform = { Position = new Vector3(0, floor, 0) } };
        foreach (var (x, name) in foes)
        {
            var point = Point(name, x);
            point.Need<AvatarPooling>().spawnDistance = Hearing;
            road.Holding(point);
        }
        Scene.Add(road);
        Scene.Add(new Entity("MapStats").With(new MapStats { abilityEXP = [8] }, Crowns(road)));
    }

    /// <summary>Only those whose death an arena hears of.</summary>
    public static bool FitsWaves(string name) => Prefabs.Get($"enemies/{name}").Get<EnemyBase>() is { TellsArena: true };

    private static Entity Zone(ArenaArea area, string name, HeroTrigger trigger)
    {
        float width = area.Right - area.Left, middle = area.Left + width / 2;
        return new Entity(name) { Layer = GameLayers.Area, Transform = { Position = new Vector3(middle, area.Floor, 0) } }
            .With(trigger, new BoxCollider { Size = new Vector2(width, Ceiling), Offset = new Vector2(0, Ceiling / 2), Trigger = true });
    }

    private static Entity Area(ArenaArea area, int number)
    {
        var width = area.Right - area.Left;
        var entity = Zone(area, $"Area {number}", new AreaTrigger { isBossArea = area.Talk is not null });
        for (var i = 0; i < area.Waves.Length; i++)
        {
            var wave = new Entity($"Wave {i + 1}");
            var names = area.Waves[i].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (Array.Find(names, name => !FitsWaves(name.Split('+')[0])) is { } loner)
                throw new InvalidOperationException($"No arena hears of the death of \"{loner}\", so the wave \"{area.Waves[i]}\" would never end: place it on the road");
            for (var j = 0; j < names.Length; j++)
                wave.Holding(Point(names[j], Spread(j, names.Length) * width));
            entity.Holding(wave);
        }
        return entity;
    }

    /// <summary>One comes from the right, two from both sides, more in between.</summary>
    private static float Spread(int index, int count) => count == 1 ? 0.25f : 0.7f * index / (count - 1) - 0.35f;

    private static Entity Point(string words, float x)
    {
        var (name, mark) = words.Split('+') is [var plain, var more] ? (plain, more) : (words, "");
        var enemy = Prefabs.Get($"enemies/{name}");
        var height = enemy.Get<EnemyGround>() is null ? InTheAir : enemy.Need<BoxCollider>().Size.Y / 2 + 0.1f;
        return new Entity("spawn") { Transform = { LocalPosition = new Vector3(x, height, 0) } }.With(new AvatarPooling
        {
            prfabPool = enemy, prefabXuatHien = Prefabs.Get("enemies/spawn"), spawnDistance = 80, maxRange = 80,
            roomForHero = EnemyKit.RoomForHero, holdsPlace = mark == "post",
            crownMode = mark switch { "crown" => CrownMode.LuonLuon, "plain" or "post" => CrownMode.KhongBaoGio, _ => CrownMode.CoThe },
            observerType = mark switch { "watch" => ObserverType.Thuong, "alarm" => ObserverType.CaoCap, _ => ObserverType.None },
        });
    }

    private static Entity Talk(GameManager fights, string[] lines, string? speaker = null)
    {
        var panel = fights.cutScenePanel = Prefabs.Build("people/dialogue")!;
        var talk = fights.cutSceneManager = panel.Need<CutSceneManager>();
        talk.dialogs = lines;
        talk.speaker = speaker ?? talk.speaker;
        return Scene.Add(panel);
    }

    private static Entity Banners(GameManager fights)
    {
        (fights.alphaSpeed, fights.delayCheckSpeed) = (0.12f, 0.5f);
        fights.areaObject = Banner(Kit.Heading("Fight!", Palette.Gold));
        fights.waveObject = Banner(Kit.Number("", Palette.Gold, 34));
        var call = fights.areaObject.Need<Group>();
        // It follows the call. Whoever has fallen in an arena goes back to it without the number of its wave.
        return Kit.Screen("Fights", ScreenLayer.Banner, fights.areaObject, Kit.Box("wave").Filling().Holding(fights.waveObject)
            .With(new Group(), new ShownWhile { holds = () => fights.waveObject.Active && FightWatch.IsOn && call.Alpha == 0 }));
    }

    /// <summary>A few words above the fight, on a dark slip of paper that fades in and out.</summary>
    private static Entity Banner(Entity words)
    {
        var banner = Kit.Column(0, words).With(new Image { Sprite = Kit.Sprite("screens/chip") }, new Group()).Hidden();
        banner.Need<Layout>().Padding = (34, 6, 34, 8);
        return banner.At(Spot.Top, 0, 136);
    }
}
