namespace Duskfable.Game;

/// <summary>The training dummy's arrow: aimed at the hero, and always exactly as strong.</summary>
public class SpamDanMuiTenBuNhin : SpamDanMuiTen
{
    protected override Transform Target => NinjaMovementScript.Instance.Transform;

    protected override void Fly(float way)
    {
        if (isDanQuaiBay)
            Transform.Position += dirToPlayer * way;
        else
            base.Fly(way);
    }

    protected override void Expire() => BienMatPool();

    protected override void Hurt() =>
        NinjaMovementScript.Instance.NinjaTakeDamgeNoRandom(damage, Transform.Position.Flat(), enemyBase, false, false);
}
