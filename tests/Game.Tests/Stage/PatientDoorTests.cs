namespace Duskfable.Game.Tests.Stage;

public sealed class PatientDoorTests : ThingPlay
{
    /// <summary>Before a locked door one can fight; it takes the button when the key is there.</summary>
    [Theory]
    [InlineData("doors/slab")]
    [InlineData("doors/green")]
    public void A_locked_door_leaves_him_his_blade_in_a_fight(string door)
    {
        Scene.Add(new Entity("fights").With(new GameManager { currentEnemies = 2 }));
        Put(3, OnFloor);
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
        GameManager.instance.currentEnemies = 0;
        Game.Step(5);
        Assert.True(Stage.acting);
    }
}
