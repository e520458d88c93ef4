namespace Duskfable.Content;

/// <summary>How it all began, in five pictures, before the first stage.</summary>
public static class FirstStoryScene
{
    public const string Name = "Cot1";

    private static readonly Color Night = new(0x6E, 0x62, 0xA8), DeepNight = new(0x4A, 0x3F, 0x7A), Ember = new(0xFF, 0xD0, 0xBC);

    public static void Build() => StoryBook.Open("story", struck: 1, new LoadLevel { lvToLoad = "b1", levelToSave = 1 },
        new(Village().Closer(), "In the paper village they hang a lantern for every tale, so that none is ever forgotten."),
        new(Thief().Closer(), "One evening the Lantern Lord came down the road. He put out every light and carried the flames away in his bell.", "boss"),
        new(Tales().Closer(), "In the dark the old tales lost their endings, so everybody in them got up and walked off into the bamboo."),
        new(Boy().Closer(), "Only one boy still knew how they all end. He had a scarf, a blade, and a promise to keep.", "menu"),
        new(Road().Closer(), "The road begins behind the gate. Follow the lanterns, and bring the lights home."));

    // ---- the five pictures ----

    private static Entity Village() => new Entity("Village").Holding(
        Scenery.Sheet("sky", 50), Scenery.Sheet("layer-1-mountains", 40), Scenery.Sheet("layer-2-terraces", 30), Scenery.Ground(),
        Scenery.Piece("lantern", -8, Scenery.Floor, 11), Scenery.Piece("gate", -2, Scenery.Floor, 12),
        Scenery.Piece("lantern", 4.5f, Scenery.Floor, 11),
        Scenery.Piece("jar", 7, Scenery.Floor, 8), Scenery.Piece("jar", 8.2f, Scenery.Floor, 8), Scenery.Sheet("layer-5-near", -5));

    private static Entity Thief() => new Entity("Thief").Holding(
        Scenery.Sheet("sky", 50, DeepNight), Scenery.Sheet("layer-1-mountains", 40, DeepNight), Scenery.Ground(Night),
        Scenery.Figure("boss", 2, looksLeft: true, size: 1.5f),
        Scenery.Figure("soldier", 8.5f, looksLeft: true, size: 1.3f), Scenery.Figure("soldier", 11.8f, looksLeft: true, size: 1.3f),
        Scenery.Piece("lantern", -8.5f, Scenery.Floor, 11, DeepNight), Scenery.Sheet("layer-5-near", -5));

    private static Entity Tales() => new Entity("Tales").Holding(
        Scenery.Sheet("sky", 50, Night),
        Scenery.Sheet("layer-3-bamboo-back", 25, DeepNight), Scenery.Sheet("layer-4-bamboo-front", 20, Night),
        Scenery.Ground(Night),
        Scenery.Figure("skeleton", -10.5f, size: 1.7f), Scenery.Figure("hound", -5.5f, size: 1.8f), Scenery.Figure("brute", 0, size: 1.7f),
        Scenery.Figure("spider", 5.5f, looksLeft: true, size: 1.8f), Scenery.Figure("archer", 10, looksLeft: true, size: 1.7f),
        Scenery.Sheet("layer-5-near", -5));

    private static Entity Boy() => new Entity("Boy").Holding(
        Scenery.Sheet("sky", 50, Ember), Scenery.Sheet("layer-2-terraces", 30), Scenery.Sheet("layer-4-bamboo-front", 20), Scenery.Ground(),
        Scenery.Figure("hero", 0, size: 2.2f), Scenery.Sheet("layer-5-near", -5));

    private static Entity Road() => new Entity("Road").Holding(
        Scenery.Sheet("sky", 50), Scenery.Sheet("layer-1-mountains", 40),
        Scenery.Sheet("layer-3-bamboo-back", 25), Scenery.Sheet("layer-4-bamboo-front", 20),
        Scenery.Ground(),
        Scenery.Piece("gate", 7, Scenery.Floor, 12), Scenery.Piece("lantern", -3, Scenery.Floor, 11), Scenery.Piece("lantern", 12, Scenery.Floor, 11),
        Scenery.Figure("hero", -6, size: 1.4f), Scenery.Petals(), Scenery.Sheet("layer-5-near", -5));
}
