namespace Duskfable.Game;

/// <summary>Hands the moments of their movements to golem and swordsman.</summary>
public class EnemyGolemEvent : Component
{
    public EnemyGolem golem;

    private static EffectController Effects => EffectController.Instance;

    public void AttackGolem() => golem.GolemAttack();
    public void AttackGolemSpecial() => golem.GolemSpecialAttack();
    public void GolemDash() => golem.GolemDash();
    public void GolemDashSmall() => golem.GolemDashSmall();
    public void BatAudio() => golem.BatAudio();
    public void RungNhe() => Effects.RungDat(3);
    public void RungManh() => Effects.RungDat(2);
    public void RungSieuNhe() => Effects.RungDat(7);
}
