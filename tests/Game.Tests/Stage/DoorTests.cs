namespace Duskfable.Game.Tests.Stage;

/// <summary>Doors let through whom they should, and stay as he left them: a door that shuts for good ends a stage.</summary>
public sealed class DoorTests : ThingPlay
{
    [Theory]
    [InlineData("doors/plain", 0, true, 0)]
    [InlineData("doors/green", 0, false, 0)]
    [InlineData("doors/green", 2, true, 1)]
    [InlineData("doors/slab", 0, false, 0)]
    [InlineData("doors/slab", 1, true, 0)]
    [InlineData("doors/slab-self", 0, false, 0)]
    [InlineData("doors/slab-self", 1, true, 0)]
    public void A_lock_wants_a_key(string door, int keys, bool opens, int left)
    {
        Put(3, OnFloor);
        var thing = Stand(door, 10);
        for (var i = 0; i < keys; i++)
            Stage.AnKey();
        Assert.False(RunsTo(12, 2));
        Tap(Keys.S);
        Assert.Equal(opens, RunsTo(12));
        Assert.Equal((left, left > 0), (Stage.key, Stage.KeyUi.Entity.Active));
        Assert.False(Stage.acting && opens, "the attack button is back");
        Assert.Equal(opens, RunsTo(4) && RunsTo(12));

        // It may be switched off while he is far away, and is still as he left it.
        thing.Active = false;
        Game.Advance(1);
        thing.Active = true;
        Game.Step(2);
        Assert.Equal(opens, RunsTo(4) && RunsTo(12));
    }

    /// <summary>Before a locked door one can fight; it takes the button when the key is there.</summary>
    [Theory]
    [InlineData("doors/slab")]
    [InlineData("doors/green")]
    public void A_locked_door_leaves_him_his_blade_in_a_fight(string door)
    {
        Put(3, OnFloor);
        var foe = Stand("enemies/soldier", 22, 1).Need<EnemyBase>();
        foe.isAreaMonster = true;
        Stand(door, 10);
        RunsTo(12, 2);
        Assert.False(Stage.acting);
        Tap(Keys.S);
        Assert.False(Hero.canFi, "he throws");
        Stage.key = 1;
        Game.Step(5);
        Assert.True(Stage.acting);
        Stage.key = 0;
        Game.Step(5);
        Assert.False(Stage.acting, "taken back");
        foe.Entity.Destroy();
        Game.Advance(5);
        Assert.True(Stage.acting);
    }

    /// <summary>It opens at every press, and takes a key each time; who goes away can fight again.</summary>
    [Fact]
    public void A_door_for_many_times_gives_the_attack_button_back()
    {
        Put(9, OnFloor);
        Stand("doors/red", 10).Need<Door>().loaiCua = Door.DoorEnum.DungNhieuLan;
        Stage.key = 3;
        Game.Step(5);
        Tap(Keys.S);
        Game.Advance(1);
        Tap(Keys.S);
        Assert.Equal(1, Stage.key);
        RunsTo(3);
        Assert.False(Stage.acting);
        RunsTo(9);
        Assert.True(Stage.acting);
    }

    [Fact]
    public void A_lever_opens_two_doors_for_good()
    {
        Put(3, OnFloor);
        var lever = Stand("doors/lever-many", 6).Need<CuaDapCanGatNhieuTarget>();
        lever.MovingObject = [Stand("doors/bars", 10), Stand("doors/bars", 13)];
        Assert.False(RunsTo(15, 2));
        Assert.True(RunsTo(15));
        Assert.True(RunsTo(4));
        Assert.True(RunsTo(15));
    }

    /// <summary>Struck down in the middle of his kick, he can come again.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_kick_that_failed_can_be_tried_again(bool dies)
    {
        Put(2, OnFloor);
        var (lever, bars) = (Stand("doors/lever", 6).Need<CuaDapCanGat>(), Stand("doors/bars", 10));
        lever.MovingDoor = bars.Need<CuaDapDiChuyen>();
        for (Game.Press(Keys.Right); !lever.opened;)
            Game.Step();
        Game.Release(Keys.Right);
        if (dies)
            Hero.iDie("");
        else
            Hero.NinjaBiTrapDam(Hero.Transform.Position);
        Game.Advance(5);
        Put(2, OnFloor);
        RunsTo(8);
        Assert.True(RunsTo(12));
    }

    /// <summary>The first block to leave shuts the door, and the plate can be pressed again.</summary>
    [Fact]
    public void A_plate_opens_for_blocks_and_not_for_him()
    {
        Put(1, OnFloor);
        var (plate, door) = (Stand("doors/plate", 6).Need<CuaDaDeDaDe>(), Stand("doors/plate-door", 16).Need<CuaDaDeCua>());
        plate.cua = door;
        RunsTo(6);
        Assert.False(plate.activeed);
        RunsTo(1);

        var (first, second) = (Stand("doors/block", 5.4f, 0.75f), Stand("doors/block", 6.9f, 0.75f));
        Game.Advance(1);
        Assert.Equal(door.EndPosition, door.Transform.Position);
        second.Transform.Position += new Vector3(4, 0, 0);
        Game.Advance(1);
        Assert.Equal(door.StartPosition, door.Transform.Position);
        second.Transform.Position -= new Vector3(4, 0, 0);
        Game.Advance(1);
        Assert.Equal(door.EndPosition, door.Transform.Position);
        first.Destroy();
    }

    [Theory]
    [InlineData(HamLon.LoaiCua.XanhTruoc, 2, true)]
    [InlineData(HamLon.LoaiCua.XanhTruoc, 1, false)]
    [InlineData(HamLon.LoaiCua.DoTruoc, 5, false)]
    public void Clay_breaks_only_while_it_is_green(HamLon.LoaiCua first, int hits, bool breaks)
    {
        var clay = Stand("doors/clay", 10).Need<HamLon>();
        clay.loaicua = first;
        Game.Step(2);
        for (; hits > 0; hits--)
            clay.Entity.Send("Hit", Vector3.Zero);
        Assert.Equal(breaks, !clay.CuaHam.Active);

        // A crack stays, and the next green hit ends it.
        Game.Advance(first == HamLon.LoaiCua.DoTruoc ? 3.2f : 6.2f);
        clay.Entity.Send("Hit", Vector3.Zero);
        Assert.Equal(first == HamLon.LoaiCua.XanhTruoc, !clay.CuaHam.Active);
    }

    [Fact]
    public void Clay_changes_its_colour_also_after_it_was_switched_off()
    {
        var clay = Stand("doors/clay", 10).Need<HamLon>();
        Game.Advance(4);
        Assert.False(clay.xanh);
        clay.Entity.Active = false;
        Game.Advance(1);
        clay.Entity.Active = true;
        var turns = 0;
        for (var (steps, was) = (0, clay.xanh); steps < 500; steps++)
        {
            Game.Step();
            if (clay.xanh != was)
                turns++;
            was = clay.xanh;
        }
        Assert.InRange(turns, 3, 4);
    }

    /// <summary>Who falls behind it comes again from far away; meanwhile it was switched off.</summary>
    [Theory]
    [InlineData(0.5f)]
    [InlineData(2.4f)]
    [InlineData(3.5f)]
    public void The_gate_of_a_boss_opens_again(float seconds)
    {
        var gate = Stand("doors/boss-gate", 12).Need<CongBoss>();
        Game.Step();
        gate.Entity.Send("Active");
        Game.Advance(4);
        Assert.True(RunsTo(10));
        Game.Advance(seconds);
        gate.Entity.Active = false;
        Put(3, OnFloor);
        Game.Advance(5);
        gate.Entity.Active = true;
        Game.Advance(1);
        Assert.True(RunsTo(16));
    }
}
