namespace Duskfable.Content;

/// <summary>The board that shows rewards, and the manager that grants them.</summary>
internal static class Rewards
{
    /// <summary>Of the window through which the rewards are seen: two whole rows.</summary>
    private const float Width = 1400;
    private const float Height = 580;

    /// <summary>Names of the materials by slot.</summary>
    private static readonly string[] Materials = ["steel", "cloth", "rope", "leather", "beads", "nugget", "ink", "straw"];

    /// <summary>Icons in the order of <see cref="ItemUniversalID"/>; random pieces come in a chest.</summary>
    private static readonly string[] Icons =
        ["gem", "gold", "energy", "scroll", "whetstone", "key", "rare-key", "chest", "chest", "chest", "chest", "chest", "chest"];

    /// <summary>Every scene where something is granted needs them.</summary>
    public static Component[] Funnel()
    {
        var frames = Kit.ByRarity("item");
        var fragments = new ArtifactFragmentRollButton { artifactDataArray = Assets.All<ArtifactData>() };
        return [fragments, new ReceiveItemManager
        {
            artifactRollManager = fragments,
            itemSprite = [.. Icons.Select(icon => Kit.Sprite("icons/" + icon))],
            itemColorRarity = frames, frameRarityEmpty = frames[0], frameStamina = frames[1],
            materialSprite = [.. Materials.Select(material => Kit.Sprite("icons/materials/" + material))],
            selectItemSpriteLegendary = Tickets("legendary"), selectItemSpriteEpic = Tickets("epic"), selectItemSpriteRare = Tickets("rare"),
            noAdsReceiveIcon = Kit.Sprite("glyphs/short-play"),
            artifactRaritySprite = [Shard("epic"), Shard("legendary"), Shard("unique")],
        }];

        static Sprite Shard(string rarity) => Kit.Sprite("icons/artifacts/shard-" + rarity);
    }

    /// <summary>The tickets of a rarity, by slot.</summary>
    public static Sprite[] Tickets(string rarity) =>
        [.. Enumerable.Range(0, CharacterStats.Slots).Select(slot => Kit.Sprite($"icons/tickets/{rarity}-{((ITEM_TYPE)slot).ToString().ToLowerInvariant()}"))];

    public static Entity Build()
    {
        var popup = new ReceivePopup { template = Cell() };
        var cells = Kit.Box("cells", Width, Height).At(Spot.Top);
        var viewport = Kit.Box("viewport").Filling().Holding(cells);
        var board = Kit.Box("rewards", 1920, 1080).At(Spot.Middle).Holding(
            Kit.Box("rays", 1500, 1500).At(Spot.Middle).With(new Image { Sprite = Kit.Sprite("screens/rays"), Colour = new Color(Color.White, 0.55f) }, new Turning()),
            Kit.Title("All yours").At(Spot.Top, 0, 80),
            Kit.Box("window", Width, Height, viewport).At(Spot.Top, 0, 214).Scrolling(viewport, cells).Into(out popup.scroll),
            Kit.Button("TakeRewards", "Claim", Accent.Gold, 400, 116, textSize: 52).At(Spot.Bottom, 0, 110));
        var screen = Kit.Popup("Rewards", ScreenLayer.Rewards, board, escape: "TakeRewards", first: "TakeRewards").With(new StandsStill { holdsHero = false }).Hidden();
        popup.panel = board.Need<PaperPanel>();
        board.Find("TakeRewards")!.OnClick(popup, nameof(ReceivePopup.Take));
        return new Entity("ReceivePopup").With(popup).Holding(screen, popup.template.Entity);
    }

    private static RewardCell Cell()
    {
        var cell = new RewardCell { group = new Group() };
        Kit.Box("reward", 150, 200,
            Kit.Picture("screens/cord", 32, 86).At(Spot.Top, 0, -70),
            Kit.Cell(out cell.slot, 150).At(Spot.Top),
            Kit.Number("", size: 24).Into(out cell.title).At(Spot.Bottom)).With(cell.group, cell).Hidden();
        return cell;
    }
}
