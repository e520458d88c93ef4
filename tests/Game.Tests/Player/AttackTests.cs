namespace Duskfable.Game.Tests.Player;

/// <summary>Slashes, dashes, pushes and what comes of them.</summary>
public sealed class AttackTests : DojoPlay
{
    public AttackTests() => Put(8, 3.8f);

    [Fact]
    public void Four_slashes_follow_each_other_and_a_pause_begins_anew()
    {
        Hero.ChemCoolDown = 0;
        string Slashes(int count, float pause)
        {
            var steps = "";
            for (var i = 0; i < count; i++)
            {
                Hero.Button_Chem_press();
                steps += Hero.att;
                Game.Advance(pause);
            }
            return steps;
        }
        Assert.Equal("012301", Slashes(6, 0.5f));
        Assert.Equal("200", Slashes(3, 1.2f));
    }

    [Fact]
    public void However_often_he_slashes_his_man_stays_before_him()
    {
        Hero.ChemCoolDown = 0;
        var target = Target.Place(10);
        for (var i = 0; i < 5; i++)
        {
            Tap(Keys.S);
            Game.Advance(0.5f);
        }
        Assert.Equal(5, target.Damage.Count);
        Assert.InRange(Place.X, 8.5f, 9.5f);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(30)]
    [InlineData(13)]
    public void A_slash_strikes_once_at_any_frame_rate(int framesPerSecond)
    {
        var target = Target.Place(10);
        Tap(Keys.S);
        for (var i = 0; i < framesPerSecond; i++)
            Game.Frame(1.0 / framesPerSecond);
        Assert.Single(target.Damage);
    }

    /// <summary>His reach goes a little past his back. Who stands there shall not fall by a stroke into the air.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_slash_is_drawn_where_it_strikes(bool oneAhead)
    {
        var behind = Target.Place(Place.X - 0.6f);
        if (oneAhead)
            Target.Place(Place.X + 1);
        Tap(Keys.S);
        Game.Step();
        Assert.Single(behind.Damage);
        Assert.Equal((1, oneAhead), (Hero.Facing, Hero.ninjaroot.Transform.Right.X > 0));
        Game.Advance(1);
        Assert.True(Hero.ninjaroot.Transform.Right.X > 0);
    }

    [Theory]
    [InlineData(Keys.D)]
    [InlineData(Keys.S)]
    public void Who_holds_his_direction_runs_on_at_once_after_a_dash_and_a_slash(Keys key)
    {
        Target.Place(10.5f);
        Game.Press(Keys.Right);
        Tap(key);
        while (Hero.dashing || Hero.chemming)
            Game.Step();
        Game.Step(2);
        Assert.InRange(Hero.myRigid2D.Velocity.X, NinjaMovementScript.maxVelocity * 0.9f, 8);
    }

    /// <summary>The slash goes to the enemy behind the shield, and the shield throws him back.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_iron_shield_throws_him_back(bool immune)
    {
        MainEventsLog.Instance.a10MienBatRa = immune;
        Target.Place(9.9f);
        Scene.Add(new Entity("shield") { Tag = GameTags.KhienSat, Layer = GameLayers.EnemySolid, Transform = { Position = new Vector3(8.9f, 3.8f, 0) } }
            .With(new BoxCollider { Size = new Vector2(0.3f, 2.2f) }));
        var from = Place.X;
        Tap(Keys.S);
        Assert.True(Hero.chemming);
        Game.Step(10);
        Assert.True(Place.X < from - (immune ? 0.02f : 0.1f), $"stands at {Place.X}");
        Assert.Equal(!immune, Hero.Checking);
        Game.Advance(0.5f);
        Assert.False(Hero.Checking);
    }

    [Theory]
    [InlineData(Keys.Right, 1)]
    [InlineData(Keys.Left, -1)]
    public void He_pushes_a_block_to_either_side(Keys key, int way)
    {
        var block = Prefabs.Build("doors/block")!;
        block.Transform.Position = new Vector3(8 + 1.6f * way, 3.3f, 0);
        Scene.Add(block);
        Game.Press(key);
        Game.Advance(0.5f);
        Assert.True(Hero.Pushing);
        Game.Advance(1);
        Assert.InRange((block.Transform.Position.X - 8) * way, 3, 6);
        Game.Release(key);
        Game.Step(30);
        var rest = block.Transform.Position.X;
        Game.Advance(0.5f);
        Assert.Equal(rest, block.Transform.Position.X, 0.05f);
    }

    [Theory]
    [InlineData(ControlStyle.KieuCu, true)]
    [InlineData(ControlStyle.KieuMoi, false)]
    public void The_older_dash_cuts_and_the_newer_one_only_dazes(ControlStyle style, bool cuts)
    {
        Hero.ctrlStyle = style;
        Put(5, 3.8f);
        var ear = Target.Place(8).Entity.Add(new Ear());
        Tap(Keys.D);
        Game.Advance(0.4f);
        Assert.Equal((cuts, !cuts), (ear.Cuts > 0, ear.Dazes > 0));
    }

    [Fact]
    public void A_dash_leaves_a_shadow_to_return_to()
    {
        MainEventsLog.Instance.dashQuayVe = true;
        var from = Place.X;
        Tap(Keys.D);
        Game.Step(20);
        Assert.True(Place.X > from + 6 && Hero.bongIconOn);
        Tap(Keys.D);
        Assert.Equal((true, false), (MathF.Abs(Place.X - from) < 0.2f, Hero.bongActive));
        Game.Step(2);
        Assert.True(Hero.BVed);
    }

    /// <summary>In his other shape enemies do not touch him, also after a dash.</summary>
    [Fact]
    public void A_dash_in_another_shape_ends_in_it()
    {
        Tap(Keys.W);
        Tap(Keys.D);
        Game.Step(20);
        Assert.Equal((true, false, GameLayers.PlayerDash), (Hero.isTransing, Hero.dashing, Hero.Entity.Layer));
        Tap(Keys.W);
        Assert.Equal(GameLayers.Player, Hero.Entity.Layer);
    }

    [Fact]
    public void A_slash_far_from_a_kite_does_not_call_it()
    {
        Hero.ChemCoolDown = 0;
        var ear = new KiteEar();
        Scene.Add(new Entity("kite") { Tag = GameTags.MocBay, Layer = GameLayers.Zone, Transform = { Position = new Vector3(9, 3.8f, 0) } }
            .With(new CircleCollider { Radius = 0.8f, Trigger = true }, ear));
        Tap(Keys.S);
        Game.Advance(0.5f);
        Assert.Equal(1, ear.Hits);
        Put(3, 3.8f);
        Hero.Button_Chem_press();
        Game.Advance(0.5f);
        Assert.Equal(1, ear.Hits);
    }

    private sealed class KiteEar : Component
    {
        public int Hits;

        public void Chem1Hit() => Hits++;
    }
}
