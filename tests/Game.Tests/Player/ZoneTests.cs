namespace Duskfable.Game.Tests.Player;

/// <summary>Zones change the hero while he is in them, and not a moment longer.</summary>
public sealed class ZoneTests : DojoPlay
{
    private static Entity Zone(string tag, float x, float width = 3) => Scene.Add(
        new Entity(tag) { Tag = tag, Layer = GameLayers.HeroZone, Transform = { Position = new Vector3(x, 3.8f, 0) } }
            .With(new BoxCollider { Size = new Vector2(width, 3), Trigger = true }));

    [Fact]
    public void Jumps_are_free_only_inside_of_a_jump_zone()
    {
        Put(4, 3.8f);
        Zone(GameTags.JumpAble, 8);
        Put(8, 3.8f);
        Assert.True(Hero.allowToJump);
        Put(12, 3.8f);
        Hero.NgaNgua(default);
        Tap(Keys.A);
        Assert.Equal((false, true), (Hero.allowToJump, Hero.IsGrounded));
    }

    [Fact]
    public void Leaving_water_gives_everything_back()
    {
        Put(4, 3.8f);
        var water = Zone(GameTags.Water, 8);
        Put(8, 3.8f);
        Assert.Equal((true, false, Hero.swimSpeed), (Hero.Swimming, Hero.canFi, Hero.PlayerSpeed));
        water.Active = false;
        Game.Step(2);
        Assert.Equal((false, true, Hero.PlayerSpeedtg, false), (Hero.Swimming, Hero.canFi, Hero.PlayerSpeed, Hero.AnimatorController.Bool("Swim")));
    }

    /// <summary>Wherever he leaps out of it.</summary>
    [Fact]
    public void Two_ponds_that_touch_are_one()
    {
        const float seam = 8;
        Put(4, 3.8f);
        Zone(GameTags.Water, seam - 1.5f);
        Zone(GameTags.Water, seam + 1.5f);
        for (var x = seam - 0.8f; x < seam + 0.8f; x += 0.1f)
        {
            Put(x, 3.8f);
            Assert.True(Hero.Swimming);
            while (Place.Y < 7)
            {
                Hero.myRigid2D.Velocity = new Vector2(0, 5);
                Game.Step();
            }
            Assert.False(Hero.Swimming);
        }
    }

    [Fact]
    public void Whoever_takes_his_mask_off_while_he_wades_runs_on_as_before()
    {
        Put(4, 3.8f);
        var shallows = Prefabs.Build("water/shallows")!;
        shallows.Transform.Position = new Vector3(9, Place.Y - 1.2f, 0);
        Scene.Add(shallows);
        Tap(Keys.W);
        Put(9, 3.8f);
        Assert.Equal((true, true), (Hero.Swimming, Hero.isTransing));
        Tap(Keys.W);
        Put(4, 3.8f);
        Assert.Equal((false, false, Hero.PlayerSpeedtg), (Hero.Swimming, Hero.isTransing, Hero.PlayerSpeed));
    }

    /// <summary>His solid body is off while he dashes; a talk that cuts the dash short must not let him sink.</summary>
    [Fact]
    public void A_talk_stops_a_dash_on_its_feet()
    {
        Put(4, 3.8f);
        Zone(GameTags.NhucBoDoan, 9);
        Tap(Keys.D);
        for (var i = 0; i < 40; i++)
        {
            Game.Step();
            Assert.InRange(Place.Y, 3.6f, 4);
        }
        Assert.InRange(Place.X, 6, 9);
        Assert.Equal((false, true), (Hero.dashing, Hero.boxColl.Running));
        Assert.False(MainEventsLog.Instance.HasControl);
        Game.Advance(1);
        Assert.True(MainEventsLog.Instance.HasControl);
    }

    [Fact]
    public void Some_spikes_spare_whoever_dashes_through_or_is_protected()
    {
        Put(4, 3.8f);
        Zone(GameTags.TrapTranhBv, 8);
        var whole = Hero.currentHp;
        Tap(Keys.D);
        Game.Advance(0.5f);
        Assert.True(Place.X > 10);
        Hero.tgbv = Time.Now + 1;
        Put(8, 3.8f);
        Assert.Equal(whole, Hero.currentHp);
        Game.Advance(1);
        Assert.True(Hero.currentHp < whole);
    }

    /// <summary>A hook that was thrown and never ridden would otherwise hold nobody again.</summary>
    [Fact]
    public void Death_on_a_rope_frees_the_hook()
    {
        var ear = new HookEar();
        var hook = Scene.Add(new Entity("hook").With(ear)).Transform;
        Hero.BayToPoint(hook, hook, hook);
        Hero.iDie("");
        Assert.Equal(1, ear.Freed);
    }

    private sealed class HookEar : Component
    {
        public int Freed;

        public void GetCol() => Freed++;
    }
}
