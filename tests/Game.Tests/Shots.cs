namespace Duskfable.Game.Tests;

internal static class Shots
{
    /// <summary>A plain shot of the hero's meets it, from where he stands.</summary>
    public static void TakeShot(this EnemyBase enemy, int damage, Vector3? from = null) => enemy.Hit(
        damage, from ?? NinjaMovementScript.Instance.Transform.Position,
        isMainDMG: true, isChacChanCrit: false, isChetChemPri: false, isDashChet: false, isHit: false);
}
