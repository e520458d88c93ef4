namespace Duskfable.Game;

/// <summary>The hero's numbers in a running stage.</summary>
[Shell]
[Order(StartOrder.Stats)]
public partial class CharacterStatsInGame : Component
{
    public static CharacterStatsInGame Instance;

    public int playerDMG, maxHp;
    public float AttacKSpeed, damageReduced, takeDamageTimer;
    public int totalBanSauDash;
    public bool isBossGietDuocThemMang;

    public int GetMaxHP() => maxHp;
    public float GetDodge() => 0;
    public float GetAttackSpeed() => AttacKSpeed;
    public float GetDamageReduced(bool isBossDMG) => 0;
    public void CheckHeadShotDashArtifact() { }
    public void DashXongEvent() { }
    public void BienHinhXongEvent() { }
    public void RebornEvent() { }
}
