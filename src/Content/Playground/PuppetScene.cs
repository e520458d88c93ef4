/*
 * Sets up a fixed camera, a backdrop and two rows of animated figures, one on the ground and one
 * on a balcony, with two fliers between and above. Build does it all in one pass: each Show hands
 * a figure, a place and a list of clips to ClipParade and returns the entity, which Turn can then
 * swing round. The two height constants tie the rows to the surfaces they stand on.
 */
using Duskfable.Content.Title;

namespace Duskfable.Content.Playground;

/// <summary>All figures side by side, each going through its clips, so that a new pose or figure can be judged beside the others.</summary>
public static class PuppetScene
{
    public const string Name = "puppets";

    /// <summary>
    /// The lower row takes its height from the scenery, so it follows the drawn ground; Balcony
    /// serves both the deck and the figures on it.
    /// </summary>
    private const float Ground = Scenery.Floor, Balcony = 9.6f;

    public static void Build()
    {
        Scene.Add(new Entity("Camera") { Transform = { Position = new Vector3(0, 8.5f, -10) } }.With(new Camera()));
        Scene.Add(new Entity("Scenery").Holding(
            Scenery.Sheet("sky", 50), Scenery.Sheet("layer-1-mountains", 40), Scenery.Sheet("layer-2-terraces", 30), Scenery.Ground()));
        PlaceBalcony();

        // The hero appears in six calls, each with its own selection of clips, so that several of
        // his poses can be seen at the same time instead of in one long sequence.
        Show("hero", -13.2f, Ground, "idle", "run", "jump", "rise", "flip", "fall", "land",
            "slash", "rising", "lunge", "backhand", "plunge", "idle", "death");
        Show("soldier", -10f, Ground, ClipParade.Fights);
        Show("archer", -7.2f, Ground, ClipParade.Fights);
        Show("skeleton", -4.2f, Ground, ClipParade.Fights);
        Show("hound", -1f, Ground, "idle", "walk", "run", "attack", "attack2", "hurt", "daze", "death");
        Show("spider", 2.2f, Ground, "idle", "walk", "run", "attack", "attack2", "jump", "fall", "land", "hurt", "death");
        Show("brute", 5.6f, Ground, ClipParade.Fights);
        Turn(Show("boss", 11f, Ground, "idle", "walk", "attack", "idle", "attack2", "hurt", "daze", "death"));
        // The bat hovers at 6, between the ground and the balcony at 9.6, so its height is written
        // out instead of taken from a row.
        Show("bat", 0.6f, 6f, "idle", "glide", "attack", "attack2", "hurt", "rest", "drop", "death");

        Show("hero", -12.6f, Balcony, "walk", "run", "dash", "throw", "throw-air", "block", "hurt", "down");
        Show("hero", -9.4f, Balcony, "push", "kick", "cast", "hook", "ride", "execute");
        Show("hero", -6.2f, Balcony, "sit", "pray", "pray-walk", "hang", "swim", "fly");
        Turn(Show("hero", -3f, Balcony, "daze", "death1", "death2", "death3", "death4", "death5"));
        Show("hero", 0.2f, Balcony, "wallslide", "fall", "land", "idle");
        Show("monkey-king", 3.4f, Balcony, "idle", "walk", "run", "dash", "attack", "attack2", "hurt", "fall", "land");
        Show("bird", 7.4f, 12.4f, "idle", "glide", "dive", "attack", "rest");
    }

    private static Entity Show(string figure, float x, float y, params string[] clips) => ClipParade.Place(figure, x, y, clips);

    /// <summary>
    /// Half a turn about the upright axis makes a figure face the other way. It replaces the angles
    /// set before.
    /// </summary>
    private static void Turn(Entity figure) => figure.Transform.Angles = new Vector3(0, 180, 0);

    private static void PlaceBalcony()
    {
        // The deck is positioned by its middle, -14.6 + 20 / 2 = -4.6, and reaches from -14.6 to
        // 5.4. A figure added to the upper row needs an x within that span; the bird at 7.4 is
        // beyond it, but flies.
        const float left = -14.6f, length = 20;
        var deck = PieceRow.Deck(order: 0);
        deck.Size = new Vector2(length, 0);
        Scene.Add(new Entity("Balcony") { Transform = { Position = new Vector3(left + length / 2, Balcony, 10) } }.With(deck));
    }
}
