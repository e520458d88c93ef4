namespace Duskfable.Content;

/// <summary>The rewards of the player's levels. The road so far runs over the village; three tracks hang below each other.</summary>
internal static class LevelRewards
{
    private const float Level = 428;
    private const float Everybody = 478;
    private const float Warriors = 638;
    private const float Lords = 798;

    public static Entity Build()
    {
        var levels = new LevelRewardManager
        {
            rewardSlots = new LevelRewardSlot[RewardTrack.Levels],
            ranks =
            [
                (1, "Boy with a scarf"), (5, "Lamp carrier"), (10, "Gatekeeper"), (15, "Wanted by the tax man"),
                (20, "Known in the market"), (25, "Name on a lantern"), (30, "Teller of ends"),
            ],
        };
        var rewards = DataFiles.ReadTracks("level-rewards", "free", "warrior", "superPremium");
        levels.free.rewards = rewards["free"];
        levels.warrior.rewards = rewards["warrior"];
        levels.superPremium.rewards = rewards["superPremium"];
        var room = Kit.Room("Level rewards", first: "reward", [("←  →", "along the road")],
            Kit.Picture("screens/scenes/village"),
            Kit.Box("dusk").Filling().With(new Image { Colour = new Color(Palette.Backdrop, 0.55f) }),
            Kit.Picture("screens/portrait", 150).At(Spot.TopLeft, 48, 140),
            Kit.Row(16, Kit.Overline("Level", Palette.Cream), Kit.Number("", Palette.Moon, 64).Into(out levels.playerLevelText)).At(Spot.TopLeft, 230, 132),
            Kit.Heading("").FontSize(38).Into(out levels.rankText).At(Spot.TopLeft, 230, 212),
            Kit.Row(20, Kit.Gauge(out levels.fillProgressPlayer, 420, 30), Kit.Number("", Palette.Moon).Into(out levels.levelProgressText))
                .At(Spot.TopLeft, 230, 268),
            Kit.Words("", Palette.Cream, 26).Into(out levels.levelHint).At(Spot.TopLeft, 230, 318),
            Kit.Row(24,
                Row("ForWarriors", "For warriors", "$4.99").Into(out levels.warriorButton).OnClick(levels, nameof(LevelRewardManager.OrderWarriors)),
                Row("ForLords", "For lords", "$9.99").Into(out levels.lordButton).OnClick(levels, nameof(LevelRewardManager.OrderLords))).At(Spot.TopRight, 48, 262),
            LevelTrack.Build(levels.rewardSlots, Level, 560, [Everybody, Warriors, Lords], out levels.levelScroll),
            LevelTrack.Name("All", Accent.Quiet, Everybody), LevelTrack.Name("Warriors", Accent.Gold, Warriors),
            LevelTrack.Name("Lords", Accent.Gold, Lords),
            Kit.Valance("The road so far"));
        room.Need<Room>().Opened.Bind(levels, nameof(LevelRewardManager.JumpToCurrentReward));
        return room.With(levels);
    }

    /// <summary>Sells a row of the road.</summary>
    private static Entity Row(string name, string words, string price) => Kit.Button(name, words, Accent.Gold, 450, 92, Kit.ShopPrice(out _, price), textSize: 36);
}
