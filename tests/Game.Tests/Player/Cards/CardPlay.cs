namespace Duskfable.Game.Tests.Player.Cards;

/// <summary>Stages in which cards are dealt, played by the buttons of their screens.</summary>
public abstract class CardPlay : ContentTests
{
    /// <summary>What a stage is like, before and after its things are placed.</summary>
    private static Action<MainEventsLog> s_set = _ => { }, s_built = _ => { };

    protected CardPlay()
    {
        SceneLoader.Register("cards stage", () =>
        {
            var stage = StageKit.Place(6, new Vector2(4, 2), new Bounds(Vector2.Zero, new Vector2(30, 17)), stage => s_set(stage));
            Scene.Add(new Entity("ground") { Layer = GameLayers.Wall, Transform = { Position = new Vector3(15, 0, 0) } }
                .With(new BoxCollider { Size = new Vector2(30, 1) }));
            s_built(stage);
        });
        Game = new Host(new HostOptions());
    }

    protected Host Game { get; }
    protected static AbilityManagerUI Deal => AbilityManagerUI.Instance;
    protected static CardSelectScreen Table => Deal.screen;
    protected static MainEventsLog Stage => MainEventsLog.Instance;
    protected static bool Plays => Time.Scale == 1 && Stage.HasControl && !Table.IsVisible && !Deal.freeSpinCanvas.Active;

    public override void Dispose()
    {
        var errors = Log.Lines.Where(line => line.Level == LogLevel.Error).Select(line => line.Text);
        Assert.True(Log.ErrorCount == 0, string.Join("\n", errors));
        Game.Dispose();
        base.Dispose();
    }

    /// <summary>A new stage, up to its first frames.</summary>
    protected void Begin(int picks = 1, bool boss = false, Action<MainEventsLog>? set = null, Action<MainEventsLog>? built = null)
    {
        s_set = stage =>
        {
            (stage.firstTimeAbility, stage.isManDanhBoss) = (picks, boss);
            set?.Invoke(stage);
        };
        s_built = built ?? (_ => { });
        Scene.Load("cards stage");
        Game.Step(3);
    }

    /// <summary>Until a hand lies open or the opening is over.</summary>
    protected void WaitForHand()
    {
        for (var frame = 0; frame < 600 && !(Table.IsVisible && !Table.IsBusy); frame++)
            Game.Step();
    }

    protected void Pick(int card)
    {
        Game.Click($"card {card + 1}");
        Game.Step();
        Assert.True(Table.IsBusy, "the click counts");
    }
}
