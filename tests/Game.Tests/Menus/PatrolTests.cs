namespace Duskfable.Game.Tests.Menus;

/// <summary>The patrol earns by the clock, whether the game runs or not.</summary>
public sealed class PatrolTests : MenuPlay
{
    private static PatrolManager Patrol => PatrolManager.Instance;

    [Fact]
    public void It_earns_while_the_game_is_closed_and_draws_nothing_twice()
    {
        Reopen(TimeSpan.FromMinutes(205));
        Assert.Equal((410, 3, 20), (Patrol.CurrentGoldPatrols, Patrol.totalEquipment, Patrol.totalMaterial));
        var found = Finds();
        Reopen();
        Assert.Equal(found, Finds());

        Wait(TimeSpan.FromMinutes(40));
        Assert.Equal((4, 24), (Patrol.totalEquipment, Patrol.totalMaterial));
        Reopen(TimeSpan.FromHours(30));
        Assert.Equal((2880, 24, 144), (Patrol.CurrentGoldPatrols, Patrol.totalEquipment, Patrol.totalMaterial));
        Assert.StartsWith("Patrol Time: 24H 0M 0S", Patrol.patrolTimeText.Text);
        Assert.Equal($"{2880 / 24}/H", Patrol.goldPerHourText.Text);
    }

    [Fact]
    public void Material_in_the_basket_says_what_it_is_for()
    {
        Reopen(TimeSpan.FromHours(1));
        Patrol.materialArray = [1, 1, 1, 1, 1, 1, 1, 1];
        Patrol.UpdatePatrolUI();
        string[] told = ["Steel", "Cloth", "Rope", "Leather", "Beads", "Nugget", "Ink", "Straw"];
        for (var slot = 0; slot < told.Length; slot++)
        {
            Patrol.contentScrollPatrolReceive[1 + slot].OpenItemPreview(); // behind the gold
            Assert.Equal(told[slot], ItemDescriberManager.Instance.boardTextUI.Text);
        }
    }

    [Fact]
    public void Everything_comes_home_once_and_then_he_needs_ten_minutes()
    {
        Reopen(TimeSpan.FromHours(20));
        Assert.True(Dot(NotifyPlace.Patrol));
        var (pieces, material) = (Patrol.equipmentListPatrol.Count, Patrol.materialArray.Sum());
        Assert.True(pieces > 0 && material > 0);
        Click("Patrol");
        Press(Keys.Enter); // the claim has the focus
        Game.Advance(1);
        Assert.Equal((2400, pieces, material), (Hero.playerGold, InventoryManager.Instance.itemList.Count, InventoryManager.Instance.fragmentArray.Sum()));
        Press(Keys.Enter);
        Game.Advance(1);
        Patrol.ClaimButton();
        Assert.Equal(2400, Hero.playerGold);
        Assert.False(Dot(NotifyPlace.Patrol));

        Reopen(TimeSpan.FromMinutes(4));
        Assert.False(Patrol.claimPatrolButton.Usable);
        Assert.InRange(Patrol.claimCoodownTimer, 355, 365);
        Wait(TimeSpan.FromMinutes(6));
        Assert.True(Patrol.claimPatrolButton.Usable && Dot(NotifyPlace.Patrol));
        Assert.Equal((2400, pieces), (Hero.playerGold, InventoryManager.Instance.itemList.Count));
    }

    /// <summary>Numbers as only a damaged save has them: the menu stands, and nothing comes for free.</summary>
    [Fact]
    public void Numbers_that_cannot_be_are_brought_into_their_range()
    {
        foreach (var entry in new[] { "tongDo", "tongMaterial", "current_stage", "current_chapter", "battlePassLevel", "levelRewardLevel" })
            Preferences.SetInt(entry, int.MinValue);
        CloudSaving.SetString("listMaterial", $"[{string.Join(',', Enumerable.Repeat(int.MaxValue, 8))}]");
        CloudSaving.SetString("dailyListMissionData", "[null]");
        Reopen(TimeSpan.FromMinutes(65));
        Assert.Equal((1, 6), (Patrol.totalEquipment, Patrol.totalMaterial));
        Assert.Equal((0, 1), (CloudSaving.GetInt("current_stage"), Patrol.topCampaignReached));
    }

    [Fact]
    public void Who_is_in_a_hurry_pays_with_rice_some_times_a_day()
    {
        Hero.playerEnergy = 14;
        for (var i = 0; i < 3; i++)
            Patrol.QuickClaimStamina();
        Assert.Equal((1, 4, 2 * 960), (Patrol.currentQuickClaimStamina, Hero.playerEnergy, Hero.playerGold));
        Reopen();
        Assert.Equal(1, Patrol.currentQuickClaimStamina);
        Reopen(TimeSpan.FromDays(1));
        Assert.Equal((3, 2), (Patrol.currentQuickClaimStamina, Patrol.currentQuickClaimAds));
    }

    /// <summary>A claim made while the device's clock was ahead must not stop the patrol for that time.</summary>
    [Fact]
    public void A_claim_in_the_future_counts_as_made_now()
    {
        CloudSaving.SetString(CloudSaving.PATROL_TIME_CLAIM, GameTime.ToSaveString(GameTime.Now.AddDays(40)));
        Reopen();
        Wait(TimeSpan.FromSeconds(1));
        Wait(TimeSpan.FromMinutes(30));
        Assert.InRange(Patrol.patrolTimerReward, 1790, 1810);
    }

    private static (string Pieces, string Material) Finds() => (Json.Write(Patrol.equipmentListPatrol), Json.Write(Patrol.materialArray));
}
