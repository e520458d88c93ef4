namespace Duskfable.Game;

/// <summary>Hands the moments of their movements to golem and swordsman.</summary>
public class EnemyGolemEvent : MomentRelay
{
    public EnemyGolem golem;

    public void AttackGolem() => golem.GolemAttack();
    public void AttackGolemSpecial() => golem.GolemSpecialAttack();
    public void GolemDash() => golem.GolemDash();
    public void GolemDashSmall() => golem.GolemDashSmall();
    public void BatAudio() => golem.BatAudio();
}
