namespace Duskfable.Game;

/// <summary>
/// The powder man is full of crackers: whoever of the bomb carriers touches him goes off at once ("nổ"). What strikes him makes him burst,
/// which harms nobody.
/// </summary>
public class QuatNo : Component
{
    private static readonly List<Collider> Touched = [];

    public Animator anim;
    /// <summary>His crackers.</summary>
    public Entity burst;

    /// <summary>He feels whom he touches: enemies pass each other without a contact.</summary>
    protected override void PhysicsStep()
    {
        if (!HeroWatch.IsNear(Transform))
            return;
        var body = Need<Collider>().Bounds;
        Physics.BoxAll(body.Centre, body.Size, Touched, GameLayers.Enemies);
        foreach (var collider in Touched)
            collider.Alive()?.Entity.Send("AttackNo");
    }

    public void Hit() => Exp();
    public void DashOver() => Exp();
    public void DashOver2() => Exp();

    public void Exp()
    {
        if (burst.Active)
            return;
        burst.Active = true;
        anim.Set("Die");
        Need<Collider>().Running = Running = false;
    }
}
