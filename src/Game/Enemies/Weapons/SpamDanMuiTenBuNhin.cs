namespace Duskfable.Game;

/// <summary>The training dummy's arrow: aimed at the hero, and always exactly as strong.</summary>
public class SpamDanMuiTenBuNhin : SpamDanMuiTen
{
    public SpamDanMuiTenBuNhin() => lifeSeconds = 3;

    protected override Transform Target => NinjaMovementScript.Instance.Transform;
    protected override bool FliesInSetTime => true;

    protected override void Expire() => BienMatPool();

    public override void BienMatPool()
    {
        Log.Info(Entity.Name, this);
        base.BienMatPool();
    }

    protected override void Hurt() =>
        NinjaMovementScript.Instance.NinjaTakeDamgeNoRandom(damage, Transform.Position.Flat(), enemyBase, false, false);
}
