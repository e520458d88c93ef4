namespace Duskfable.Game;

/// <summary>The Monkey King's clone: tougher than the others, and it rushes at enemies instead of walking up to them.</summary>
public class WukongClone : HeroCloneMelee
{
    private const int ExtraHp = 3;
    /// <summary>A rush ends so far before the end of the ground.</summary>
    private const float BorderGap = 2;
    /// <summary>A rush ends so far before the enemy.</summary>
    private const float EnemyGap = 1;

    /// <summary>Units a second.</summary>
    public float dashChaseSpeed = 14;
    /// <summary>Shows while it rushes.</summary>
    public Entity? trailFx;

    /// <summary>A dash toward a far enemy has begun, and its clip has come to the rush.</summary>
    internal bool isStartDash, isDashChase;

    protected override int FullHp => base.FullHp + ExtraHp;

    protected override void Enabled()
    {
        base.Enabled();
        isDashChase = false;
        ShowTrail(false);
    }

    protected override void See(Transform enemy)
    {
        base.See(enemy);
        if (MyUtilities.DistanceVector2(Transform.Position.Flat(), enemy.Position.Flat()) <= MyUtilities.Square(cloneMeleeRange))
            return;
        cloneAnimator.Set("Dash");
        isStartDash = true;
    }

    /// <summary>The dash clip has come to the rush.</summary>
    public void SetDashChase()
    {
        isDashChase = true;
        ShowTrail(true);
    }

    protected override void Approach()
    {
        if (!isDashChase || target == null)
            return;
        var goal = Transform.Position with { X = target.Position.X };
        if (MayDash && Vector3.Distance(Transform.Position, goal) >= EnemyGap)
            GoTo(goal, dashChaseSpeed);
    }

    protected override bool MayDash => Vector2.Distance(Transform.Position.Flat(), FacesLeft ? boOutL : boOutR) >= BorderGap;

    public override void ChaseEnemy()
    {
        var reached = isStartDash ? Physics.Ray(Transform.Position.Flat(), Ahead, cloneMeleeRange, enemyLayer, IsFighter).Collider : InReach;
        if (reached is null)
            return;
        if (isDashChase && reached.Get<EnemyBase>() is { } enemy)
        {
            enemy.HitCloneHoacAbilityBullet(Damage);
            isDashChase = isStartDash = false;
            ShowTrail(false);
        }
        BeginAttack();
    }

    private void ShowTrail(bool shown)
    {
        if (trailFx != null)
            trailFx.Active = shown;
    }
}
