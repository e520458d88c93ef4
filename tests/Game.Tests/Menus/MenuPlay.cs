namespace Duskfable.Game.Tests.Menus;

/// <summary>The menu with a save of its own, played by keys and clicks. It can be closed and opened again, also on another day.</summary>
public abstract class MenuPlay : ContentTests
{
    private const string Menu = "saved menu";

    private DateTimeOffset _now = new(2026, 12, 22, 12, 0, 0, TimeZoneInfo.Local.GetUtcOffset(new DateTime(2026, 12, 22)));

    protected MenuPlay()
    {
        Clock.Source = () => _now;
        SceneLoader.Register(Menu, () =>
        {
            Scene.Add(new Entity("Save").With(new CloudSaving()));
            // As the title does before.
            CloudSaving.CheckWeekAndDailyReset();
            CloudSaving.SetString(CloudSaving.LAST_LOG_IN, GameTime.ToSaveString(GameTime.Now));
            CloudSaving.SetBool(TutorialManager.finishInventoryTutorial, true);
            SelectScene.Build();
        });
        Game = Open();
    }

    protected Host Game { get; private set; }
    protected int ExpectedErrors { get; set; }

    protected static CharacterStats Hero => CharacterStats.Instance;
    protected static ReceiveItemManager Funnel => ReceiveItemManager.Instance;

    public override void Dispose()
    {
        Clock.Source = null;
        Assert.Equal(ExpectedErrors, Log.ErrorCount);
        Game.Dispose();
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>The game is closed for so long and then opened again.</summary>
    protected void Reopen(TimeSpan after = default)
    {
        Game.Dispose();
        _now += after;
        Game = Open();
    }

    /// <summary>Time passes while the game lies in the background.</summary>
    protected void Wait(TimeSpan time)
    {
        Game.Pause(true);
        _now += time;
        Game.Pause(false);
        Game.Advance(1);
    }

    protected void Click(string button, float seconds = 1)
    {
        Game.Click(button);
        Game.Advance(seconds);
    }

    protected void Press(Keys key)
    {
        Game.Press(key);
        Game.Step(2);
        Game.Release(key);
        Game.Step(2);
    }

    protected static bool Dot(NotifyPlace place) => MenuNotifyManager.Instance.notifyContainer[(int)place].Active;

    private Host Open()
    {
        var game = new Host(new HostOptions { Scene = Menu, SaveFolder = Saves });
        game.Advance(0.2f);
        return game;
    }
}
