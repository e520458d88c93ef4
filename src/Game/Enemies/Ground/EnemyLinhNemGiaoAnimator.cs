namespace Duskfable.Game;

/// <summary>Hands the moments of his movements to the spearman.</summary>
public class EnemyLinhNemGiaoAnimator : MomentRelay
{
    public EnemyNemGiao enemyNemGiao;

    public void MeleeNemGiao() => enemyNemGiao.LinhNemGiaoMelee();
    public void BanGiao() => enemyNemGiao.Entity.Send("Ban1MuiTen", required: true);
}
