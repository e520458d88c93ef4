namespace Duskfable.Game.Tests.Menus;

/// <summary>
/// One player on the whole road. He enters each stage from the home page, with what he wears, takes what lies there, and is led back by its gate.
/// </summary>
public sealed class RoadTests : MenuPlay
{
    private static readonly ArtifactData[] Relics = [.. Enumerable.Range(1, 25).Select(number => Assets.Get<ArtifactData>($"artifacts/atf{number:000}")!)];

    [Fact]
    public void One_save_goes_from_the_first_stage_to_the_last()
    {
        var bare = (Hero.GetPlayerDMGFullStats(), Hero.GetHPFullStats());
        InventoryManager.Instance.itemList.AddRange([new(ITEM_TYPE.Weapon, ITEM_RARITY.Epic, 2), new(ITEM_TYPE.Armor, ITEM_RARITY.Epic, 1)]);
        InventoryUI.Instance.RefreshInventory();
        Press(Keys.D2);
        Press(Keys.Enter); // a piece each
        Press(Keys.Enter);
        Reopen();
        Assert.True(Hero.GetPlayerDMGFullStats() > bare.Item1 && Hero.GetHPFullStats() > bare.Item2);
        DailyRewardManager.Instance.CloseDailyRewardButton(); // which takes tonight's gift
        CloudSaving.SetBool(TutorialManager.AllDone, true);
        var begun = new HashSet<int>();
        foreach (var stage in CampaignStage.All)
        {
            var (attack, health, gold) = (Hero.GetPlayerDMGFullStats(), Hero.GetHPFullStats(), Hero.playerGold);
            Enter($"b{stage.Number}");
            var (road, stats) = (MainEventsLog.Instance, CharacterStatsInGame.Instance);
            // Some relics help more against a boss.
            Assert.InRange(stats.GetPlayerDamageSword(), attack, attack * 1.16f);
            Assert.InRange(stats.GetMaxHP(), health, health * 1.26f);

            Until(() => road.HasControl && Time.Scale == 1, Keys.Enter);
            foreach (var person in Scene.All<QuestNPC>(withInactive: true))
                if (QuestController.Instance.StartQuest(person.QId))
                    begun.Add(person.QId);
            foreach (var relic in Scene.All<Atf>(withInactive: true))
                Stand(relic);
            road.An3Scroll();
            Leave();
            Assert.Equal((3, road.totalCoin), (CloudSaving.Instance.levelProgress[stage.Number - 1], Hero.playerGold - gold));
        }

        var kept = (Hero.playerGold, Hero.GetPlayerDMGFullStats(), Hero.GetHPFullStats());
        Reopen();
        Assert.Equal(kept, (Hero.playerGold, Hero.GetPlayerDMGFullStats(), Hero.GetHPFullStats()));
        Assert.All(CloudSaving.Instance.levelProgress, scrolls => Assert.Equal(3, scrolls));
        Assert.All(Relics, relic => Assert.True(ArtifactProgress.IsUnlocked(relic), relic.SaveId));
        Assert.True(QuestController.TryParseSaveJson(Preferences.GetString(QuestController.SaveKey), out var quests));
        Assert.Subset(quests.quests.Where(quest => quest.State == QuestState.Active).Select(quest => quest.questId).ToHashSet(), begun);
    }

    /// <summary>From the home page, past a story if one stands before it.</summary>
    private void Enter(string stage)
    {
        Hero.playerEnergy = CampaignManager.COST_CAMPAIGN_ENERGY;
        Until(() => Scene.Name == stage, Keys.Enter, steps: 60); // after a sheet the keys rest
        Game.Step(5);
    }

    private void Leave()
    {
        if (Array.Find(Scene.All<CongChao>(withInactive: true), gate => gate.kieu == 0) is { } gate)
        {
            gate.Entity.Active = true; // as if its boss had fallen
            Stand(gate);
        }
        else
            NinjaMovementScript.Instance.CongBossFinish();
        Until(() => MainEventsLog.Instance.FinishCavas.Active);
        Game.Advance(1.5f); // until it can be answered
        Click(nameof(MainEventsLog.BackToMain));
        Assert.Equal("Select", Scene.Name);
    }

    private void Until(Func<bool> holds, Keys key = Keys.None, int steps = 10)
    {
        for (var waits = 0; !holds(); waits++)
        {
            Assert.True(waits < 100, $"Nothing goes on in {Scene.Name}.");
            if (key != Keys.None)
                Press(key);
            Game.Step(steps);
        }
    }

    /// <summary>What lies far from him sleeps, and wakes when he has come.</summary>
    private void Stand(Component thing)
    {
        var hero = NinjaMovementScript.Instance;
        for (var waits = 0; waits < 4; waits++)
        {
            hero.tgbv = Time.Now + 5;
            hero.Transform.Position = thing.Transform.Position + Vector3.Up;
            Game.Step(4);
        }
    }
}
