namespace Duskfable.Game;

/// <summary>What feeds a boss's charge. Struck down, it breaks the charge; it neither walks nor strikes.</summary>
public class DamageTrigger : EnemyGround
{
    private const float ClosedSeconds = 0.35f;

    /// <summary>Tells whether the last blow came from behind.</summary>
    public EventList<bool> OnTriggeredBreak = new();
    public EnemyGround? enemyBase;
    public Collider boxCollier2D;

    protected override void Enabled()
    {
        base.Enabled();
        if (isInit)
            Close();
    }

    protected override void Started()
    {
        base.Started();
        Close();
    }

    /// <summary>Out of reach for a moment, so that the blow that began the charge does not end it.</summary>
    private void Close()
    {
        if (enemyBase != null)
            dir = enemyBase.dir;
        boxCollier2D.Running = false;
        CallLater(nameof(TurnColliderOn), ClosedSeconds);
    }

    public void TurnColliderOn() => boxCollier2D.Running = true;

    public override void HitBack()
    {
        isBackHit = IsStruckFromBehind;
        if (isBackHit)
            target = LooksLeft ? boInR : boInL;
    }

    public override void iDied()
    {
        Entity.Active = false;
        OnTriggeredBreak.Raise(isBackHit);
        Log.Info(isBackHit.ToString(), this);
    }

    public override void ChargeToAttack() { }
    public override void TurnDirection() { }
}
