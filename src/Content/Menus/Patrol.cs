namespace Duskfable.Content;

/// <summary>The patrol, which brings something while nobody plays: the night walk with its basket, and the sheet to take it all.</summary>
internal static class Patrol
{
    private const int MostPieces = 24;
    private const int BasketColumns = 10;
    private const float WindowWidth = 1168;
    private const float WindowHeight = 350;

    private static readonly AnimatorController Walk = new AnimatorController("night walk").Loop("walk");

    public static Entity Build()
    {
        var patrol = new PatrolManager();
        var room = Kit.Room("Patrol", first: "Claim", [],
            Kit.Panel("patrol", 1240, 806).At(Spot.TopLeft, 48, 128).Holding(
                Window(patrol).At(Spot.Top, 0, 40),
                Kit.Gauge(out patrol.timeBar, WindowWidth, 22).At(Spot.Top, 0, 404),
                Kit.Heading("In the basket").FontSize(40).At(Spot.TopLeft, 44, 440),
                Basket(patrol),
                Kit.Nothing("He's only just left.").At(Spot.TopLeft, 46, 590).Into(out patrol.textNoItemAvailable),
                Kit.Row(16, Kit.Picture("icons/gold", 34), Kit.Number("", size: 26).Into(out patrol.goldPerHourText),
                    Kit.Words("More finds with every chapter.", Palette.Mist, 24)
                        .With(new Group(), new ShownWhile { holds = () => patrol.topCampaignReached < CampaignManager.MAX_CHAPTER }))
                    .At(Spot.TopLeft, 44, 746)),
            Sheet(patrol),
            Kit.Valance("Patrol"));
        patrol.patrolPanel = room.Need<Room>();
        return room.With(patrol).Holding(Hurry(patrol));
    }

    private static Entity Window(PatrolManager patrol)
    {
        var hero = Kit.Box("hero", 300, 300).At(Spot.BottomLeft, 0, 10).With(new PuppetGraphic("hero"), new Animator(Walk)).Holding(
            Kit.Box("light", 460, 460).At(Spot.Middle, 100, -30).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = new Color(Palette.Gold, 0.55f) }),
            Kit.Picture("icons/talents/patrol", 110).At(Spot.Middle, 96, -20));
        // He passes below the words.
        hero.Transform.Scale = new Vector3(0.7f, 0.7f, 1);
        var window = Kit.Box("window", WindowWidth, WindowHeight,
            Kit.Picture("screens/scenes/night-road", WindowWidth, 446).At(Spot.Bottom, 0, -30),
            hero.With(new Stroll { way = WindowWidth }),
            Kit.Column(2,
                Kit.Number("", Palette.Moon, 44).Into(out patrol.patrolTimeText),
                Kit.Words("He'll be home after 24 hours at the latest.", Palette.Mist, 24)).At(Spot.TopLeft, 38, 24));
        window.Find("column")!.Need<Layout>().Align = TextAlign.Left;
        window.Rect().Clips = true;
        return window;
    }

    private static Entity Basket(PatrolManager patrol)
    {
        var cells = new ReceiveItemSlot[1 + CharacterStats.Slots + MostPieces];
        var grid = Kit.Grid(BasketColumns, 104, 13, [.. Enumerable.Range(0, cells.Length).Select(i => Kit.Cell(out cells[i], 104))]);
        patrol.contentScrollPatrolReceive = cells;
        return Kit.Scroll("basket", 1190, 252, grid).At(Spot.Top, 0, 490).Into(out patrol.mainReceivePatrolRewardPanel);
    }

    private static Entity Sheet(PatrolManager patrol)
    {
        var claim = Kit.Button("Claim", "Claim", Accent.Gold, 468, 116, textSize: 48).Into(out patrol.claimPatrolButton);
        claim.Find("contents")!.Into(out patrol.claimPatrolButtonText);
        return Kit.LitSheet("take", 540, 806, Accent.Gold).At(Spot.TopLeft, 1332, 128).Holding(
            Kit.Heading("", Palette.Ink).FontSize(42).Into(out patrol.greeting).At(Spot.Top, 0, 56),
            Kit.Row(20, Kit.Picture("icons/gold", 92), Kit.Number("", Palette.Ink, 72).Into(out patrol.itemRewardAmountText)).At(Spot.Top, 0, 140),
            Kit.Words("", Palette.Dusk, 26).Into(out patrol.findsText).At(Spot.Top, 0, 252),
            claim.At(Spot.Top, 0, 316).OnClick(patrol, nameof(PatrolManager.ClaimButton)),
            Kit.Line(452, lit: true).At(Spot.Top, 0, 480),
            Kit.Heading("In a hurry?", Palette.Ink).FontSize(40).At(Spot.Top, 0, 520),
            Kit.Words("Eight hours of finds, right now.", Palette.Dusk, 26).At(Spot.Top, 0, 580),
            Kit.Button("QuickClaim", "Quick claim", Accent.Quiet, 468, 104, textSize: 40).At(Spot.Top, 0, 642)
                .OnClick(patrol, nameof(PatrolManager.QuickClaimButton)));
    }

    /// <summary>Two ways to pay for eight hours at once.</summary>
    private static Entity Hurry(PatrolManager patrol) => Kit.RoomPopup("Close", out patrol.popUpQuickClaim,
        Kit.LitSheet("quick", 760, 560, Accent.Gold).At(Spot.Middle).Holding(
            Kit.NameText("Quick claim", Palette.Ink).At(Spot.Top, 0, 52),
            Kit.Words("Eight hours of finds. The patrol carries on.", Palette.Dusk, 26).At(Spot.Top, 0, 132),
            Kit.Row(16, Kit.Picture("icons/gold", 72), Kit.Number("", Palette.Ink, 60).Into(out patrol.textCountGoldReward)).At(Spot.Top, 0, 200),
            Kit.UsesButton("HurryByRice", RicePrice(), 3, out patrol.quickClaimStaminaButton, 300, 112).DullWhileTooDear().TakingThought()
                .At(Spot.Top, -166, 334).OnClick(patrol, nameof(PatrolManager.QuickClaimStamina)),
            Kit.ShortPlayButton("HurryByPlay", "", 2, out patrol.quickClaimAdsButton, 300, 112)
                .At(Spot.Top, 166, 334).OnClick(patrol, nameof(PatrolManager.QuickClaimAds)),
            Kit.Words("", Palette.Dusk, 24).Into(out patrol.textCountCurrentClaimStamina).At(Spot.Top, -166, 462),
            Kit.Words("", Palette.Dusk, 24).Into(out patrol.textCountCurrentClaimAds).At(Spot.Top, 166, 462)));

    private static Entity RicePrice()
    {
        var price = Kit.Row(8, Kit.Picture("icons/energy", 46), Kit.Number($"{PatrolManager.STAMINA_QUICK_CLAIM}", size: 32).Into(out Label number));
        return price.With(new PriceTag { number = number, isPayable = () => CharacterStats.Instance.playerEnergy >= PatrolManager.STAMINA_QUICK_CLAIM });
    }
}
