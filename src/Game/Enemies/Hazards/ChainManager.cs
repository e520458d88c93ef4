namespace Duskfable.Game;

/// <summary>Chains that burst out of the ground for a short time.</summary>
public class ChainManager : Component
{
    public Transform[] chainEndPosition = [];
    public Entity? rockVFX;
    public EnemyColliderDamage[] enemyCollider = [];
    public float lifeTime = 2.5f;

    private float _left;

    protected override void Enabled() => _left = lifeTime;

    protected override void Frame()
    {
        if (MyUtilities.RunsOut(ref _left))
            SetDisable();
    }

    public void SetDamage(EnemyBase enemyBase)
    {
        foreach (var box in enemyCollider)
        {
            box.enemyBase = enemyBase;
            box.damage = enemyBase.enemyDamage;
            Log.Info(box.damage.ToString(), this);
        }
    }

    public void SummonRock()
    {
        if (rockVFX != null)
            foreach (var end in chainEndPosition)
                Pool.Spawn(rockVFX, end.Position - new Vector3(0, 0.5f, 0));
        EffectController.Instance.RungDat(Shakes.Strong);
    }

    public void SetDisable() => Pool.Despawn(Entity);
}
