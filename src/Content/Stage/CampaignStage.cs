namespace Duskfable.Content;

/// <summary>A stage of the campaign: its number, its look, where the hero comes in, and its maps from left to right.</summary>
public sealed record CampaignStage(int Number, StageTheme Theme, Vector2 Start, params string[] Segments)
{
    /// <summary>What each level of the stage takes, in fallen enemies; the last one gives the third scroll.</summary>
    public float[] Levels { get; init; } = [2, 3, 3];

    /// <summary>In so many jars a bomb lies at the most. It's never more than a third of them: health and money need room.</summary>
    public int MostBombs { get; init; } = 8;

    /// <summary>So much money lies in its jars.</summary>
    public int Gold { get; init; } = 800;

    /// <summary>How dark it is where no lantern stands, from 0 to 1. Whoever moves stays lit.</summary>
    public float Darkness { get; init; }

    /// <summary>What its enemies do not feel, and what hurts them more: a sign tells it before play begins.</summary>
    public KhangBuff Resisted { get; init; }
    public TangSatThuongBuff Feared { get; init; } = TangSatThuongBuff.None;

    /// <summary>Where it is hard to see, enemies dodge so many percent of his throws. The same sign tells it.</summary>
    public int Evasion { get; init; }

    /// <summary>An ability before play begins. In the first stage the first one comes with the first level.</summary>
    public bool OpensWithAbility { get; init; } = true;

    /// <summary>So many of its enemies wear a crown, and their blow is deadly; whom a map crowns counts among them.</summary>
    public int Crowned { get; init; }

    /// <summary>A spark of the small lantern hurts so many times less than the hero's throw.</summary>
    private const int LanternShare = 8;

    /// <summary>The track that plays on the way. Neighbours never share one. Where it freezes, one hears the storm instead.</summary>
    public string Music { get; init; } = Number switch
    {
        1 or 3 or 10 or 60 => "stage-bamboo",
        5 or 7 or 15 or 58 => "stage-camp",
        6 or 12 or 29 or 56 => "stage-below",
        8 or 13 or 35 or 40 => "stage-market",
        14 or 20 or 38 or 48 or 51 => "stage-chase",
        16 or 18 or 22 or 26 => "stage-snow",
        17 or 23 or 28 => "stage-blizzard",
        19 or 21 or 24 or 27 => "stage-inn",
        25 or 30 or 54 or 57 => "stage-deep",
        31 or 33 or 44 => "stage-dawn",
        32 or 41 or 43 => "stage-capital",
        34 or 37 or 39 => "stage-festival",
        36 or 42 or 45 => "stage-storm",
        46 or 49 or 52 or 55 => "stage-caves",
        47 or 50 or 53 => "stage-kiln",
        59 => "story",
        _ => "stage-terraces",
    };

    /// <summary>What whoever stays long hears in its place: the nearest track of the chapter that is not the neighbours' either.</summary>
    private string Encore => All.Where(stage => stage.Chapter == Chapter && stage.Warmth == 0)
        .OrderBy(stage => Math.Abs(stage.Number - Number)).Select(stage => stage.Music)
        .First(track => !Array.Exists(All, stage => stage.Music == track && Math.Abs(stage.Number - Number) < 2));

    private int Chapter => (Number - 1) / CampaignManager.LEVEL_PER_CHAP;

    /// <summary>Its boss has no ground of her own: she goes from room to room.</summary>
    public bool HasQueen { get; init; }

    /// <summary>Seconds until the cold takes who finds no fire; 0 where nobody freezes.</summary>
    public float Warmth { get; init; }

    /// <summary>The small lantern comes along, and shoots sparks at whoever is near.</summary>
    public bool HasLantern { get; init; }

    /// <summary>Who dashes again before he has got his breath back is where he began.</summary>
    public bool DashesBack { get; init; }

    /// <summary>Whoever throws in the air hangs there for a moment.</summary>
    public bool HoldsThrower { get; init; }

    /// <summary>It begins somewhere in the middle, at once and without abilities.</summary>
    public bool IsTrial { get; init; }

    /// <summary>The part that a picture shows, without a hero and his screens.</summary>
    public Bounds? Shown { get; init; }

    public static readonly CampaignStage[] All =
    [
        new(1, Themes.Bamboo, new Vector2(4, 6.2f), "b1-1-village", "b1-2-gorge", "b1-3-cliff", "b1-4-ambush", "b1-5-gate")
            { Levels = [4, 5, 6], MostBombs = 3, OpensWithAbility = false },
        new(2, Themes.BambooEvening, new Vector2(4, 6.2f), "b2-1-river", "b2-2-yard", "b2-3-hook", "b2-4-mill", "b2-5-arena")
            { Levels = [3, 5, 6], Crowned = 1 },
        new(3, Themes.HeronSteps, new Vector2(4, 6.2f), "b3-1-fields", "b3-2-thorns", "b3-3-shaft", "b3-4-falls", "b3-5-duel")
            { Levels = [4, 5, 6] },
        new(4, Themes.HerbCliff, new Vector2(4, 6.2f), "b4-1-foot", "b4-2-garden", "b4-3-cliff", "b4-4-descent")
            { Levels = [3, 4, 5] },
        new(5, Themes.LanternHill, new Vector2(4, 6.2f), "b5-1-march", "b5-2-fence", "b5-3-ring")
            { Levels = [1, 2, 2], Crowned = 1 },
        new(6, Themes.DryWell, new Vector2(4, 33.2f), "b6-1-well", "b6-2-seals", "b6-3-water", "b6-4-traveller")
            { Levels = [3, 4, 5] },
        new(7, Themes.LoudCamp, new Vector2(4, 7.2f), "b7-1-barrier", "b7-2-fire", "b7-3-second", "b7-4-bridge", "b7-5-tent")
            { Levels = [2, 3, 3], Crowned = 1 },
        new(8, Themes.Capital, new Vector2(4, 7.2f), "b8-1-street", "b8-2-curtain", "b8-3-butcher", "b8-4-brawl")
            { Levels = [4, 4, 5] },
        new(9, Themes.CakeMoon, new Vector2(4, 6.2f), "b9-1-field", "b9-2-cakes", "b9-3-hare")
            { Levels = [1, 2, 2] },
        new(10, Themes.BambooMist, new Vector2(4, 7.2f), "b10-1-mai", "b10-2-pond", "b10-3-valley", "b10-4-camp", "b10-5-ledge")
            { Levels = [1, 2, 2], Crowned = 1 },
        new(11, Themes.Mill, new Vector2(4, 7.2f), "b11-1-shelves", "b11-2-vats", "b11-3-race", "b11-4-beat", "b11-5-loft")
            { Levels = [4, 5, 6], Crowned = 1 },
        new(12, Themes.PulpNest, new Vector2(4, 9.2f), "b12-1-walls", "b12-2-nest", "b12-3-queen")
            { Levels = [1, 2, 2], HasQueen = true },
        new(13, Themes.PuppetPond, new Vector2(4, 6.2f), "b13-1-bench", "b13-2-thorns", "b13-3-behind", "b13-4-applause")
            { Levels = [2, 3, 3], Crowned = 1 },
        new(14, Themes.WovenBridge, new Vector2(4, 6.2f), "b14-1-looms", "b14-2-lever", "b14-3-under", "b14-4-roads", "b14-5-bridge", "b14-6-last")
            { Levels = [5, 6, 7], Crowned = 1 },
        new(15, Themes.GateRidge, new Vector2(4, 6.2f), "b15-1-road", "b15-2-stair", "b15-3-leaf")
            { Levels = [3, 3, 4], Crowned = 1 },
        new(16, Themes.FirstFires, new Vector2(4, 6.2f), "b16-1-fires", "b16-2-icefall", "b16-3-dell", "b16-4-niche", "b16-5-pass")
            { Levels = [4, 6, 7], Crowned = 1, Warmth = 45, Resisted = KhangBuff.Bang, Feared = TangSatThuongBuff.Lua },
        new(17, Themes.LateWatch, new Vector2(4, 9.2f), "b17-1-gate", "b17-2-lids", "b17-3-stairs", "b17-4-row")
            { Levels = [4, 6, 7], Warmth = 45, Resisted = KhangBuff.Bang, Feared = TangSatThuongBuff.Lua },
        new(18, Themes.NewYear, new Vector2(4, 6.2f), "b18-1-street", "b18-2-braziers", "b18-3-lion")
            { Levels = [2, 2, 2], Resisted = KhangBuff.Bang, Feared = TangSatThuongBuff.Lua },
        new(19, Themes.HotSpring, new Vector2(4, 7.2f), "b19-1-desk", "b19-2-rooms", "b19-3-tubs", "b19-4-bath")
            { Levels = [3, 4, 5], Resisted = KhangBuff.Bang, Feared = TangSatThuongBuff.Lua },
        new(20, Themes.PostRoad, new Vector2(4, 71.2f), "b20-1-edge", "b20-2-steps", "b20-3-ball", "b20-4-uphill", "b20-5-top")
            { Levels = [2, 3, 3], Warmth = 45, Resisted = KhangBuff.Bang, Feared = TangSatThuongBuff.Lua },
        new(21, Themes.HerbStall, new Vector2(4, 21.2f), "b21-1-yard", "b21-2-shop", "b21-3-cellar")
            { Levels = [2, 3, 3], Resisted = KhangBuff.Bang, Feared = TangSatThuongBuff.Lua },
        new(22, Themes.FrozenLake, new Vector2(4, 19.2f), "b22-1-landing", "b22-2-roads", "b22-3-ferry", "b22-4-banks")
            { Levels = [4, 5, 5], Crowned = 1, Warmth = 35, Resisted = KhangBuff.Bang, Feared = TangSatThuongBuff.Lua },
        new(23, Themes.NineHundredSteps, new Vector2(4, 6.2f), "b23-1-foot", "b23-2-logs", "b23-3-queue", "b23-4-shrine")
            { Levels = [4, 6, 7], Crowned = 1, Resisted = KhangBuff.Bang, Feared = TangSatThuongBuff.Lua },
        new(24, Themes.ClosedShrine, new Vector2(4, 13.2f), "b24-1-bell", "b24-2-tea", "b24-3-belfry")
            { Levels = [2, 2, 2], Resisted = KhangBuff.Bang, Feared = TangSatThuongBuff.Lua },
        new(25, Themes.HushedHall, new Vector2(4, 9.2f), "b25-1-hush", "b25-2-stair", "b25-3-library", "b25-4-gong")
            { Levels = [4, 5, 6], Crowned = 1, Darkness = 0.55f, HasLantern = true, Evasion = 5, Resisted = KhangBuff.Bang, Feared = TangSatThuongBuff.Lua },
        new(26, Themes.SleepingHill, new Vector2(4, 7.2f), "b26-1-path", "b26-2-house", "b26-3-valley")
            { Levels = [2, 2, 3], Resisted = KhangBuff.Bang, Feared = TangSatThuongBuff.Lua },
        new(27, Themes.OldBattlefield, new Vector2(4, 9.2f), "b27-1-camp", "b27-2-lancers", "b27-3-crater", "b27-4-tent")
            { Levels = [4, 5, 6], Crowned = 1, Warmth = 30, Gold = 3600, Resisted = KhangBuff.Bang, Feared = TangSatThuongBuff.Lua },
        new(28, Themes.LateFuneral, new Vector2(4, 7.2f), "b28-1-chairs", "b28-2-speech", "b28-3-hill")
            { Levels = [2, 3, 3], Evasion = 5, Resisted = KhangBuff.Bang, Feared = TangSatThuongBuff.Lua },
        new(29, Themes.EmptyRows, new Vector2(4, 9.2f), "b29-1-foyer", "b29-2-rows", "b29-3-applause")
            { Levels = [2, 3, 3], Resisted = KhangBuff.Bang, Feared = TangSatThuongBuff.Lua },
        new(30, Themes.WayOut, new Vector2(4, 7.2f), "b30-1-corridor", "b30-2-cloakroom", "b30-3-stalls")
            { Levels = [2, 3, 4], Resisted = KhangBuff.Bang, Feared = TangSatThuongBuff.Lua },
        new(31, Themes.AboveClouds, new Vector2(29, 17.2f), "b31-1-edge", "b31-2-nothing", "b31-3-guard", "b31-4-thorns", "b31-5-race")
            { Levels = [3, 4, 5], Resisted = KhangBuff.Set, Feared = TangSatThuongBuff.Doc },
        new(32, Themes.PostKites, new Vector2(4, 17.2f), "b32-1-line", "b32-2-parcel", "b32-3-masts", "b32-4-office", "b32-5-flight")
            { Levels = [4, 5, 6], HoldsThrower = true, Resisted = KhangBuff.Set, Feared = TangSatThuongBuff.Doc },
        new(33, Themes.ParasolDance, new Vector2(4, 9.2f), "b33-1-gallery", "b33-2-card", "b33-3-floor")
            { Levels = [1, 2, 2], Resisted = KhangBuff.Set, Feared = TangSatThuongBuff.Doc },
        new(34, Themes.LightRain, new Vector2(4, 17.2f), "b34-1-field", "b34-2-boards", "b34-3-slits", "b34-4-rows", "b34-5-cliff")
            { Levels = [4, 5, 6], Resisted = KhangBuff.Set, Feared = TangSatThuongBuff.Doc },
        new(35, Themes.WeatherOffice, new Vector2(102.4f, 7.2f), "b35-1-ring", "b35-2-above")
            { Levels = [2, 3, 4], Resisted = KhangBuff.Set, Feared = TangSatThuongBuff.Doc },
        new(36, Themes.OfficeHours, new Vector2(4, 9.2f), "b36-1-waiting", "b36-2-missing", "b36-3-terrace")
            { Levels = [1, 2, 2], Resisted = KhangBuff.Set, Feared = TangSatThuongBuff.Doc },
        // A quiet track, under which one hears the drum.
        new(37, Themes.DrumStair, new Vector2(4, 9.2f), "b37-1-table", "b37-2-first", "b37-3-second", "b37-4-quiet", "b37-5-top")
            { Levels = [4, 5, 7], Crowned = 1, Music = "stage-dawn", Resisted = KhangBuff.Set, Feared = TangSatThuongBuff.Doc },
        new(38, Themes.LetFields, new Vector2(4, 25.2f), "b38-1-ba", "b38-2-ten", "b38-3-uphill", "b38-4-rock", "b38-5-kite")
            { Levels = [4, 5, 5], Crowned = 1, Resisted = KhangBuff.Set, Feared = TangSatThuongBuff.Doc },
        new(39, Themes.FestivalDrum, new Vector2(4, 9.2f), "b39-1-street", "b39-2-roofs", "b39-3-square")
            { Levels = [3, 4, 4], Resisted = KhangBuff.Set, Feared = TangSatThuongBuff.Doc },
        new(40, Themes.TailorsAttic, new Vector2(4, 9.2f), "b40-1-hanging", "b40-2-floors", "b40-3-drawn", "b40-4-boxes", "b40-5-cutting")
            { Levels = [4, 6, 6], Crowned = 1, Resisted = KhangBuff.Set, Feared = TangSatThuongBuff.Doc },
        new(41, Themes.CutToSize, new Vector2(4, 9.2f), "b41-1-sheets", "b41-2-workroom", "b41-3-table")
            { Levels = [3, 4, 4], DashesBack = true, Resisted = KhangBuff.Set, Feared = TangSatThuongBuff.Doc },
        new(42, Themes.ThunderPractice, new Vector2(4, 9.2f), "b42-1-table", "b42-2-gates", "b42-3-axes", "b42-4-parasol", "b42-5-rehearsal")
            { Levels = [4, 5, 6], Crowned = 1, Resisted = KhangBuff.Random, Feared = TangSatThuongBuff.Random },
        new(43, Themes.ClearSky, new Vector2(4, 13.2f), "b43-1-halves", "b43-2-ledge", "b43-3-summit")
            { Levels = [2, 2, 2], Resisted = KhangBuff.Set, Feared = TangSatThuongBuff.Doc },
        new(44, Themes.CockcrowRidge, new Vector2(4, 17.2f), "b44-1-rock", "b44-2-bows", "b44-3-meadow", "b44-4-flight")
            { Levels = [3, 4, 5], Resisted = KhangBuff.Set, Feared = TangSatThuongBuff.Doc },
        new(45, Themes.HighestRoof, new Vector2(4, 13.2f), "b45-1-eaves", "b45-2-weather", "b45-3-gutter", "b45-4-ridge")
            { Levels = [3, 3, 3], Resisted = KhangBuff.Set, Feared = TangSatThuongBuff.Doc },
        new(46, Themes.AshRoad, new Vector2(4, 35.2f), "b46-1-road", "b46-2-jars", "b46-3-cliff", "b46-4-cough", "b46-5-boards")
            { Levels = [3, 4, 5], Crowned = 1, Evasion = 6, Resisted = KhangBuff.Lua, Feared = TangSatThuongBuff.Bang },
        new(47, Themes.KilnHill, new Vector2(4, 28.2f), "b47-1-yard", "b47-2-shaft", "b47-3-hollows", "b47-4-kiln")
            { Levels = [3, 4, 4], Resisted = KhangBuff.Lua, Feared = TangSatThuongBuff.Bang },
        new(48, Themes.BackOfTheSet, new Vector2(4, 6.2f), "b48-1-village", "b48-2-gorge", "b48-3-river", "b48-4-yard", "b48-5-moon")
            { Levels = [2, 2, 3], Crowned = 1, DashesBack = true, Resisted = KhangBuff.Lua, Feared = TangSatThuongBuff.Bang },
        new(49, Themes.Kiln, new Vector2(4, 9.2f), "b49-1-order", "b49-2-lights", "b49-3-stage")
            { Levels = [2, 2, 3], Resisted = KhangBuff.Lua, Feared = TangSatThuongBuff.Bang },
        new(50, Themes.MaskStore, new Vector2(4, 9.2f), "b50-1-posts", "b50-2-galleries", "b50-3-hall", "b50-4-workshop")
            { Levels = [3, 4, 5], Crowned = 2, Resisted = KhangBuff.Lua, Feared = TangSatThuongBuff.Bang },
        new(51, Themes.DogsRoad, new Vector2(4, 9.2f), "b51-1-bowls", "b51-2-post", "b51-3-traps", "b51-4-road", "b51-5-tunnel")
            { Levels = [4, 5, 5], Crowned = 1, DashesBack = true, Resisted = KhangBuff.Lua, Feared = TangSatThuongBuff.Bang },
        new(52, Themes.KennelCourt, new Vector2(4, 9.2f), "b52-1-chase", "b52-2-yard", "b52-3-court")
            { Levels = [2, 2, 2], Resisted = KhangBuff.Lua, Feared = TangSatThuongBuff.Bang },
        new(53, Themes.CourtBelow, new Vector2(4, 9.2f), "b53-1-bench", "b53-2-wires", "b53-3-dock", "b53-4-charges")
            { Levels = [4, 4, 4], Resisted = KhangBuff.Lua, Feared = TangSatThuongBuff.Bang },
        new(54, Themes.InkLake, new Vector2(4, 9.2f), "b54-1-pool", "b54-2-nest", "b54-3-shade", "b54-4-blot")
            { Levels = [3, 3, 4], Crowned = 1, Evasion = 7, Resisted = KhangBuff.Lua, Feared = TangSatThuongBuff.Bang },
        new(55, Themes.Verdict, new Vector2(4, 9.2f), "b55-1-door", "b55-2-court")
            { Levels = [2, 2, 2], Resisted = KhangBuff.Lua, Feared = TangSatThuongBuff.Bang },
        new(56, Themes.UnderTheStage, new Vector2(4, 9.2f), "b56-1-box", "b56-2-dark", "b56-3-search", "b56-4-stairs")
            { Levels = [3, 4, 5], Crowned = 1, HasLantern = true, Evasion = 8, Resisted = KhangBuff.Lua, Feared = TangSatThuongBuff.Bang },
        new(57, Themes.RopeLoft, new Vector2(4, 15.2f), "b57-1-gallery", "b57-2-nothing", "b57-3-beams", "b57-4-stair")
            { Levels = [3, 4, 3], Crowned = 2, Resisted = KhangBuff.Lua, Feared = TangSatThuongBuff.Bang },
        new(58, Themes.SecondGate, new Vector2(4, 9.2f), "b58-1-house", "b58-2-ladder", "b58-3-leaf")
            { Levels = [2, 2, 2], Crowned = 1, Resisted = KhangBuff.Lua, Feared = TangSatThuongBuff.Bang },
        new(59, Themes.OneLight, new Vector2(4, 9.2f), "b59-1-hills", "b59-2-sparks", "b59-3-soldiers", "b59-4-giant", "b59-5-home")
            { Levels = [1, 1, 1], HasLantern = true, Resisted = KhangBuff.Lua, Feared = TangSatThuongBuff.Bang },
        new(60, Themes.PaintedEvening, new Vector2(4, 6.2f), "b60-1-street", "b60-2-house", "b60-3-lord")
            { Levels = [2, 2, 2], Resisted = KhangBuff.Lua, Feared = TangSatThuongBuff.Bang },
    ];

    public static void Register()
    {
        Roadside.Register();
        GorgeThings.Register();
        Prefabs.Register("arena", FightGround.Build);
        foreach (var stage in All)
            SceneLoader.Register($"b{stage.Number}", stage.Build);
    }

    /// <summary>
    /// Lets the stage of a segment begin in that, where the hero's feet stand on its map, and without abilities: to try a place. Gives back the
    /// name of its scene; null when no stage has such a segment.
    /// </summary>
    public static string? BeginAt(string segment, Vector2 feet)
    {
        if (Array.Find(All, stage => stage.Segments.Contains(segment)) is not { } stage)
            return null;
        var start = feet + new Vector2(Engine.Maps.Stage.LeftOf(segment, stage.Segments), HeroPrefab.Middle);
        var name = $"b{stage.Number}";
        SceneLoader.Register(name, (stage with { Start = start, IsTrial = true }).Build);
        return name;
    }

    /// <summary>
    /// Lets the stage of a segment show nothing but that, for a picture. Gives back the name of its scene and the segment's size; null when no
    /// stage has such a segment.
    /// </summary>
    public static (string Scene, Vector2 Size)? Show(string segment)
    {
        if (Array.Find(All, stage => stage.Segments.Contains(segment)) is not { } stage)
            return null;
        var (name, size) = ($"b{stage.Number}", Engine.Maps.Stage.SizeOf(segment));
        var corner = new Vector2(Engine.Maps.Stage.LeftOf(segment, stage.Segments), 0);
        SceneLoader.Register(name, (stage with { IsTrial = true, Shown = new Bounds(corner, corner + size) }).Build);
        return (name, size);
    }

    /// <summary>A place of a scene as <see cref="BeginAt"/> takes it, "b1-3-cliff:20,7"; without maps by its numbers alone.</summary>
    public static string Locate(string scene, Vector2 place)
    {
        var feet = place - new Vector2(0, HeroPrefab.Middle);
        var segments = Array.Find(All, stage => $"b{stage.Number}" == scene)?.Segments ?? [];
        var segment = "";
        var left = 0f;
        foreach (var name in segments)
            if (Engine.Maps.Stage.LeftOf(name, segments) is var begins && begins <= feet.X)
            {
                segment = $"{name}:";
                left = begins;
            }
        return FormattableString.Invariant($"{segment}{feet.X - left:0.#},{feet.Y:0.#}");
    }

    public void Build()
    {
        FightGround.Drawn.Clear();
        BossGround.Drawn.Clear();
        Skin.Wear(Theme);
        var stage = StageKit.Campaign(Number, Theme, Start, Segments, Set, Music, Encore);
        var buffs = stage.Need<MapBuffManager>();
        buffs.khangBuff = Resisted;
        buffs.tangSatThuongBuff = Feared;

        ArenaKit.Place(Levels, [.. FightGround.Drawn.Select(fight => fight.Area)], Crowned);
        foreach (var ground in BossGround.Drawn)
            ground.Open();
        stage.Hero.StopFallingWhenFiInTheAir = HoldsThrower;
        if (HasLantern)
            Pets.PlaceLantern(stage.Hero, (Start + Vector2.UnitY).Deep(), SteadyHero.At(Number).Attack / LanternShare);
        if (Darkness > 0)
            Scene.Add(new Entity("nightfall").With(new Nightfall { IsEverywhere = true, night = Darkness, dusk = Darkness }));
        Scene.Add(FirstFall.Build());
        Scene.Add(new Entity("scenery ahead").With(new SceneryAhead { Stage = Number + 1 }));
        if (IsTrial)
            Scene.Add(new Entity("trial").With(new WaitsAtStart()));
        if (Shown is { } part)
            Scene.Add(new Entity("whole segment").With(new WholeSegment { Shown = part }));
    }

    private void Set(MainEventsLog stage)
    {
        // Below zero nothing is dealt. An artifact that gives an ability at the start adds its one to this when the stage wakes.
        if (!OpensWithAbility)
            stage.firstTimeAbility = ArtifactManagerStats.Instance is { isThemMotSkillDauGame: true } ? 0 : -1;
        stage.maxBoom = Math.Min(MostBombs, Scene.All<Jar>(withInactive: true).Count(jar => jar.loai == 0) / 3);
        stage.minBoom = (stage.maxBoom - 1) / 3;
        stage.maxGold = Gold;
        stage.dashQuayVe = DashesBack;
        stage.freezzLevel = Warmth > 0;
        stage.freezzTimeTo = Warmth;
        stage.mapEvasion = Evasion;
        stage.isManDanhBoss = BossGround.Drawn.Count > 0 || HasQueen;
        // Nobody is revived at the end of a chapter.
        stage.lvBoss = Number % CampaignSize.StagesInChapter == 0;
        if (!IsTrial)
            return;
        stage.firstTimeAbility = -1;
        stage.scriptableAbility = new AbilityObjects();
    }
}
