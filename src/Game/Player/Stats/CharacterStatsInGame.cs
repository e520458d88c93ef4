namespace Duskfable.Game;

/// <summary>The hero's numbers in a running stage.</summary>
[Shell]
[Order(StartOrder.Stats)]
public partial class CharacterStatsInGame : Component
{
    public static CharacterStatsInGame Instance;
    public const float DASH_XONG_HEADSHOT_DURATION = 5;

    public CharacterStats characterStats;
    public int maxHp;
    public float AttacKSpeed;
    public int playerDMG;
    public float playerCritRate, playerCritDMG, playerEvasion, damageReduced;
    public float extraBigAttackSpeed, extraSmallAttackSpeed;
    public int totalBanSauDash;
    public bool isBossGietDuocThemMang;
    public float freezeBullet10sTimer;
    public bool isBienhinhXongHeadShot, isBienHinhXongPerfectDMG, isBienhinhXongChemHeadShot;
    public int isBienHinhDuocPerfectDmgCount;
    public bool isDashXongDuocHeadShot;
    public float dashXongHeadShotTimer, bienHinhXongTimer, dashXongTimer, hoiMauTheoGiayTimer, takeDamageTimer, killMonsterTimer,
        dungMotChoTimer;
    public float bigAttackCount, smallAttackCount, bigAttackRate, smallAttackRate;
    public float giamDamageRateAbility, maxHpInGameRate;
    public int critPhatThu3Count;
    public float hsCheckPercentage = 1;
    public bool isCheckHeadShotDashArtifact, isBienHinhXongDuocLifeSteal2s, isBienHinhXongXuyenVaBang;

    protected override void Created() => Instance = this;

    public int GetMaxHP() => maxHp;
    public int GetPlayerDamage() => playerDMG;
    public int GetPlayerDamageSword() => playerDMG;
    public float GetAttackSpeed() => AttacKSpeed;
    public float GetDodge() => 0;
    public float GetCritRate() => playerCritRate;
    public float GetCritDMG() => playerCritDMG;
    public float GetDamageReduced(bool isBossDMG) => 0;
    public int GetIceDamage() => 1;
    public int GetBoltDamage() => 1;
    public int GetFireDamage() => 1;
    public int GetPoisonDamage() => 1;
    public int GetDarkDamage() => 1;
    public float CucHoiMauRate() => 0.15f;
    public float GietLinhHoiMauRate() => 0;
    public float GetDamageExtraRate() => 0;
    public float GetMaxHpRate() => 0;
    public float GetDodgeExtraRate() => 0;
    public float GetCritDMGExtra() => 0;
    public float GetReduceDamagedExtraRate(bool isBossDMG) => 0;
    public bool GetDashXongDuocXuyen() => totalBanSauDash > 0;
    public void ReceiveAbilityEvent() { }
    public void DashXongEvent() { }
    public void BienHinhXongEvent() { }
    public void RebornEvent() { }
    public void CheckHealthHSPercentage() { }
    public void CheckHeadShotDashArtifact() { }
}
