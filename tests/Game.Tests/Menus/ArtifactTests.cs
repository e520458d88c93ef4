namespace Duskfable.Game.Tests.Menus;

/// <summary>Artifacts from the first shard to what they do for the hero.</summary>
public sealed class ArtifactTests : MenuPlay
{
    private static ArtifactManagerStats Stats => ArtifactManagerStats.Instance;

    [Fact]
    public void Its_last_shard_gives_an_artifact_to_the_hero_for_good()
    {
        var health = Hero.GetHPFullStats();
        var bowl = Find("atf001");
        var heard = new List<(string, int, int)>();
        ArtifactProgress.ProgressChanged += (id, before, now) => heard.Add((id, before, now));

        Funnel.AddArtifactFragment(bowl, 15);
        Assert.False(ArtifactProgress.IsUnlocked(bowl));
        Funnel.AddArtifactFragment(bowl, 30);
        Funnel.AddArtifactFragment(bowl, 1);
        Assert.Equal([("atf001", 0, 15), ("atf001", 15, 20)], heard);
        Assert.Equal(20, Assert.Single(Funnel.artifactFragmentQueue).amount); // nothing is shown that hasn't come
        Assert.Equal(0.15f, Stats.artifactHPRate);
        Assert.True(Hero.GetHPFullStats() > health);

        Reopen();
        Assert.Equal(0.15f, Stats.artifactHPRate);
        ArtifactProgress.AddFragments(bowl, -500);
        Assert.Equal((0, 0f), (ArtifactProgress.GetFragments(bowl), Stats.artifactHPRate));
    }

    [Fact]
    public void All_artifacts_together_do_everything_but_ring_a_bell()
    {
        foreach (var artifact in Assets.All<ArtifactData>())
            ArtifactProgress.UnlockArtifact(artifact);
        Assert.Equal(Enum.GetValues<ArtifactBuffType>().Except([ArtifactBuffType.ChuongArtifact, ArtifactBuffType.None]).Order(),
            Assets.All<ArtifactData>().Select(artifact => artifact.artifactInfo!.itemBuff.buffType).Order());
        Assert.True(Stats is { isThemMang: true, isCloneWukong: true, isTangHPDanhBoss: true, isBellArtifact: false, artifactAttackCurrent: 50 });
    }

    [Fact]
    public void Nothing_is_told_before_one_is_chosen_and_closing_forgets_it()
    {
        var shelf = ArtifactManager.Instance;
        Press(Keys.D2);
        MenuUIManager.Instance.Open("Artifacts");
        Game.Advance(0.5f);
        Assert.False(shelf.artifactKhoiUI.Active);
        shelf.artifactSlotArray[3].SelectArtifact();
        shelf.artifactSlotArray[4].SelectArtifact();
        Assert.True(shelf.artifactKhoiUI.Active);
        Assert.Equal(shelf.artifactSlotArray[4], Assert.Single(shelf.artifactSlotArray, slot => slot.frameSelect.Active));

        Press(Keys.Escape);
        Assert.False(shelf.artifactKhoiUI.Active || shelf.artifactSlotArray[4].frameSelect.Active);
        Assert.Equal(MenuUIManager.Home, MenuUIManager.Instance.currentTab);

        MenuUIManager.Instance.Open("Artifacts");
        MenuUIManager.Instance.BuyGems();
        Assert.Equal((MenuUIManager.Shop, false), (MenuUIManager.Instance.currentTab, shelf.room.page.Active));
    }

    [Fact]
    public void What_is_found_in_a_stage_works_there_and_in_the_next_one()
    {
        Scene.Load("b3");
        Game.Advance(0.5f);
        ArtifactProgress.UnlockArtifact(Find("atf001"));
        // By its id alone it can hold more.
        ArtifactManagerStats.Instance.UnlockArtifactIngame("atf001");
        Assert.Equal(115, CharacterStatsInGame.Instance.GetMaxHP());
        ArtifactProgress.UnlockArtifact(Find("atf024"));
        Assert.True(AbilityManager.Instance.isCloneWukong);
        Scene.Load("b4");
        Game.Advance(0.5f);
        Assert.Equal(115, NinjaMovementScript.Instance.currentHp);
    }

    [Fact]
    public void An_artifact_that_stands_there_twice_counts_once()
    {
        var shelf = ArtifactManager.Instance;
        ArtifactProgress.UnlockArtifact("atf001", 20);
        shelf.artifactSlotArray = [.. shelf.artifactSlotArray, shelf.FindSlotBySaveId("atf001")!, new ArtifactSlot()];
        shelf.RebuildArtifactStats();
        Assert.Equal(0.15f, Stats.artifactHPRate);
    }

    /// <summary>By the rolls of the three rarities: what the chest gives.</summary>
    [Theory]
    [InlineData(0.9, 0.9, 0.9, 2000, true, 1)]
    [InlineData(0.1, 0.9, 0.9, 2000, false, 0)]
    [InlineData(0.9, 0.01, 0.9, 0, true, 0)]
    [InlineData(0.9, 0.9, 0.01, 0, false, 0)]
    public void A_chest_comforts_whom_it_gives_no_rare_shards(double purple, double gold, double red, int coins, bool material, int keys)
    {
        Rng.Script([purple, .. Hit(purple, 0.2), gold, .. Hit(gold, 0.08), red, .. Hit(red, 0.04)]);
        Funnel.artifactRollManager.RollArtifactFragments();
        Funnel.artifactRollManager.RollArtifactFragments(); // the same press
        Assert.Equal(coins, Funnel.totalGoldReceive);
        Assert.Equal(material, Funnel.randomMaterial.Sum() is >= 10 and <= 18);
        Assert.Equal(keys, Funnel.totalKeyReceive + Funnel.totalKeyRareReceive);

        // The pick and the amount are drawn only for a hit.
        static double[] Hit(double roll, double chance) => roll < chance ? [0, 0] : [];
    }

    [Fact]
    public void Shards_that_nobody_needs_become_gems()
    {
        foreach (var artifact in Assets.All<ArtifactData>().Where(artifact => artifact.artifactInfo!.rarity == ArtifactRarity.Red))
            ArtifactProgress.UnlockArtifact(artifact);
        Funnel.AddItemReward(ItemUniversalID.ARTIFACT_FRAGMENT_UNIQUE, 11, true);
        Assert.Equal((330, 330), (Hero.playerDiamond, Funnel.totalGemReceive));
        Assert.Null(Funnel.AddRandomArtifactFragment(ArtifactRarity.Red, 5, true));
        Assert.Empty(Funnel.artifactFragmentQueue);
    }

    /// <summary>Fifteen golden ones, when some artifacts still need two each.</summary>
    [Theory, InlineData(8, 15, 0), InlineData(2, 4, 220)]
    public void A_reward_of_shards_comes_in_full(int unfinished, int shards, int gems)
    {
        var golden = Assets.All<ArtifactData>().Where(artifact => artifact.artifactInfo!.rarity == ArtifactRarity.Gold).ToArray();
        for (var i = 0; i < golden.Length; i++)
            ArtifactProgress.SetFragments(golden[i], i < unfinished ? 28 : 30);
        var before = golden.Sum(ArtifactProgress.GetFragments);
        Funnel.AddItemReward(ItemUniversalID.ARTIFACT_FRAGMENT_LEGEND, 15, true);
        Assert.Equal((shards, gems), (golden.Sum(ArtifactProgress.GetFragments) - before, Hero.playerDiamond));
        Assert.Equal(shards, Funnel.artifactFragmentQueue.Sum(shown => shown.amount));
    }

    private static ArtifactData Find(string id) => ArtifactProgress.TryGetArtifactData(id, out var artifact) ? artifact : throw new KeyNotFoundException(id);
}
