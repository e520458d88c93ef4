namespace Duskfable.Content;

/// <summary>The menu, with something to spend: for trying its screens.</summary>
public static class MenuScene
{
    public const string Name = "menu";

    public static void Build()
    {
        SelectScene.Build();
        Scene.Add(new Entity("PocketMoney").With(new PocketMoney()));
    }
}

/// <summary>Fills an empty purse and satchel, and the patrol comes home.</summary>
[Order(StartOrder.MenuScreens + 1)]
internal sealed class PocketMoney : Component
{
    private const int Gold = 80_000;
    private const int Gems = 1_000;
    private const int Pieces = 30;
    private const int Materials = 200;
    private const int Finds = 3;
    private const int Shards = 12;

    protected override void Started()
    {
        if (CharacterStats.Instance is not { playerGold: 0 } profile)
            return;
        profile.IncreaseGold(Gold);
        profile.IncreaseGem(Gems);
        profile.IncreaseEnergy(CharacterStats.MAX_ENERGY);
        var funnel = ReceiveItemManager.Instance;
        foreach (var rarity in Enum.GetValues<ITEM_RARITY>())
            funnel.AddItemReward(ItemUniversalID.ITEM_COMMON + (int)rarity, Pieces / (1 + (int)rarity), false);
        funnel.AddItemReward(ItemUniversalID.MATERIAL, Materials, false);
        funnel.AddSelectionReward(ItemUniversalID.Select_Ring_Epic);
        foreach (var rarity in Enum.GetValues<ArtifactRarity>())
            for (var find = 0; find < Finds; find++)
                ArtifactProgress.AddRandomFragments(rarity, Shards);
        ArtifactProgress.UnlockRandomArtifact(ArtifactRarity.Purple);
        ArtifactProgress.UnlockRandomArtifact(ArtifactRarity.Gold);
        PatrolManager.Instance.timeLastClaim = GameTime.Now.AddDays(-1);
    }
}
