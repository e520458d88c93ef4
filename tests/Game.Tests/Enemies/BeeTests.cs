namespace Duskfable.Game.Tests.Enemies;

/// <summary>A bee's sting is deadly, and so is any blow to it.</summary>
public sealed class BeeTests : ContentTests
{
    private readonly Host _game;

    public BeeTests()
    {
        _game = new Host(new HostOptions { Scene = "boss-tiger-captain" });
        _game.Advance(3);
    }

    private static NinjaMovementScript Hero => NinjaMovementScript.Instance;

    public override void Dispose()
    {
        _game.Dispose();
        base.Dispose();
    }

    private static OngDan Place(float ahead)
    {
        var bee = Prefabs.Build("enemies/bee")!;
        bee.Transform.Position = Hero.Transform.Position + new Vector3(ahead, -2, 0);
        return Scene.Add(bee).GetDown<OngDan>()!;
    }

    [Theory]
    [InlineData("Hit")]
    [InlineData("Hit2")]
    [InlineData("DashOver")]
    [InlineData("DashOver2")]
    [InlineData("Exp")]
    public void Any_blow_ends_it_once_and_for_all(string blow)
    {
        var bee = Place(6);
        bee.Entity.Send(blow);
        bee.Entity.Send(blow);
        _game.Advance(1.5f);
        Assert.Equal(Hero.Transform.Position.Y - HeroPrefab.Middle, bee.MySpriteOBJ!.Transform.Position.Y, 0.1f);
        Assert.True(bee.EnemyDead);
        Assert.False(Hero.isDieing);
        _game.Advance(1);
        Assert.True(bee.Alive() is null);
    }

    [Theory]
    [InlineData(6, false, true)]
    [InlineData(6, true, false)]
    [InlineData(13, false, false)]
    [InlineData(6, false, true, false)]
    public void It_flies_at_whoever_comes_near_and_stings_him_unless_he_is_protected(float ahead, bool isProtected, bool stings, bool turns = true)
    {
        var bee = Place(ahead);
        if (!turns)
            bee.MySpriteOBJ = null;
        Hero.tgbv = isProtected ? Time.Now + 20 : 0;
        _game.Advance(0.1f);
        var lives = MainEventsLog.Instance.Life;
        _game.Advance(3);
        Assert.Equal(stings, MainEventsLog.Instance.Life < lives);
        Assert.False(bee.EnemyDead);
    }

    /// <summary>Where he fell it would sit in him unseen, and kill him again at his first step.</summary>
    [Fact]
    public void While_he_lies_dead_it_flies_home()
    {
        var bee = Place(6);
        var home = bee.Transform.Position;
        Hero.tgbv = 0;
        while (!Hero.isDieing)
            _game.Step();
        while (Hero.isDieing)
            _game.Step();
        Assert.Equal(home, bee.Transform.Position);
    }

    /// <summary>A gnat takes no more than any blow, and leaves him time to strike back.</summary>
    [Fact]
    public void A_gnat_stings_and_flies_off()
    {
        var gnat = Prefabs.Build("enemies/gnat")!;
        gnat.Transform.Position = Hero.Transform.Position + new Vector3(5, -2, 0);
        var insect = Scene.Add(gnat).GetDown<Enemy_FlyA>()!;
        var (health, lives) = (Hero.currentHp, MainEventsLog.Instance.Life);
        while (Hero.currentHp == health)
            _game.Step();
        var place = insect.Transform.Position.X;
        _game.Advance(0.4f);
        Assert.Equal(lives, MainEventsLog.Instance.Life);
        Assert.InRange(Hero.currentHp, health / 2, health - 1);
        Assert.InRange(insect.Transform.Position.X, place + 1, place + 2);
    }
}
