namespace Duskfable.Content;

/// <summary>
/// While a boss fights, the view keeps to the floor of his hall: whoever leaps still sees his feet, and what burns there, over his great bar.
/// Before that, as he presents himself, all of him is in it.
/// </summary>
internal sealed class HallView : Component
{
    /// <summary>Over the floor: up to here the point that the camera follows doesn't move it.</summary>
    private const float Calm = 5.5f;
    /// <summary>The hero leaps so much higher before the view goes with him.</summary>
    private const float Slack = 4;
    /// <summary>It turns to the boss, and back, by so many units a second.</summary>
    private const float Pace = 9;

    public ArenaBoss boss = null!;
    /// <summary>Where the hall begins, on its floor.</summary>
    public Vector2 hall;

    /// <summary>Its middle lies between the hero and the boss.</summary>
    internal bool showsBoth;

    /// <summary>So far it has turned to the boss.</summary>
    private float _turned;

    protected override void PhysicsStep()
    {
        var hero = NinjaMovementScript.Instance;
        var place = hero.camTarget.Position;
        var feet = hero.Transform.Position;
        var wanted = showsBoth ? (feet.X + boss.Transform.Position.X) / 2 - place.X : 0;
        _turned += Math.Clamp(wanted - _turned, -Pace * Time.StepDelta, Pace * Time.StepDelta);
        Transform.Position = new Vector3(place.X + _turned, Math.Min(place.Y, Math.Max(hall.Y + Calm, feet.Y - Slack)), place.Z);
        var isFight = !boss.isEnemyWaitUpdate && !boss.isAlreadyDie && !hero.isDieing && feet.X > hall.X;
        hero.camRig.Target = showsBoth || isFight ? Transform : hero.camTarget;
    }
}
