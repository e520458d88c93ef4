namespace Duskfable.Content;

/// <summary>What is this? A bubble over a reward.</summary>
internal static class Describer
{
    /// <summary>By <see cref="BoardItemType"/>.</summary>
    private static readonly (string Title, string Text)[] Things =
    [
        ("Gold", "For wishes, and for whoever sharpens your blade."),
        ("Gems", "They buy nearly everything else."),
        ("Rice", "Nobody fights on an empty stomach."),
        ("Materials", "The smith knows what to do with them."),
        ("Key", "Opens a wooden chest."),
        ("Equipment", "Something to wear. Which, you will see."),
        ("Rare key", "Opens a lacquered chest."),
        ("Steel", "Raises your weapon."), ("Cloth", "Raises your armour."), ("Rope", "Raises your belt."), ("Leather", "Raises your gloves."),
        ("Beads", "Raise your necklace."), ("Nugget", "Raises your ring."), ("Ink", "Raises your talisman."), ("Straw", "Raises your headgear."),
        ("Epic equipment", "One epic piece. The road decides which."),
        ("Rare equipment", "One rare piece. The road decides which."),
        ("Quiet days", "Everything that films give, without the films."),
        ("Purple shards", "Of a prop that is not whole yet."),
        ("Golden shards", "Of a golden prop that is not whole yet."),
        ("Red shards", "Of a red prop that is not whole yet."),
    ];

    public static Entity Build()
    {
        var describer = new ItemDescriberManager
        {
            textItemUI = [.. Things.Select(thing => thing.Title)], descriptionItemUI = [.. Things.Select(thing => thing.Text)],
        };
        return Kit.Screen("Describer", ScreenLayer.Tutorial,
            Kit.Bubble(out describer.boardObject, out describer.boardTextUI, out describer.descriptionBoardTextUI, out _)).With(describer);
    }
}
