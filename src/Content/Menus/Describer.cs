namespace Duskfable.Content;

/// <summary>The bubble over a reward that says what it is.</summary>
internal static class Describer
{
    /// <summary>By <see cref="BoardItemType"/>.</summary>
    private static readonly (string Title, string Text)[] Things =
    [
        ("Gold", "For wishes, and for upgrading your gear."),
        ("Gems", "They'll buy you nearly everything else."),
        ("Stamina", "Nobody fights on an empty stomach."),
        ("Material", "The smith knows what to do with it."),
        ("Key", "Opens a wooden chest."),
        ("Gear", "Something to wear. You'll see what."),
        ("Rare key", "Opens a lacquered chest."),
        ("Steel", "Upgrades your weapon."), ("Cloth", "Upgrades your armour."), ("Rope", "Upgrades your belt."), ("Leather", "Upgrades your gloves."),
        ("Beads", "Upgrade your necklace."), ("Nugget", "Upgrades your ring."), ("Ink", "Upgrades your talisman."), ("Straw", "Upgrades your headgear."),
        ("Epic gear", "One epic piece. The road decides which."),
        ("Rare gear", "One rare piece. The road decides which."),
        ("Ad-free days", "All that the ads give you, without the ads."),
        ("Purple shards", "Pieces of an artifact that isn't whole yet."),
        ("Golden shards", "Pieces of a golden artifact that isn't whole yet."),
        ("Red shards", "Pieces of a red artifact that isn't whole yet."),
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
