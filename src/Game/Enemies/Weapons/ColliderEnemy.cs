namespace Duskfable.Game;

/// <summary>A part of an enemy that can be struck like the enemy itself.</summary>
public class ColliderEnemy : Component
{
    public EnemyBase enemybase;

    protected override void Created() => enemybase = Entity.Parent!.Need<EnemyBase>();

    public void Hit(Vector2 point) => enemybase.Hit(
        CharacterStatsInGame.Instance.GetPlayerDamage(), Transform.Position,
        isMainDMG: true, isChacChanCrit: false, isChetChemPri: false, isDashChet: false, isHit: false);
}
