namespace Duskfable.Game.Tests.Meta;

public sealed class AdvertisementTests : IDisposable
{
    private readonly Host _game = new(new HostOptions());
    private readonly AdsController _ads = new();

    public void Dispose() => _game.Dispose();

    private static LocalAdvertisements Network => (LocalAdvertisements)Online.Advertisements;

    private void Begin()
    {
        Scene.Add(new Entity("Advertisements").With(_ads));
        Scene.Add(new Entity("Rewards").With(new ReceiveItemManager { totalGoldReceive = 100 }));
        _game.Advance(0.2f);
    }

    [Fact]
    public void Loading_is_tried_again_after_4_and_16_and_then_every_20_seconds()
    {
        Network.Failure = "no play";
        Begin();
        Network.Failure = null;
        _game.Advance(4.2f); // the network answers only now
        Network.Failure = "no play";
        _ads.LoadRewardedAd();
        _game.Advance(0.2f);

        var failures = Failures();
        foreach (var seconds in (float[])[4, 16, 20, 20])
        {
            _game.Advance(seconds - 0.5f);
            Assert.Equal(failures, Failures());
            _game.Advance(0.5f);
            Assert.Equal(++failures, Failures());
        }

        static int Failures() => Log.Lines.Count(line => line.Text.Contains("Tải quảng cáo thất bại"));
    }

    [Fact]
    public void The_next_one_comes_after_a_pause()
    {
        Begin();
        var rewards = ReceiveItemManager.Instance;
        _ads.ShowRewardedAdWithPlacement(QuangCaoType.Double_Gold_Dungeon);
        _game.Advance(2);
        Assert.Equal(100, rewards.totalGoldReceive); // it is still running
        _game.Advance(2);
        Assert.Equal(200, rewards.totalGoldReceive);

        var shown = Shown();
        _ads.ShowRewardedAdWithPlacement(QuangCaoType.Reroll);
        _game.Advance(5);
        Assert.Equal(shown, Shown());
        _ads.ShowRewardedAdWithPlacement(QuangCaoType.Reroll);
        _game.Advance(4);
        Assert.Equal(shown + 1, Shown());

        static int Shown() => Log.Lines.Count(line => line.Text == "Người dùng đóng quảng cáo.");
    }

    [Fact]
    public void Days_without_advertisements_add_up_and_rewards_come_at_once()
    {
        Begin();
        _ads.InitNoAdsCount();
        Assert.False(AdsController.IsNoAdsActive());
        _ads.IncreaseNoAdsDay(10);
        _ads.IncreaseNoAdsDay(30);
        Assert.Equal(40, _ads.noAdsTotalDay);
        Assert.Equal(2, AdsController.GetRemainingDays(GameTime.Now.AddDays(1.2)));

        _ads.ShowRewardedAdWithPlacement(QuangCaoType.Double_Gold_Dungeon);
        Assert.Equal(200, ReceiveItemManager.Instance.totalGoldReceive);
    }

    [Fact]
    public void Days_without_advertisements_make_the_buttons_ready_though_none_can_be_loaded()
    {
        Network.Failure = "no play";
        Begin();
        var (ready, loading) = (Scene.Add(new Entity("ready")), Scene.Add(new Entity("loading")));
        Scene.Add(new Entity("Marks").With(new AdsObjectHideController { finishLoadAds = [ready], loadAdsText = [loading] }));
        _game.Advance(0.2f);
        Assert.Equal((false, true), (ready.Active, loading.Active));
        _ads.IncreaseNoAdsDay(30);
        Assert.Equal((true, false), (ready.Active, loading.Active));
    }
}
