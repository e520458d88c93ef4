namespace Duskfable.Game.Tests.Stage;

/// <summary>Zones that set something off, and things that act by themselves after a while.</summary>
public sealed class ScriptTests : ThingPlay
{
    [Theory]
    [InlineData(0, false, 0)]
    [InlineData(0, true, 1)]
    [InlineData(0.8f, false, 0)]
    public void The_clock_stops_unless_somebody_minds(float delay, bool minds, int expected)
    {
        Stand("guides/pause", 9, 2, zone => (zone.Need<TriggerPause>().delay, zone.Need<TriggerPause>().deactive) = (delay, minds));
        Put(9, OnFloor);
        Assert.Equal(delay > 0 ? 1 : expected, Time.Scale);
        Game.Advance(0.5f);
        Assert.Equal(expected, Time.Scale);
        if (expected == 1)
            return;
        Game.Click("UnPauseGame");
        Game.Step();
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void A_pause_that_was_taken_back_does_not_come()
    {
        var pause = Stand("guides/pause", 9, 2, zone => zone.Need<TriggerPause>().delay = 1).Need<TriggerPause>();
        Put(9, OnFloor);
        pause.UnPauseGame();
        Game.Advance(1);
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void A_ferry_goes_back_and_works_again()
    {
        var ferry = Scene.Add(new Entity("ferry") { Transform = { Position = new Vector3(12, 8, 0) } }
            .With(new Tween { kind = TweenKind.Path, points = [new(12, 8, 0), new(20, 8, 0)], duration = 1 }));
        var bell = Scene.Add(new Entity("bell"));
        Stand("scripts/act-again", 9, 2, zone =>
        {
            var act = zone.Need<TriggerActionTween>();
            (act.Target, act.RungObj, act.DelayRestart, act.TimeToWork) = (ferry, bell, 2, 0.5f);
        });
        for (var turn = 0; turn < 2; turn++)
        {
            Put(9, OnFloor);
            Put(3, OnFloor);
            Game.Advance(0.5f);
            Assert.Equal(20, ferry.Transform.Position.X, 0.1f);
            Game.Advance(1.5f);
            Assert.False(bell.Active);
            Game.Advance(1.5f);
            Assert.Equal(12, ferry.Transform.Position.X, 0.1f);
            Assert.True(bell.Active);
        }
    }

    [Fact]
    public void Wisps_lead_from_one_to_the_next()
    {
        Entity first = Stand("scripts/wisp", 9, 2), second = Stand("scripts/wisp", 11, 2, wisp => wisp.Active = false);
        first.Need<HideObj>().NextObj = second;
        second.Need<HideObj>().NextObj = first;
        Game.Advance(0.55f);
        Assert.Equal((false, false), (first.Active, second.Active));
        Game.Advance(0.15f);
        Assert.Equal((false, true), (first.Active, second.Active));
        Game.Advance(0.6f);
        Assert.Equal((true, false), (first.Active, second.Active));
    }

    [Fact]
    public void A_hut_opens_while_he_is_inside_and_a_dash_leaves_it_open()
    {
        var hut = Stand("scripts/hut", 12).Need<Faded>();
        Put(12, OnFloor);
        Assert.True(hut.opened);
        Put(3, OnFloor);
        Assert.False(hut.opened);
        Put(12, OnFloor);
        Hero.dashing = true;
        Hero.Transform.Position = new Vector3(3, OnFloor, 0);
        Game.Step();
        Assert.True(hut.opened);
    }

    [Fact]
    public void The_dragon_drops_what_it_carries_and_flies_off()
    {
        Stand("birds/dragon", 9);
        Put(9, OnFloor);
        var dragon = The<HPFlyDrogon>();
        var height = dragon.Transform.Position.Y;
        dragon.Entity.Send("Hit", Vector2.Zero);
        dragon.Entity.Send("Hit", Vector2.Zero);
        Game.Advance(0.5f);
        Assert.Single(Scene.AllTagged(GameTags.CucMau), loot => loot.Get<Body>() is not null);
        Assert.True(dragon.Transform.Position.Y > height + 1);
        Game.Advance(10);
        Assert.Null(Scene.First<HPFlyDrogon>());
    }

    [Fact]
    public void A_challenger_counts_to_his_fight()
    {
        var boss = Scene.Add(new Entity("boss") { Active = false });
        var challenge = Stand("sights/challenge", 12).Need<HideShowObjectBoss>();
        challenge.HienObj = boss.Transform;
        challenge.StartCountDown();
        Game.Advance(0.3f);
        Assert.Equal((false, "3"), (challenge.extraNPC!.Active, challenge.countdownText.Text));
        Game.Advance(2);
        Assert.Equal("1", challenge.countdownText.Text);
        Game.Advance(1);
        Assert.Equal((false, true, false), (challenge.countdownText.Entity.Active, challenge.fightText.Entity.Active, boss.Active));
        Game.Advance(1);
        Assert.Equal((false, true), (challenge.fightText.Entity.Active, boss.Active));
    }

    [Fact]
    public void The_arrow_on_the_track_never_goes_back()
    {
        var hero = Scene.Add(new Entity("hero"));
        Entity Marker(float x) => Scene.Add(new Entity("marker") { Transform = { Position = new Vector3(x, 0, 0) } });
        var arrow = new Entity("arrow", new RectTransform());
        Scene.Add(new Entity("bar", new RectTransform { SizeDelta = new Vector2(200, 4) }).Holding(arrow));
        var track = new MapTrack
        {
            player = hero.Transform, startPoint = Marker(10).Transform, endPoint = Marker(110).Transform,
            arrowMoveMap = (RectTransform)arrow.Transform,
        };
        var ends = 0;
        track.OnReachedEnd.Add(() => ends++);
        Scene.Add(new Entity("track").With(track));

        foreach (var (x, expected) in (ReadOnlySpan<(float, float)>)[(0, 0), (60, 100), (35, 100), (109.5f, 200), (10, 200), (200, 200)])
        {
            hero.Transform.Position = new Vector3(x, 3, 0);
            Game.Advance(0.3f);
            Assert.Equal(expected, track.arrowMoveMap.AnchoredPosition.X, 0.01f);
        }
        Assert.Equal(1, ends);
    }
}
