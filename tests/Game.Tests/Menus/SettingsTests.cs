namespace Duskfable.Game.Tests.Menus;

/// <summary>What the player sets stays set, and the two small sheets ask and complain when they should.</summary>
public sealed class SettingsTests : ContentTests
{
    private const string Page = "there";

    private Host _host;

    public SettingsTests()
    {
        _host = Start(SelectScene.Name);
    }

    public override void Dispose()
    {
        Assert.Equal(0, Log.ErrorCount);
        _host.Dispose();
        base.Dispose();
    }

    private static SettingManager Settings => Scene.First<SettingManager>()!;
    private static InternetManager Net => InternetManager.Instance;
    private static PaperPanel Question => Scene.First<GDPRController>()!.GDPR_Popup;

    [Fact]
    public void Switches_and_volume_stay_as_they_were_set()
    {
        Assert.Equal((true, true, 1), Shown());
        MenuUIManager.Instance.Open("Settings");
        _host.Advance(1);
        _host.Click("Music");
        _host.Step(3);
        Assert.True(AudioManager.Instance.audioSource[0].Mute);
        _host.Click("Numbers");
        _host.Click("Numbers");
        _host.Click("Numbers");
        Settings.volumeSlider.Value = 0.25f;
        _host.Step(3);
        Restart(SelectScene.Name);
        Assert.Equal((false, false, 0.25f), Shown());
        Assert.Equal((0.25f, false), (SoundSettings.Volume, SoundSettings.MusicOn));

        static (bool, bool, float) Shown() => (Settings.musicSwitch.IsOn, Settings.DMGSwitch.IsOn, Settings.volumeSlider.Value);
    }

    [Theory]
    [InlineData(true, 200, "")]
    [InlineData(true, 500, "Unable to access the Internet.")]
    [InlineData(false, 200, "No internet connection")]
    public void Whoever_is_not_online_is_told_so(bool network, int status, string complaint)
    {
        ((Web)Online.Web).Pages[Page] = _ => new WebReply(status, "", new Dictionary<string, string>());
        Net.testUrl = "local:" + Page;
        App.NetworkReachable = network;
        _host.Advance(3);
        Assert.Equal((complaint.Length == 0, complaint.Length > 0), (Net.IsConnectedToInternet, Net.popupPanel.IsOpen));
        if (complaint.Length == 0)
            return;

        Assert.StartsWith(complaint, Net.popupText.Text);
        App.NetworkReachable = true;
        ((Web)Online.Web).Pages[Page] = _ => new WebReply(200, "", new Dictionary<string, string>());
        _host.Click("Retry");
        _host.Advance(2);
        Assert.Equal((true, false), (Net.IsConnectedToInternet, Net.popupPanel.IsOpen));
    }

    /// <summary>Whoever said no is asked before anything else goes on.</summary>
    [Fact]
    public void The_question_comes_until_it_is_accepted()
    {
        Ask();
        Assert.Equal((true, 1), (Question.IsOpen, Time.Scale));
        _host.Click("ConsentNo");
        _host.Step(3);
        Assert.True(_host.Ended);

        Ask();
        Assert.Equal((true, 0), (Question.IsOpen, Time.Scale));
        _host.Click("ConsentYes");
        _host.Advance(1);
        Assert.Equal((false, 1), (Question.IsOpen, Time.Scale));

        Ask();
        Assert.False(Question.Entity.ActiveInScene);

        void Ask()
        {
            Restart(TitleScene.Name);
            Scene.First<GDPRController>()!.CheckForGDPR();
            _host.Advance(1);
        }
    }

    private void Restart(string scene)
    {
        _host.Dispose();
        _host = Start(scene);
    }

    private Host Start(string scene)
    {
        var host = new Host(new HostOptions { Scene = scene, SaveFolder = Saves });
        host.Advance(0.5f);
        return host;
    }
}
