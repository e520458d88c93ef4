namespace Duskfable.Game;

/// <summary>The knife thrower lunges as he throws.</summary>
public class Enemy_NemDao : EnemyMember
{
    public Entity muiTen;
    public Transform GunHead;
    public float dashTime = 0.25f;
    public float attackRange = 10;

    public Enemy_NemDao() => currentSpeed = 5;

    public override void ChargeToAttack()
    {
        if (SeesTarget(attackRange))
            Run(Attack("Attack", attackingTime));
    }

    public void Dash() => Lunge(currentSpeed, dashTime);

    public void Ban1MuiTen()
    {
        Dash();
        BanMuiTen();
    }

    public void BanMuiTen() => ShootArrow(muiTen, GunHead);
}
