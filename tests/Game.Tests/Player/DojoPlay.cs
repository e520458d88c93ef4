namespace Duskfable.Game.Tests.Player;

/// <summary>Plays the hero in the dojo by his keys, without a window.</summary>
public abstract class DojoPlay : ContentTests
{
    private const float OpeningSeconds = 2.6f;

    protected DojoPlay()
    {
        Game = new Host(new HostOptions { Scene = "dojo" });
        Game.Step();
        DealNoCards();
        Game.Advance(OpeningSeconds);
    }

    protected Host Game { get; }
    protected static NinjaMovementScript Hero => NinjaMovementScript.Instance;
    protected static Vector2 Place => Hero.Transform.Position.Flat();

    public override void Dispose()
    {
        Game.Dispose();
        base.Dispose();
    }

    /// <summary>He is as he came: no card changes him, and play begins at once.</summary>
    private static void DealNoCards()
    {
        var deal = AbilityManagerUI.Instance;
        deal.abilityList.Clear();
        deal.maxHp = null!;
    }

    /// <summary>Stands him somewhere, at rest.</summary>
    protected void Put(float x, float y)
    {
        Hero.Transform.Position = new Vector3(x, y, 0);
        Game.Step(30);
    }

    protected void Tap(Keys key)
    {
        Game.Press(key);
        Game.Step();
        Game.Release(key);
    }
}
