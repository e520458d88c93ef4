namespace Duskfable.Game;

/// <summary>Hands the moments of his movements to the mage.</summary>
public class EnemyPhapSuAnimator : Component
{
    public Enemy_PhapSuNguoi enemyPhapSu;

    public void Ban1MuiTen() => enemyPhapSu.Ban1MuiTen();
    public void PhapSuMelee() => enemyPhapSu.PhapSuMeleeAttack();
}
