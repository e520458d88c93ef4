namespace Duskfable.Game;

/// <summary>Bonuses of a moment: after a hit, a kill, a dash or a transformation, or while he stands still.</summary>
public partial class CharacterStatsInGame
{
    public const float DASH_XONG_HEADSHOT_DURATION = 5;
    private const float AfterDashSeconds = 3;
    private const float AfterTransformationSeconds = 3;
    private const float ShieldSeconds = 2;

    // ---- seconds that are left ----

    public float takeDamageTimer, killMonsterTimer, dashXongTimer, bienHinhXongTimer, dashXongHeadShotTimer;
    /// <summary>Seconds until the next freezing shot, and until the next healing.</summary>
    public float freezeBullet10sTimer, hoiMauTheoGiayTimer;
    /// <summary>How long he has stood still.</summary>
    public float dungMotChoTimer;

    // ---- perks that wait for the next hit ----

    /// <summary>Shots left that pierce after a dash.</summary>
    public int totalBanSauDash;
    /// <summary>A boss's death gives a life.</summary>
    public bool isBossGietDuocThemMang;
    public bool isDashXongDuocHeadShot, isCheckHeadShotDashArtifact;
    public bool isBienhinhXongHeadShot, isBienHinhXongPerfectDMG, isBienhinhXongChemHeadShot;
    public bool isBienHinhXongDuocLifeSteal2s, isBienHinhXongXuyenVaBang;
    public int isBienHinhDuocPerfectDmgCount, critPhatThu3Count;
    /// <summary>Heads are aimed at once an enemy has no more than this share of his health.</summary>
    public float hsCheckPercentage = 1;

    /// <summary>The next shots pierce.</summary>
    public bool GetDashXongDuocXuyen() => totalBanSauDash > 0;

    private void CountTimers(float seconds)
    {
        CountDown(ref takeDamageTimer, seconds);
        CountDown(ref killMonsterTimer, seconds);
        CountDown(ref freezeBullet10sTimer, seconds);
        CountDown(ref dashXongTimer, seconds);
        if (CountDown(ref dashXongHeadShotTimer, seconds))
            isDashXongDuocHeadShot = false;
        if (Profile.isHoiMauTheoGiay)
            HealOverTime(seconds);
        if (CountDown(ref bienHinhXongTimer, seconds))
            isBienHinhXongDuocLifeSteal2s = isBienHinhXongXuyenVaBang = false;
        if (Profile.isDungMotChoAbility)
            dungMotChoTimer = Hero.stoping ? dungMotChoTimer + seconds : 0;
    }

    private void HealOverTime(float seconds)
    {
        hoiMauTheoGiayTimer -= seconds;
        if (hoiMauTheoGiayTimer > 0)
            return;
        Hero.NinjaLifeSteal(Profile.hoiMauTheoGiayRate);
        hoiMauTheoGiayTimer = Profile.hoiMauTheoGiayCoolDown;
    }

    /// <summary>True in the frame in which the timer runs out.</summary>
    private static bool CountDown(ref float timer, float seconds)
    {
        if (timer <= 0)
            return false;
        timer -= seconds;
        return timer <= 0;
    }

    // ---- what happens in the stage ----

    /// <summary>He has received a card.</summary>
    public void ReceiveAbilityEvent()
    {
        AbilityManagerUI.Instance.totalAbility++;
        // What he wears may give him more health for each card.
        Hero.UpdateHealthBar();
        if (Profile.isNhanAbilityDuocHoiHp)
            Hero.NinjaLifeSteal(1);
    }

    public void DashXongEvent()
    {
        if (Profile.isDashDuocXuyen)
            totalBanSauDash = CharacterStats.TONG_SO_DAN_BAN_SAU_DASH;
        if (Profile.isDashXongDuocHeadShot)
        {
            isDashXongDuocHeadShot = true;
            dashXongHeadShotTimer = DASH_XONG_HEADSHOT_DURATION;
        }
        if (Artifacts.isDashXongCoKhien)
            Hero.LenKhienBaoVe(ShieldSeconds);
        isCheckHeadShotDashArtifact = false;
        dashXongTimer = AfterDashSeconds;
    }

    public void BienHinhXongEvent()
    {
        if (Profile.isBienHinhDuocKhien)
            Hero.LenKhienBaoVe(ShieldSeconds);
        if (Profile.isBienHinhNoBang)
            PlayerShoot.Instance.CalculateBlastChilling(Hero.Transform);
        if (Profile.isBienHinhNoLua)
            PlayerShoot.Instance.CalculateBlastNormal(Hero.Transform);

        isBienhinhXongHeadShot |= Profile.isBienHinhDuocHeadShot;
        if (Profile.isBienHinhDuocPerfectDMG)
        {
            isBienHinhDuocPerfectDmgCount = 0;
            isBienHinhXongPerfectDMG = true;
        }
        isBienHinhXongDuocLifeSteal2s |= Profile.isBienHinhXongDuocHoiMau2s;
        isBienhinhXongChemHeadShot |= Artifacts.isBienHinhXongChemHeadshot;
        if (Artifacts.isBienHinhXongCoKhien)
            Hero.LenKhienBaoVe(ShieldSeconds);
        isBienHinhXongXuyenVaBang |= Profile.isBienHinhXuyenVaBang;
        bienHinhXongTimer = AfterTransformationSeconds;
    }

    public void RebornEvent() => Hero.deadCount++;

    /// <summary>More shots at once leave heads alone for longer.</summary>
    public void CheckHealthHSPercentage()
    {
        var twice = AbilityManager.Instance.isDoubleBullet;
        var again = AbilityManager.Instance.isMultiShot;
        if (twice || again)
            hsCheckPercentage = twice && again ? 0.4f : 0.5f;
    }

    public void CheckHeadShotDashArtifact() =>
        isCheckHeadShotDashArtifact |= Rng.Int(0, 100) < Artifacts.artifactDashHeadShotPhanTram;
}
