namespace Duskfable.Game;

/// <summary>A flask in a high arc. It bursts on whatever it touches; when the arc is over it falls like any thing.</summary>
public class ParabolaBullet : EnemyShot
{
    private const float Leash = 25;

    /// <summary>The hero, his clones and the ground.</summary>
    public int playerMask = GameLayers.Sight;
    public float aoeRadius = 0.6f;
    public Entity? impact;
    public float bombUpAngle = 5;
    /// <summary>Arcs in a second.</summary>
    public float bombSpeed = 1;
    public bool isSpin;
    public Transform spriteTransform;
    public float rotateSpeed = 360;

    private Body _body;

    protected override void Created()
    {
        _body = Need<Body>();
        _body.Simulated = false;
    }

    protected override void Disabled() => _body.Simulated = false;

    /// <summary>The place where the shot will come down.</summary>
    public Vector3 Goal { get; private set; }

    /// <summary>Throws it.</summary>
    public void TestTot(Vector3 start, Vector3 end)
    {
        Goal = end;
        Run(Fly(start.Flat(), end.Flat()));
    }

    private IEnumerator<Wait> Fly(Vector2 start, Vector2 end)
    {
        var top = (start + end) / 2 + new Vector2(0, bombUpAngle);
        for (var t = 0f; t < 1;)
        {
            t = Math.Min(1, t + Time.Delta * bombSpeed);
            Transform.Position = Vector2.Lerp(Vector2.Lerp(start, top, t), Vector2.Lerp(top, end, t), t).Deep();
            yield return Wait.Frame;
        }
        _body.Simulated = true;
    }

    protected override void Frame()
    {
        if (isSpin)
            spriteTransform.Turn(new Vector3(0, 0, 1), rotateSpeed * Time.Delta);
        if (MathF.Abs(Transform.Position.X - NinjaMovementScript.Instance.camRig.Transform.Position.X) > Leash)
            Burst();
    }

    protected override void PhysicsStep()
    {
        if (Physics.Circle(Transform.Position.Flat(), aoeRadius, playerMask) is not { } touched)
            return;
        Hurt(touched);
        Burst();
    }

    protected virtual void Hurt(Collider touched)
    {
        if (touched.Tag is GameTags.Player or GameTags.Soul)
            Harm.Hero(damage, Transform.Position.Flat(), enemyBase);
    }

    private void Burst()
    {
        if (impact != null)
            Pool.Spawn(impact, Transform.Position, Quaternion.Identity);
        Pool.Despawn(Entity);
    }
}
