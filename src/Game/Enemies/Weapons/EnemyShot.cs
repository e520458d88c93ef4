namespace Duskfable.Game;

/// <summary>What enemies throw and shoot. It is pooled; the shooter sets these right after the spawn.</summary>
public abstract class EnemyShot : Component
{
    private const float CrownSize = 0.7f;
    private const float CrownHeight = 0.4f;

    public int damage;
    /// <summary>How heavy it is, as a share of a boss's other blows.</summary>
    public float force = 1;
    internal EnemyBase? enemyBase;

    private Entity? _crown;

    /// <summary>What a crowned one has thrown is deadly, and wears his sign as long as it is.</summary>
    internal void WearCrown(bool isDeadly)
    {
        if (isDeadly && _crown is null && CrownMonsterManager.Instance is { } crowns)
        {
            _crown = Scene.Copy(crowns.GetCrownPrefab(), Entity);
            _crown.Transform.LocalPosition = new Vector3(0, CrownHeight, 0);
            _crown.Transform.Scale = new Vector3(CrownSize);
        }
        if (_crown is not null)
            _crown.Active = isDeadly;
    }
}
