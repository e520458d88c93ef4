namespace Duskfable.Content;

/// <summary>The artifacts on four shelves, the rarest above; the sheet is about the chosen one.</summary>
internal static class Artifacts
{
    private const float ShelfLeft = 64;
    private const float ShelfWidth = 1240;
    private const float Feet = 10;

    /// <summary>From above: where the shelf is, how many stand on it, and how large.</summary>
    private static readonly (ArtifactRarity Rarity, float Y, int First, int Count, float Size)[] Shelves =
    [
        (ArtifactRarity.Red, 378, 0, 5, 140), (ArtifactRarity.Gold, 560, 0, 8, 112),
        (ArtifactRarity.Purple, 728, 0, 6, 102), (ArtifactRarity.Purple, 880, 6, 6, 102),
    ];

    private static readonly Material Unknown = Shadow(0x4A3670), Begun = Shadow(0x7458A6);

    public static Entity Build()
    {
        var artifacts = new ArtifactManager();
        var slots = new List<ArtifactSlot>();
        var room = Kit.Room("Artifacts", first: "", [("←  →", "along the shelf"), ("Q E", "other page")],
            Kit.Box("artifacts").Filling().Into(out artifacts.artifactPanel)
                .Holding(Kit.Recess("shelves", 1272, 806).At(Spot.TopLeft, 48, 128))
                .Holding([.. Shelves.SelectMany(shelf => Shelf(shelf, slots))])
                .Holding(
                    Kit.Row(20, Kit.Heading("On the shelf"), Kit.Number("", Palette.Mist, 24).Into(out artifacts.countText)).At(Spot.TopLeft, 88, 154),
                    Sheet(artifacts)),
            Kit.Box("pets").Filling().Into(out artifacts.petPanel).Hidden().Holding(
                Kit.Recess("cushions", 1824, 806).At(Spot.TopLeft, 48, 128),
                Kit.NameText("Coming soon!").At(Spot.Top, 0, 530),
                Kit.Picture("screens/shelf", 1792, 26).At(Spot.Top, 0, 600)),
            Kit.Pages(out artifacts.tabs, 220, "Artifacts", "Pets").At(Spot.TopLeft, 836, 146),
            Kit.Cheer(out artifacts.cheer),
            Kit.Valance("Artifacts"));
        artifacts.tabs.pages = [artifacts.artifactPanel, artifacts.petPanel];
        artifacts.artifactSlotArray = [.. slots];
        artifacts.room = room.Need<Room>();
        artifacts.room.Closed.Bind(artifacts, nameof(ArtifactManager.RoomClosed));
        return room.With(artifacts);
    }

    private static IEnumerable<Entity> Shelf((ArtifactRarity Rarity, float Y, int First, int Count, float Size) shelf, List<ArtifactSlot> slots)
    {
        yield return Kit.Picture("screens/shelf", ShelfWidth, 26).At(Spot.TopLeft, ShelfLeft, shelf.Y);
        var artifacts = Assets.All<ArtifactData>().Where(artifact => artifact.artifactInfo!.rarity == shelf.Rarity).Skip(shelf.First).Take(shelf.Count).ToArray();
        var step = (ShelfWidth - 50) / shelf.Count;
        for (var i = 0; i < artifacts.Length; i++)
        {
            var slot = new ArtifactSlot { artifactData = artifacts[i], unknown = Unknown, begun = Begun };
            slots.Add(slot);
            yield return Artifact(slot, shelf.Size).At(Spot.TopLeft, ShelfLeft + 25 + step * (i + 0.5f) - shelf.Size / 2, shelf.Y - shelf.Size - 3);
        }
    }

    /// <summary>It ends above its feet, so that the corners round it keep clear of the number on the shelf.</summary>
    private static Entity Artifact(ArtifactSlot slot, float size) => Kit.Box(slot.artifactData.artifactInfo!.name, size, size - Feet,
        Kit.Box("light", size * 1.7f, size * 1.7f).At(Spot.Middle).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = new Color(Palette.Gold, 0.35f) })
            .Into(out slot.light),
        Kit.Box("picture", size, size).With(new Image { KeepAspect = true }).Into(out slot.artifactIcon).At(Spot.Top),
        Kit.Row(8, Kit.Gauge(out slot.fragmentProgressFill, 52, 13), Kit.Number("", size: 20).Into(out slot.fragmentText)).At(Spot.Bottom, 0, -28 - Feet),
        Kit.Box("chosen").Filling(-8, -6, -8, 6 - Feet).With(new Image { Sprite = Kit.Sprite("screens/select"), Colour = Palette.Gold }).Into(out slot.frameSelect).Hidden())
        .With(new Image { Colour = Color.Transparent, CatchesTouches = true }, new Button(), slot);

    private static Entity Sheet(ArtifactManager artifacts)
    {
        var about = Kit.About(out artifacts.sheet, 440);
        artifacts.artifactMainIconImage = artifacts.sheet.picture;
        artifacts.artifactMainIconImage.KeepAspect = true;
        var chosen = Kit.Box("chosen").Filling().Into(out artifacts.artifactKhoiUI).Hidden().Holding(
            about.At(Spot.Top, 0, 36),
            Kit.Number("", Palette.Gain, 26).Wide(430).Into(out artifacts.artifactEffect).At(Spot.Top, 0, 520),
            Kit.Box("shards", 430, 44,
                Kit.Box("shard", 44, 44).With(new Image()).Into(out artifacts.artifactFragmentImage).At(Spot.Left),
                Kit.Gauge(out artifacts.artifactFragmentProgressFill, 270, 28).Tinted(Palette.OnLit).At(Spot.Left, 60),
                Kit.Number("", Palette.Ink, 26).Into(out artifacts.artifactFragmentText).At(Spot.Right)).At(Spot.Top, 0, 602).Into(out artifacts.artifactFragmentProgressRoot),
            Kit.Picture("screens/seal-taken", 130).Turned(-8).At(Spot.Top, 0, 630).Into(out artifacts.ownedSeal),
            Kit.Button("Whole", "Mend it", Accent.Gold, 428, 104, Kit.ShopPrice(out artifacts.artifactPriceButton), textSize: 40).At(Spot.Top, 0, 664)
                .OnClick(artifacts, nameof(ArtifactManager.BuyArtifact)).Into(out artifacts.artifactBuyButton));
        return Kit.LitSheet("artifact", 500, 800, Accent.Gold).At(Spot.TopLeft, 1372, 128).Holding(
            chosen,
            Kit.Box("invitation").Filling().Into(out artifacts.invitation).Holding(
                Kit.Rose(ITEM_RARITY.Uncommon, "glyphs/info", 190).At(Spot.Top, 0, 200),
                Kit.Words("Pick one from the shelf.", Palette.Dusk).At(Spot.Top, 0, 440)));
    }

    private static Material Shadow(uint colour)
    {
        var shadow = new Material { Name = "UI/Shadow" };
        shadow.Set("_FresnelColor", Palette.Hex(colour));
        return shadow;
    }
}
