using Duskfable.Content;

namespace Duskfable.Game.Tests.Menus;

/// <summary>The wishing tree, played through the menu.</summary>
public sealed class TalentTests : IDisposable
{
    private const float WishSeconds = 3;

    private readonly string _save = Directory.CreateTempSubdirectory("talents").FullName;
    private Host _host;
    private TalentManager _tree = null!;

    public TalentTests()
    {
        Registry.RegisterAll();
        _host = Start();
    }

    public void Dispose()
    {
        Assert.Equal(0, Log.ErrorCount);
        _host.Dispose();
        Directory.Delete(_save, recursive: true);
    }

    [Fact]
    public void AWishIsPaidOnceReachesTheHeroAndStays()
    {
        var hero = CharacterStats.Instance;
        hero.playerGold = 1_000;
        Press(Keys.D5);
        Press(Keys.Enter);
        Press(Keys.Enter); // while the frame hops
        _host.Advance(WishSeconds);
        Assert.Equal((1, 900), (_tree.totalUpgradeCount, hero.playerGold));

        hero.playerGold = 10_000_000;
        for (var i = 0; i < 10; i++)
        {
            _host.Click("Wish");
            _host.Advance(WishSeconds);
        }
        Assert.Equal(1, _tree.talentList[(int)Talent.TangPatrolReward].currentLevel);
        Assert.Equal(1, hero.talentPatrolRewardVang);
        var levels = Levels();

        _host.Dispose();
        _host = Start();
        Assert.Equal(levels, Levels());
        Assert.Equal(1, CharacterStats.Instance.talentPatrolRewardVang);
    }

    [Fact]
    public void EveryWishCanComeTrue()
    {
        var spent = 0L;
        for (var wish = 0; wish < 200; wish++)
        {
            // The patrol's last level can be reached from the next visit on.
            if (_tree.talentRandom.Count == 0)
                _tree.InitTalent();
            spent += _tree.GetGoldCostTalent();
            CharacterStats.Instance.playerGold = _tree.GetGoldCostTalent();
            _tree.UpgradeTalentButton();
            _host.Advance(WishSeconds);
            var others = _tree.talentList.Where(data => data.talent != Talent.TangPatrolReward && data.currentLevel < data.maxLevel).ToList();
            Assert.True(others.Count == 0 || others.Max(data => data.currentLevel) - others.Min(data => data.currentLevel) <= 3);
        }
        Assert.Equal(88_419_000, spent);
        Assert.All(_tree.talentList, data => Assert.Equal(data.maxLevel, data.currentLevel));
        Assert.False(_tree.TalentUpgradeButton.Active);
    }

    private Host Start()
    {
        var host = new Host(new HostOptions { Scene = MenuScene.Name, SaveFolder = _save });
        host.Advance(0.1f);
        _tree = Scene.First<TalentManager>()!;
        return host;
    }

    private int[] Levels() => [.. _tree.talentList.Select(data => data.currentLevel)];

    private void Press(Keys key)
    {
        _host.Press(key);
        _host.Step(2);
        _host.Release(key);
        _host.Step(2);
    }
}
