namespace Duskfable.Game;

/// <summary>What both centaurs share: hooves that kick and carry them forward, and a second collider for the horse's body.</summary>
public abstract class EnemyHorse : EnemyMember
{
    public Transform attackPoint;
    public float meleeDistance = 2, daNguaDistance = 2;
    internal const float danNguaDashTime = 0.25f, daNguaDashSpeed = 8;
    /// <summary>It kicks ("đá") instead of striking.</summary>
    internal bool isDaNguaAttack;
    internal Collider? colliderExtra;

    protected override void Enabled()
    {
        base.Enabled();
        SetHorse(true);
    }

    public override void DieDifferent()
    {
        base.DieDifferent();
        SetHorse(false);
    }

    private void SetHorse(bool solid)
    {
        if (colliderExtra != null)
            colliderExtra.Running = solid;
    }

    public void QuaiDash() => Lunge(daNguaDashSpeed, danNguaDashTime);
}
