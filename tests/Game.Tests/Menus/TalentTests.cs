namespace Duskfable.Game.Tests.Menus;

/// <summary>The wishing tree, played through the menu.</summary>
public sealed class TalentTests : MenuPlay
{
    private const float WishSeconds = 3;

    /// <summary>The tree opens after the second stage, and the player has been shown round.</summary>
    public TalentTests()
    {
        CloudSaving.SetInt(CloudSaving.STAGE_PROGRESS, 2);
        Preferences.SetInt(TutorialManager.finishTalentTutorial, 1);
        Reopen();
    }

    private static TalentManager Tree => Scene.First<TalentManager>()!;

    [Fact]
    public void A_wish_is_paid_once_reaches_the_hero_and_stays()
    {
        Hero.playerGold = 1_000;
        Press(Keys.D5);
        for (var i = 0; i < 8; i++)
        {
            // At first he can't have seen what it costs, and later the frame hops.
            Press(Keys.Enter);
            Game.Advance(0.1f);
        }
        Game.Advance(WishSeconds);
        Assert.Equal((1, 900), (Tree.totalUpgradeCount, Hero.playerGold));

        Hero.playerGold = 10_000_000;
        for (var i = 0; i < 10; i++)
            Click("Wish", WishSeconds);
        Assert.Equal(1, Tree.talentList[(int)Talent.TangPatrolReward].currentLevel);
        Assert.Equal(1, Hero.talentPatrolRewardVang);
        var levels = Levels();

        Reopen();
        Assert.Equal(levels, Levels());
        Assert.Equal(1, Hero.talentPatrolRewardVang);
    }

    [Fact]
    public void Every_wish_can_come_true()
    {
        var ring = new Item(ITEM_TYPE.Ring, ITEM_RARITY.Unique, 0);
        InventoryManager.Instance.itemList.Add(ring);
        Hero.EquipSwitchItem(ring);
        var bare = Hero.playerDMG;
        var spent = 0L;
        for (var wish = 0; wish < 200; wish++)
        {
            spent += Tree.GetGoldCostTalent();
            Hero.playerGold = Tree.GetGoldCostTalent();
            Tree.UpgradeTalentButton();
            Game.Advance(WishSeconds);
            var others = Tree.talentList.Where(data => data.talent != Talent.TangPatrolReward && data.currentLevel < data.maxLevel).ToList();
            Assert.True(others.Count == 0 || others.Max(data => data.currentLevel) - others.Min(data => data.currentLevel) <= 3);
        }
        Assert.Equal(88_419_000, spent);
        Assert.All(Tree.talentList, data => Assert.Equal(data.maxLevel, data.currentLevel));
        Assert.False(Tree.TalentUpgradeButton.Active);
        Assert.True(Hero.playerDMG > bare); // what is worn grows, too
    }

    private static int[] Levels() => [.. Tree.talentList.Select(data => data.currentLevel)];
}
