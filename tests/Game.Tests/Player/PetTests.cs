namespace Duskfable.Game.Tests.Player;

/// <summary>The lantern and the bird.</summary>
public sealed class PetTests : DojoPlay
{
    private readonly PetCompanion _lantern;
    private readonly Pet2Companion3D _bird;

    public PetTests()
    {
        Put(5, 3.8f);
        Pets.PlaceLantern(Hero, new Vector3(2, 6, 0));
        Pets.PlaceBird(new Vector3(1, 8, 0));
        (_lantern, _bird) = (Scene.First<PetCompanion>()!, Scene.First<Pet2Companion3D>()!);
    }

    [Fact]
    public void They_stay_with_him_and_the_bird_sits_down_while_he_rests()
    {
        Game.Advance(8);
        Assert.InRange(Vector2.Distance(_lantern.Transform.Position.Flat(), Place + Pets.OverHead), 0, 0.6f);
        Assert.Equal(Hero.DauPos.Position, _bird.Transform.Position);
        Assert.Equal(PetMode.Landing, _bird.mode);

        Game.Press(Keys.Right);
        Game.Step(20);
        Game.Release(Keys.Right);
        Assert.NotEqual(PetMode.Landing, _bird.mode);
        Assert.Null(_bird.Entity.Parent);
    }

    [Fact]
    public void The_bird_keeps_up_with_him()
    {
        for (var place = 5f; place < 220; place += 0.14f)
        {
            Hero.Transform.Position = new Vector3(place, 3.8f, 0);
            Game.Step();
        }
        Assert.InRange(_bird.Transform.Position.X, 200, 240);
    }

    [Fact]
    public void They_strike_enemies_near_him_and_the_bird_brings_him_health()
    {
        var enemy = Target.Place(9);
        Hero.currentHp = Hero.WholeHp / 2;
        Game.Advance(4);
        Assert.Contains(3, enemy.Damage);
        Assert.True(enemy.currentHealth < enemy.maxHealth, "the bird's hit is one of the hero's own");
        Assert.Equal(Hero.WholeHp / 2 + Hero.WholeHp / 20, Hero.currentHp);
        Assert.Equal(0, Log.ErrorCount);
    }

    /// <summary>It could circle around him for ever, with the health that it brings.</summary>
    [Fact]
    public void The_bird_goes_on_while_he_stands_still()
    {
        var enemy = Target.Place(6.5f);
        enemy.currentHealth = enemy.maxHealth = 1_000_000;
        Hero.currentHp = 1;
        Game.Advance(30);
        var (own, left) = (Hero.currentHp, enemy.currentHealth);
        Game.Advance(10);
        Assert.True(Hero.currentHp > own && enemy.currentHealth < left);
    }

    [Fact]
    public void They_wait_for_him_at_his_checkpoint()
    {
        Hero.ActiveCheckpoint = new Vector3(12, 3.8f, 0);
        Hero.tgbv = 0;
        Hero.iDie("Doc");
        Game.Advance(3);
        Assert.Equal((Hero.ActiveCheckpoint, Hero.ActiveCheckpoint), (_lantern.Transform.Position, _bird.Transform.Position));
        Game.Advance(2);
        Assert.NotEqual(Hero.ActiveCheckpoint, _bird.Transform.Position);
    }
}
