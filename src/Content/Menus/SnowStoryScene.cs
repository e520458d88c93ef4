namespace Duskfable.Content;

/// <summary>Before the second chapter: behind the gate it is winter.</summary>
public static class SnowStoryScene
{
    public const string Name = "Cot16";

    private static readonly Color Night = new(0x6E, 0x62, 0xA8);

    public static void Build() => StoryBook.Open("story", struck: 1, new LoadLevel { lvToLoad = "b16", levelToSave = 16 },
        new(Hills().Closer(), "Four lights were home. The others were still out there somewhere."),
        new(Threshold().Closer(), "Behind the gate it was winter. Nobody had mentioned winter.", "stage-snow"),
        new(Waiting().Closer(), "Up here live the people who wait: for a ferry, for a guest, for an order."),
        new(Theatre().Closer(), "At the very top there's a theatre. Every night somebody shows the audience out. Nobody has ever seen them go in."),
        new(Steps().Closer(), "Minh tied his scarf twice."));

    private static Entity Hills()
    {
        var village = new Entity("Hills").Holding(
            Scenery.Sheet("sky", 50, Night), Scenery.Sheet("layer-1-mountains", 40, Night), Scenery.Sheet("layer-2-terraces", 30, Night), Scenery.Ground(Night),
            Scenery.Standing("roadside/house", -6.5f, 1.2f, 13, Night), Scenery.Standing("stage/gate", 8.5f, 1.3f), Scenery.Sheet("layer-5-near", -5, Night));
        foreach (var x in (ReadOnlySpan<float>)[-12, -8.8f, -3.4f, 0])
            village.Holding(Scenery.Lantern(x, 0.8f));
        return village;
    }

    /// <summary>One foot is in it already.</summary>
    private static Entity Threshold() => Scenery.Country("Threshold", "snow").Holding(
        Scenery.Standing("snow-road/cedar-1", 10, 1.1f, 14), Scenery.Standing("snow-road/drift-1", 3.5f), Scenery.Standing("snow-road/fence", 5.5f, depth: 8),
        Scenery.Standing("stage/gate", -7.5f, 1.5f, 8), Scenery.Figure("hero", -2.6f, size: 1.7f));

    private static Entity Waiting() => Scenery.Country("Waiting", "snow-night", ground: "snow").Holding(
        Scenery.Standing("snow-road/hut", 0, 1.3f, 12), Scenery.Standing("people/lanh-oar", -9.5f, 1.8f), Scenery.Standing("people/khoan", 4.4f, 1.6f),
        Scenery.Standing("people/sentry", 10, 1.7f), Scenery.Standing("snow-road/drift-1", 10.4f, depth: 4), Scenery.Standing("snow-road/drift-2", -6, depth: 4));

    private static Entity Theatre()
    {
        const float step = 1.4f;
        var house = new Entity("Theatre").Holding(
            Scenery.Sheet("indoors-grey/layer-2", 40), Scenery.Sheet("indoors-grey/layer-3", 30), Scenery.Ground(theme: "indoors-grey"),
            Scenery.Step(step, new Color(0x6C, 0x5E, 0x74), new Color(0xA8, 0x98, 0xA8)));
        for (var row = 0; row < 2; row++)
            for (var x = -12.5f + row; x <= 4; x += 2.6f)
                house.Holding(Scenery.Piece("errands/office-chair", x, Scenery.Floor + step * row, 6 + row, new Color(0xC8, 0xD6, 0xF2), 1.6f));
        return house.Holding(Scenery.Figure("last-usher", 8.5f, looksLeft: true, size: 1.1f));
    }

    private static Entity Steps() => Scenery.Country("Steps", "snow-night", ground: "snow").Holding(
        Scenery.Standing("snow-road/steps", 3, 1.7f, 12), Scenery.Standing("snow-road/old-pine", -10.5f, 1.1f, 13), Scenery.Figure("hero", -5.5f, size: 0.9f));
}
