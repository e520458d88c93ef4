namespace Duskfable.Game;

/// <summary>The spearman throws far and thrusts near.</summary>
public class EnemyNemGiao : EnemyMember
{
    public Entity muiTen;
    public Transform GunHead, meleePoint;
    internal const int playerTargetMask = GameLayers.HurtBoxes;
    public float visionMelee = 2.5f;
    public float attackDuration = 1.9f, attackDuration2 = 1.2f;

    public override void ChargeToAttack() => StrikeOrThrow(visionMelee, attackDuration2, attackDuration);

    // ---- moments of his movements ----

    public void LinhNemGiaoMelee()
    {
        StrikeAhead(meleePoint, visionMelee, mask: playerTargetMask);
        Log.Info($"{hit.Entity?.Name}", this);
    }

    public void Ban1MuiTen() => BanMuiTen();
    public void BanMuiTen() => ShootArrow(muiTen, GunHead);
}
