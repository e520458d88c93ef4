namespace Duskfable.Game;

/// <summary>What both centaurs share: hooves that kick and carry them forward, and a second collider for the horse's body.</summary>
public abstract class EnemyHorse : EnemyMember
{
    public Transform attackPoint;
    public float meleeDistance = 2, daNguaDistance = 2;
    public float danNguaDashTime = 0.25f, daNguaDashSpeed = 8;
    /// <summary>It kicks ("đá") instead of striking.</summary>
    internal bool isDaNguaAttack;
    /// <summary>The horse's body, where that has a shape of its own.</summary>
    public Collider? colliderExtra;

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

    public void SetUpTarget(Vector3 place) => LookAt(place);
    public void QuaiDash() => Lunge(daNguaDashSpeed, danNguaDashTime);
}
