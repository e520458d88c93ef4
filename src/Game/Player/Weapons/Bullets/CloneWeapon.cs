namespace Duskfable.Game;

/// <summary>What a clone throws: the first thing it meets ends it.</summary>
public class CloneWeapon : Component
{
    private const float Foresight = 1.25f;
    private const float LifeSeconds = 2;

    /// <summary>Units a second.</summary>
    public float currentSpeed = 20;
    public int targetMask = GameLayers.ShotTargets;
    /// <summary>The weapon's place after the last step.</summary>
    internal Vector3 previousPosition;

    /// <summary>Game time.</summary>
    private float _end;

    protected override void Enabled()
    {
        previousPosition = Transform.Position;
        _end = Time.Now + LifeSeconds;
    }

    protected override void Frame()
    {
        Transform.Position += Transform.Forward * (Time.Delta * currentSpeed);
        if (Time.Now > _end)
            Pool.Despawn(Entity);
    }

    protected override void PhysicsStep()
    {
        // Two frames may pass between two steps.
        var length = MathF.Max(Time.Delta * currentSpeed * Foresight, Vector3.Distance(previousPosition, Transform.Position));
        var hit = Physics.Ray(previousPosition.Flat(), Transform.Forward.Flat(), length, targetMask);
        previousPosition = Transform.Position;
        if (!hit.Found)
            return;
        hit.Collider!.Get<EnemyBase>()?.HitCloneHoacAbilityBullet(HeroClone.Damage);
        Pool.Despawn(Entity);
    }
}
