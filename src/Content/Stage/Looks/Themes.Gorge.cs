namespace Duskfable.Content;

/// <summary>Places of the Ember Gorge with a view of their own, one for each of its stages: from the afternoon to dusk.</summary>
public static partial class Themes
{
    /// <summary>46: painted moons lie in the ash.</summary>
    public static readonly StageTheme AshRoad = Place("ember-ash", new(0xE2, 0xBC, 0xA4, 88)) with
    {
        Weather = () => Flakes(40, 0.25f), Late = new(0xF2, 0xDC, 0xD6),
    };

    /// <summary>47: the kiln climbs its hill, and cups stand about in towers.</summary>
    public static readonly StageTheme KilnHill = Place("ember-kiln", new(0xDE, 0xC2, 0x98, 88)) with { Late = new(0xF4, 0xDE, 0xCC) };

    /// <summary>48: the first evening, from behind. No sun yet: it stands behind the paper moon.</summary>
    public static readonly StageTheme BackOfTheSet = Gorge("ember-backs", new(0xD8, 0x9C, 0x90, 88));

    /// <summary>50: faces from the floor to the roof, by mood.</summary>
    public static readonly StageTheme MaskStore = Store("indoors-dark", "ember-masks", new(0x8C, 0xB4, 0xA2, 84));

    /// <summary>51: dogs of stone, who look at the road.</summary>
    public static readonly StageTheme DogsRoad = Place("ember-dogs", new(0xCE, 0xBA, 0x8A, 88)) with
    {
        Weather = () => Flakes(18, 0.1f), Late = new(0xF6, 0xDC, 0xC0),
    };

    /// <summary>52: the road to the kennel with three heads, which stands behind its court.</summary>
    public static readonly StageTheme KennelCourt = Gorge("ember-kennel", new(0xD8, 0x94, 0x88, 90)) with
    {
        Behind = [new("sky", 0), new("layer-1", 0.08f), new("ember/layer-3", 0.35f), new("ember/layer-4", 0.55f)],
    };

    /// <summary>53: files up to the roof, and the great seal on its chain.</summary>
    public static readonly StageTheme CourtBelow = Store("indoors-grey", "ember-court", new(0x9C, 0x9C, 0xAE, 90));

    /// <summary>54: brushes stand in the ink like trees.</summary>
    public static readonly StageTheme InkLake = Place("ember-ink", new(0xB4, 0xB0, 0xB4, 84)) with
    {
        Weather = () => Flakes(12, 0.05f), Late = new(0xF0, 0xD8, 0xD0),
    };

    /// <summary>55: the verdict hangs up to dry, and the press waits that countersigns it.</summary>
    public static readonly StageTheme Verdict = Store("indoors-red", "ember-verdict", new(0xC8, 0x90, 0x98, 84));

    /// <summary>56: whoever waits for a sign, in the light that falls through the stage.</summary>
    public static readonly StageTheme UnderTheStage = Store("indoors-grey", "ember-below", new(0x8E, 0x90, 0x74, 84));

    /// <summary>57: moon, clouds, stars and rain, each on its hook.</summary>
    public static readonly StageTheme RopeLoft = Store("indoors-dark", "ember-loft", new(0xA8, 0x88, 0xA4, 84));

    /// <summary>58: a boss's arena before half a gate and a house without walls.</summary>
    public static readonly StageTheme SecondGate = Place("ember-gate", new(0xE0, 0x98, 0x80, 88)) with { Behind = Arena };

    /// <summary>59: a light each, and one window far away.</summary>
    public static readonly StageTheme OneLight = Place("ember-light", new(0x5C, 0x84, 0x9C, 84)) with
    {
        Weather = () => Glow(22), Late = new(0xD4, 0xD6, 0xF0),
    };

    /// <summary>60: the first evening again, on boards, and with the bars of the window through which it was seen.</summary>
    public static readonly StageTheme PaintedEvening = new()
    {
        Art = "stage", Backdrop = "ember-copy", Weather = Petals, Late = new(0xEA, 0xD0, 0xEE),
    };

    private static StageTheme Gorge(string backdrop, Color haze) =>
        new() { Art = "ember", Backdrop = backdrop, Weather = () => Sparks(34, 0.9f), Haze = haze };

    /// <summary>With earth, lamps and grass of its own.</summary>
    private static StageTheme Place(string art, Color haze) => Gorge(art, haze) with { Art = art, Backdrop = null };

    /// <summary>A room without windows: its wall is the farthest sheet.</summary>
    private static StageTheme Store(string art, string backdrop, Color haze) => new()
    {
        Art = art, Backdrop = backdrop, Haze = haze, Weather = () => Dust(StageColours.Halo),
        Behind = [new("layer-1", 0.08f), new("layer-2", 0.2f), new("layer-3", 0.35f)],
    };

    /// <summary>What is left of paper when it has burnt: grey, and in no hurry.</summary>
    private static Drift Flakes(int count, float fall) => new()
    {
        Shapes = ["effects/flake-round", "effects/ember"], Tints = [new(0x8A, 0x70, 0x80, 190), new(0xF4, 0xE0, 0xC8, 170)],
        Count = count, Size = (0.06f, 0.2f), Wind = new(-0.6f, -fall), Sway = 0.8f, Tumble = 40,
    };

    /// <summary>Small lights that go about by themselves.</summary>
    private static Drift Glow(int count) => new()
    {
        Shapes = ["effects/glow", "effects/flake-round"], Tints = [new(0xFF, 0xD8, 0x8A, 190), new(0xFF, 0xC0, 0x6A, 150)],
        Count = count, Size = (0.08f, 0.2f), Wind = new(-0.12f, 0.14f), Sway = 1.1f, Tumble = 0,
    };

    private static Drift Sparks(int count, float rise) => new()
    {
        Shapes = ["effects/ember", "effects/flake-round", "effects/ember"],
        Tints = [StageColours.Gold, new(0xC9, 0x8A, 0x86, 170), new(0xF0, 0x8A, 0x4B)],
        Count = count, Size = (0.07f, 0.22f), Wind = new(-0.5f, rise), Sway = 0.9f, Tumble = 0,
    };
}
