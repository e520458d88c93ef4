namespace Duskfable.Game;

/// <summary>Stands between a boss, two levels up, and what feeds his charge, one level down.</summary>
public class DamageTriggerManager : Component
{
    private DamageTrigger? _trigger;

    private Entity Owner => Entity.Parent!.Parent!;

    protected override void Started()
    {
        _trigger = Entity.Child(0).Need<DamageTrigger>();
        _trigger.enemyBase = Owner.Get<EnemyGround>();
        _trigger.OnTriggeredBreak.Add(OnHandleTriggerHit);
    }

    protected override void Enabled()
    {
        if (_trigger != null)
            _trigger.Entity.Active = true;
    }

    private void OnHandleTriggerHit(bool isBackHit) => Owner.Need<EnemyBase>().BreakTu(isBackHit);
}
