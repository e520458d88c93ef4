namespace Duskfable.Game;

/// <summary>Water carries the hero: it lifts him to its surface, and holds him there softly.</summary>
public class Buoyancy : Component
{
    private const float Lift = 14;
    private const float MostDepth = 2.2f;
    private const float Calming = 0.12f;

    /// <summary>The height at which his middle floats, from the entity's place.</summary>
    public float surface;

    protected override void TriggerStay(Collider other)
    {
        if (other.Tag != GameTags.Soul || NinjaMovementScript.Instance is not { Swimming: true, isDieing: false } hero)
            return;
        var depth = MathHelper.Clamp(Transform.Position.Y + surface - hero.Transform.Position.Y, -0.5f, MostDepth);
        var body = hero.myRigid2D;
        var weight = -Physics.Gravity.Y * body.GravityFactor;
        body.AddForce(new Vector2(0, weight + Lift * depth));
        body.Velocity -= new Vector2(0, body.Velocity.Y * Calming);
    }
}
