namespace Duskfable.Content;

/// <summary>Before the third chapter: the way out of the theatre goes up.</summary>
public static class SkyStoryScene
{
    public const string Name = "Cot31";

    public static void Build() => StoryBook.Open("stage-snow", struck: 3, new LoadLevel { lvToLoad = "b31", levelToSave = 31 },
        new(Door().Closer(), "Ten lights were home. The Usher had shown Minh the way out, and it went up."),
        new(Morning().Closer(), "Above the clouds it was already morning. Down in the village nobody knew.", "stage-terraces"),
        new(Farmers().Closer(), "Up here the rice grows in the wind, and the weather is made one floor higher."),
        new(Order().Closer(), "Somebody had ordered a storm, but everybody you asked had the order from somebody else."),
        new(Post().Closer(), "The post leaves at dawn. It isn't fastened to anything."));

    private static Entity Door() => Scenery.Country("Door", "snow-night", ground: "snow").Holding(
        Scenery.Standing("snow-road/cedar-2", -10, 1.2f, 14), Scenery.Standing("sky/gate", 4.5f, 1.6f, 8), Scenery.Standing("snow-road/drift-1", 9),
        Scenery.Figure("hero", -3, size: 1.4f));

    /// <summary>Between the terraces there is a hole in the clouds. Far below one sees the roofs, and the lights that are home.</summary>
    private static Entity Morning() => new Entity("Morning").Holding(
        Scenery.Sheet("sky-morning/sky", 50), Scenery.Sheet("sky-morning/layer-1", 40), Scenery.Sheet("sky-morning/layer-2", 30),
        Scenery.Piece("daylight-road/village-below", -0.4f, 6, 14, scale: 1.05f), Scenery.Ground(theme: "sky"),
        Scenery.Standing("sky-road/stilt-field", 9.5f, 1.4f, 12), Scenery.Standing("sky-road/stilt-field", -10, 1.2f, 13), Scenery.Sheet("sky-morning/layer-5-near", -5));

    private static Entity Farmers() => Scenery.Country("Farmers", "sky-morning", ground: "sky").Holding(
        Scenery.Standing("sky-road/hut", 8.5f, 1.2f, 12), Scenery.Standing("sky-road/parasols", -1, 1, 13),
        Scenery.Standing("people/farmer-umbrella", -9.5f, 1.8f), Scenery.Standing("people/farmer-umbrella", -3.5f, 1.6f, 8), Scenery.Standing("people/farmer-hoe", 3, 1.8f));

    /// <summary>Figures in a row, each looking at the next.</summary>
    private static Entity Order() => Scenery.Country("Order", "sky").Holding(
        Scenery.Standing("sky-road/weather-office", 0, 1.2f, 13),
        Scenery.Figure("whirligig", -11, size: 1.2f), Scenery.Figure("toad-uncle", -4.5f), Scenery.Figure("drum-ogre", 3), Scenery.Figure("cloud-splitter", 10, looksLeft: true));

    private static Entity Post() => Scenery.Country("Post", "sky-morning", ground: "sky").Holding(
        Scenery.Standing("sky-road/kite-mast", 9.5f, 1.3f, 12), Scenery.Standing("sky-road/post-line", -7, 1, 13),
        Scenery.Piece("people/phuc-hangs", 3.2f, 5.6f, 7, scale: 2.2f), Scenery.Figure("hero", -3.5f, size: 1.6f));
}
