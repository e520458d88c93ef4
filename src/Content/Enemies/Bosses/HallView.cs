namespace Duskfable.Content;

/// <summary>While a boss fights, the view keeps to the floor of his hall: whoever leaps still sees his feet, and what burns there, over his great bar.</summary>
internal sealed class HallView : Component
{
    /// <summary>Over the floor: up to here the point that the camera follows doesn't move it.</summary>
    private const float Calm = 5.5f;
    /// <summary>The hero leaps so much higher before the view goes with him.</summary>
    private const float Slack = 4;

    public ArenaBoss boss = null!;
    /// <summary>Where the hall begins, on its floor.</summary>
    public Vector2 hall;

    protected override void PhysicsStep()
    {
        var hero = NinjaMovementScript.Instance;
        var place = hero.camTarget.Position;
        var height = hero.Transform.Position.Y;
        Transform.Position = place with { Y = Math.Min(place.Y, Math.Max(hall.Y + Calm, height - Slack)) };
        var isFight = !boss.isEnemyWaitUpdate && !boss.isAlreadyDie && !hero.isDieing && hero.Transform.Position.X > hall.X;
        hero.camRig.Target = isFight ? Transform : hero.camTarget;
    }
}
