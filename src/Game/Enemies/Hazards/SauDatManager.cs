namespace Duskfable.Game;

/// <summary>A worm that burrows ahead, a step with each of its movements.</summary>
public class SauDatManager : Component
{
    /// <summary>In one step.</summary>
    public float moveSpeed = 1.2f;
    public float lifeTime = 8;
    public Entity? rockVFX;
    public Collider sauDatCollider;

    private float _left;

    protected override void Enabled() => _left = lifeTime;

    protected override void Frame()
    {
        if (MyUtilities.RunsOut(ref _left))
            Pool.Despawn(Entity);
    }

    public void Move() => Transform.Position += Transform.Right * moveSpeed;

    public void SpamRock()
    {
        if (rockVFX != null)
            Pool.Spawn(rockVFX, Transform.Position - new Vector3(0, 1, 0));
    }

    public void EnableCollider()
    {
        sauDatCollider.Running = true;
        EffectController.Instance.RungDat(Shakes.VeryLight);
    }

    public void DisableCollider() => sauDatCollider.Running = false;
}
