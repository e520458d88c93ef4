namespace Duskfable.Content;

/// <summary>Before the last chapter: the gorge behind the stage, where nothing has quite gone out.</summary>
public static class EmberStoryScene
{
    public const string Name = "Cot46";

    private const float RidgeHeight = 6.55f;

    private static readonly Color Glowing = new(0xC8, 0x5A, 0x4A), Evening = new(0xD8, 0xA8, 0xB8);

    public static void Build() => StoryBook.Open("stage-terraces", struck: 1, new LoadLevel { lvToLoad = "b46", levelToSave = 46 },
        new(Ridge().Closer(), "Sixteen lights were home, and from the highest roof you could see where the rest had gone."),
        new(Gorge().Closer(), "Behind the stage there's a gorge. Whatever gets cut from a play is thrown in there.", "stage-caves"),
        new(Embers().Closer(), "It's warm down there all year round, because nothing in it has quite gone out."),
        new(Bottom().Closer(), "At the bottom sat a man with all the light there was, and he still couldn't read the page.", "boss"),
        new(Room().Closer(), "It was late in the afternoon. Grandmother Hien turned over in her sleep.", "story"));

    /// <summary>He has come down from his vane, and both look west.</summary>
    private static Entity Ridge() => Scenery.Country("Ridge", "sky").Holding(
        Scenery.Standing("sky-road/cock-roof-left", 3, 1.2f, 12),
        Scenery.Figure("weathercock", 4.5f, looksLeft: true, size: 0.75f).Raised(RidgeHeight), Scenery.Figure("hero", 1.75f, looksLeft: true).Raised(RidgeHeight));

    private static Entity Gorge() => Scenery.Country("Gorge", "ember").Holding(
        Scenery.Standing("ember-road/lava-fall", -11, 1.2f, 14), Scenery.Standing("ember-road/machine", 7, 1.3f, 13), Scenery.Standing("ember-road/flat", -4, 1.2f, 12),
        Scenery.Standing("ember-road/rocks-1", 10.5f));

    /// <summary>Old puppets.</summary>
    private static Entity Embers()
    {
        var heap = Scenery.Country("Embers", "ember-deep", ground: "ember").Holding(Scenery.Standing("ember-road/lamps", 0, 1.4f, 14));
        string[] puppets = ["jack", "stag", "haystack", "robe", "bones-drum", "dummy"];
        for (var i = 0; i < puppets.Length; i++)
        {
            var puppet = Scenery.Figure(puppets[i], -11 + 4.4f * i, looksLeft: i % 2 == 1, size: 1.5f);
            puppet.Need<Puppet>().Colour = Glowing;
            heap.Holding(puppet);
        }
        return heap;
    }

    /// <summary>The lights have to stand round him, for he can't see enough.</summary>
    private static Entity Bottom()
    {
        var lord = Scenery.Figure("boss", 2.5f, looksLeft: true, size: 1.5f);
        lord.Need<Animator>().DefaultClip = "sit";
        var dark = Scenery.Country("Bottom", "ember-deep", ground: "ember").Holding(
            Scenery.Standing("gorge-road/waiting-bench", 2.8f), lord, Scenery.Piece("effects/page", -1.9f, 7.4f, 3));
        foreach (var x in (ReadOnlySpan<float>)[-12, -10, -8, -6, -4, 7, 9, 11])
            dark.Holding(Scenery.Standing("people/light", x, 1.6f));
        return dark;
    }

    private static Entity Room() => new Entity("Room").Holding(
        Scenery.Sheet("indoors/layer-2", 40, Evening), Scenery.Sheet("indoors/layer-3", 30, Evening), Scenery.Ground(Evening, "indoors"),
        Scenery.Standing("indoors/lantern", -7, 1.2f, 11), Scenery.Standing("people/hien-asleep", 0, 3), Scenery.Standing("roadside/tea", 6, 1.2f, 8));
}
