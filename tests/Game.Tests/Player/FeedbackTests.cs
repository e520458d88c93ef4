namespace Duskfable.Game.Tests.Player;

/// <summary>What is seen when the hero is hurt, protected or killed.</summary>
public sealed class FeedbackTests : DojoPlay
{
    [Fact]
    public void A_second_hit_makes_the_flash_longer_and_it_fades_while_the_game_stands_still()
    {
        Time.Scale = 0;
        var flash = HitFeedback.Instance;
        flash.HitEffect(default);
        Game.Advance(0.3f);
        flash.HitEffect(default);
        Game.Advance(0.38f);
        Assert.Equal(0.4f, flash.flashAlphaCurrent);
        Game.Advance(0.3f);
        Assert.InRange(flash.flashAlphaCurrent, 0.001f, 0.39f);
        Game.Advance(0.9f);
        Assert.False(flash.flashActive || flash.screenFlash!.Entity.Active);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(240)]
    public void The_flash_fades_as_slowly_on_any_screen(int framesPerSecond)
    {
        HitFeedback.Instance.HitEffect(default);
        for (var i = 0; i < 0.6f * framesPerSecond; i++)
            Game.Frame(1.0 / framesPerSecond);
        Assert.Equal(0.28f, HitFeedback.Instance.flashAlphaCurrent, 0.03f);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(240)]
    public void The_hook_flies_as_fast_on_any_screen(int framesPerSecond)
    {
        var far = Scene.Add(new Entity { Transform = { Position = Hero.Transform.Position + new Vector3(20, 0, 0) } }).Transform;
        Hero.dayXich.Active(far);
        for (var i = 0; i < framesPerSecond / 5; i++)
            Game.Frame(1.0 / framesPerSecond);
        Assert.Equal(6, Vector3.Distance(Hero.dayXich.startPos.Position, Hero.dayXich.endPos.Position), 0.3f);
    }

    [Fact]
    public void The_ring_follows_him_and_ends_with_his_life()
    {
        var ring = Scene.First<VongBaoVe>()!;
        Put(8, 3.8f);
        Hero.LenKhienBaoVe(5);
        Game.Step(2);
        Assert.Equal(Place, ring.Transform.Position.Flat());
        Hero.effController.PlayerDie();
        Game.Step(2);
        Assert.True(ring.remove && ring.Transform.Position.X == 100);
    }

    /// <summary>Each kind of death leaves one body where he died, and none is left when he is back.</summary>
    [Theory]
    [InlineData("Doc")]
    [InlineData("Chay")]
    [InlineData("Bang")]
    [InlineData("")]
    public void A_death_leaves_a_body(string cause)
    {
        Put(8, 3.8f);
        Hero.tgbv = 0;
        Hero.iDie(cause);
        Game.Advance(0.8f);
        var corpse = Hero.caiXac.Entity;
        Assert.Equal(cause != "", corpse.Active);
        var body = cause == "" ? Scene.First<Ragdoll3>()!.Entity.Find("hips")! : corpse;
        Assert.InRange(body.Transform.Position.Y, 2.6f, 4.5f);
        Assert.InRange(body.Transform.Position.X, cause == "Chay" ? 9 : 7, 14);
        Game.Advance(2.6f);
        Assert.False(corpse.Active || Hero.isDieing);
        Assert.Null(Scene.First<Ragdoll3>());
        Assert.Equal(0, Log.ErrorCount);
    }

    [Fact]
    public void An_explosion_tears_a_lying_body_apart_once()
    {
        var corpse = Scene.Copy(Hero.ragdoll1, new Vector3(8, 3.8f, 0));
        Game.Advance(1);
        foreach (var limb in corpse.GetAllDown<Ragdoll2>())
            limb.Entity.Send("Exp", Vector3.Zero);
        Game.Step();
        Assert.Null(Scene.First<Ragdoll2>());
        Assert.Single(Scene.All<Ragdoll1>());
    }

    [Fact]
    public void A_trap_nails_several_limbs_to_one_point()
    {
        var nail = Scene.Add(new Entity("nail") { Transform = { Position = new Vector3(8, 8, 0) } });
        var corpse = Scene.Copy(Hero.ragdoll1, new Vector3(8, 7.8f, 0));
        Game.Step(2);
        foreach (var limb in new[] { "hips", "thigh_f", "hips" })
            corpse.Find(limb)!.Send("DinhVaoDay", nail.Transform);
        Game.Advance(2);
        Assert.InRange(corpse.Find("hips")!.Transform.Position.Y, 6, 9);
        Assert.Equal(0, Log.ErrorCount);
    }
}
