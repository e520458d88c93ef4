namespace Duskfable.Game;

/// <summary>How the hero's attacks reach an enemy. A hit only lowers health; the death comes with the next physics step.</summary>
public abstract partial class EnemyBase
{
    private const int MostStacks = 5;
    private const int SureCriticalFactor = 3;
    private const float BlowSeconds = 0.35f;
    /// <summary>So many cuts in a row throw it back. Then it grits its teeth, until it has had the time for a blow of its own.</summary>
    private const int MostReels = 3;
    private const float RowSeconds = 2;
    private const float GrittedSeconds = 2.4f;

    /// <summary>Stacks of hits, which some equipment rewards.</summary>
    internal float stackDamageTimer;
    internal int currentStackHit;
    /// <summary>When the last dash and the last slash struck.</summary>
    internal float timeBiChem1, timeBiChem2;

    private int _reels;
    private float _lastReel, _grittedUntil;

    /// <summary>No blade stops it: some never, others for a moment after they have been thrown back too often.</summary>
    public bool StandsFast => !feelsBlades || isHeavy || Time.Now < _grittedUntil;

    public virtual void TakeDamage(int damage)
    {
        currentHealth -= Counted(damage);
        struckTime = Time.Now;
    }

    /// <summary>What a blow takes after all that makes it heavier.</summary>
    protected virtual int Counted(int damage) => damage;

    /// <summary>A blade has met it: small ones are thrown back and lose what they were about to do.</summary>
    protected void FeelBlade(bool isDash)
    {
        if (currentHealth > 0 && GivesWay())
            Reel(isDash);
    }

    /// <summary>It lets itself be thrown back once more.</summary>
    private bool GivesWay()
    {
        if (StandsFast)
            return false;
        _reels = Time.Now < _lastReel + RowSeconds ? _reels + 1 : 1;
        _lastReel = Time.Now;
        if (_reels == MostReels)
        {
            _reels = 0;
            _grittedUntil = Time.Now + GrittedSeconds;
        }
        return true;
    }

    protected virtual void Reel(bool isDash) { }

    /// <summary>Nothing hurts the dead, nor a boss who gathers power.</summary>
    internal virtual bool Ignores => currentHealth <= 0 || isTuSkillChung;

    /// <summary>Nothing of that kind hurts it now. Soldiers who count hits know only a shield (<see cref="EnemyGround.BVed"/>).</summary>
    protected virtual bool IsSafeFrom(HitKind kind) => false;

    /// <summary>
    /// Whatever hurts it asks here first, and may ask again on its way. From whoever guards himself it glances off with sparks; then nothing else
    /// happens.
    /// </summary>
    /// <param name="damage">Before luck, equipment and armour; 0 where only elements take hold.</param>
    /// <param name="style">How its number would look.</param>
    protected virtual bool Lets(HitKind kind, int damage, HudStyle style = HudStyle.Trang)
    {
        if (!IsSafeFrom(kind))
            return true;
        EffectController.Instance.ToeLua(Transform.Position.X, Transform.Position.Y);
        return false;
    }

    // ---- shots and blows ----

    public virtual void Hit(int damage, Vector3 backHitPosition, bool isMainDMG, bool isChacChanCrit, bool isChetChemPri, bool isDashChet, bool isHit)
    {
        if (!Lets(HitKind.Blow, damage) || Ignores)
            return;
        if (isHardMode)
        {
            TakeDamage(1);
            return;
        }
        hitPosition = backHitPosition;
        isChetChem = isChetChemPri;
        isDashChetCheck = isDashChet;

        var spread = Profile.rateDamageRandom;
        if (Stats.isBienHinhXongDuocLifeSteal2s && !isHit && !isChetChemPri && !isDashChet)
            Hero.NinjaLifeSteal(0.02f);
        var outcome = Receive((int)(Rng.Float(1 - spread, 1 + spread) * damage), isMainDMG, isChacChanCrit, isChetChemPri || isDashChet);
        if (Cards.isCloneNormal && AbilityManagerUI.Instance.CloneHitRate * 100 >= Rng.Int(0, 99))
            PrefabManager.Instance.SpawnNormalClone(Transform.Position.Flat());
        ShowHit(outcome);
        if (hbar == null)
            GetHudInfo();
        isNoHeadShot = false;
        if (isChetChemPri || isDashChet)
            FeelBlade(isDashChet);
    }

    /// <summary>One hit with all that the hero's equipment makes of it: how it looks, and what it took.</summary>
    protected (HudStyle Style, int Taken) Receive(int damage, bool isMain, bool isSure, bool isBlow, float perfectRate = -1)
    {
        var dealt = WithBonuses(damage);
        var criticalRoll = Rng.Int(0, 100);
        var headRoll = Rng.Int(0, 100);
        AddStack();
        StealLifeAfterDash();

        (dealt, var style) = IsHeadshot(isMain, headRoll, Rng.Int(0, 100))
            ? (maxHealth, HudStyle.Headshot)
            : Critical(dealt, isMain, isSure, isBlow, criticalRoll, perfectRate);
        var taken = Armoured(dealt);
        TakeDamage(taken);
        if (Profile.isMuoiGiayDuocFreezeBullet)
            EnemyFreezeAbilityItem();
        if (!KillsAtOnce())
            return (style, taken);
        TakeDamage(currentHealth);
        return (HudStyle.Headshot, ShownForKill(taken));
    }

    /// <summary>The number over whoever equipment kills at once.</summary>
    protected virtual int ShownForKill(int taken) => maxHealth;

    /// <summary>Older kinds count their hits: each costs the same share of their health.</summary>
    protected void TakeHits(int hits, int outOf, HudStyle style = HudStyle.Trang)
    {
        var taken = Worth(hits, outOf);
        TakeDamage(taken);
        ShowHit((style, taken));
    }

    /// <summary>The health that so many hits take.</summary>
    protected int Worth(int hits, int outOf) => (int)MathF.Ceiling((float)maxHealth * hits / outOf);

    /// <summary>A perfect hit never falls below its base by more than the spread, and is multiplied.</summary>
    public virtual void HitPefect(int damage)
    {
        if (!Lets(HitKind.Perfect, damage) || Ignores)
            return;
        var dealt = WithBonuses((int)(Rng.Float(1 - Profile.rateDamageRandom, 1) * damage));
        AddStack();
        StealLifeAfterDash();
        isChetChem = true;
        var taken = Armoured((int)(Profile.perfectDamageMulti * dealt));
        TakeDamage(taken);
        if (Profile.isMuoiGiayDuocFreezeBullet)
            EnemyFreezeAbilityItem();
        if (Entity.Tag == GameTags.SummonTower)
            Stage.effController.ToeLua(Transform.Position.X, Transform.Position.Y);
        else
            ShowBlood();
        ChillByChance();
        ShowAfterHit(HudStyle.Perfect, taken);
        FeelBlade(isDash: false);
    }

    /// <summary>Clones, and what abilities let fly.</summary>
    public virtual void HitCloneHoacAbilityBullet(int damage)
    {
        if (!Lets(HitKind.Helper, damage) || Ignores)
            return;
        var rolled = (int)(Rng.Float(1 - Profile.rateDamageRandom, 1) * damage);
        var critical = Stats.GetCritRate() > Rng.Int(0, 100);
        var taken = Armoured(critical ? (int)(Stats.GetCritDMG() * rolled) : rolled);
        TakeDamage(taken);
        ShowBlood();
        ShowAfterHit(critical ? HudStyle.Crit : HudStyle.Trang, taken);
    }

    /// <summary>The hero's plain damage, unchanged.</summary>
    public void HitNormal()
    {
        if (!Lets(HitKind.Bite, Stats.playerDMG) || Ignores)
            return;
        Stage.effController.ToeMau(Transform.Position.X, Transform.Position.Y);
        TakeDamage(Stats.playerDMG);
        ShowAfterHit(HudStyle.Trang, Stats.playerDMG);
    }

    public virtual void Exp()
    {
        if (currentHealth > 0)
            HitNormal();
    }

    // ---- dash and slash, sent by name ----

    public virtual void DashOver()
    {
        if (Time.Now <= timeBiChem1 + BlowSeconds)
            return;
        if (IsHeadshotByDash())
        {
            HitDashHeadShotArtifact();
            isDashChetCheck = true;
            return;
        }
        var artifacts = ArtifactManagerStats.Instance;
        if (artifacts.isDashPerfectDMG && Rng.Int(0, 100) < artifacts.artifactDashPerfectDMGPhanTram)
        {
            HitPefect(SwordDamage);
            isChetChem = false;
            isDashChetCheck = true;
        }
        else
            Hit(SwordDamage, Hero.Transform.Position, isMainDMG: true, isChacChanCrit: false, isChetChemPri: false, isDashChet: true, isHit: false);

        FeelElementsOfBlade(isDash: true);
        Hero.hitDashCount++;
        timeBiChem1 = Time.Now;
    }

    public virtual void DashOver2(Vector3 position)
    {
        if (Time.Now <= timeBiChem2 + BlowSeconds)
            return;
        Hit(SwordDamage, Hero.Transform.Position, isMainDMG: true, isChacChanCrit: false, isChetChemPri: true, isDashChet: false, isHit: false);
        FeelElementsOfBlade(isDash: false);
        timeBiChem2 = Time.Now;
    }

    /// <summary>What cards have put on dash and blade. Only a dash freezes whom ice has just left: cuts would never let him go.</summary>
    protected void FeelElementsOfBlade(bool isDash)
    {
        if (currentHealth <= 0)
            return;
        if (Cards.isDashFire)
            ReceiveBurn();
        if (Cards.isDashPoison)
            ReceivePoison();
        if (Cards.isDashFreeze)
            ReceiveFreeze(isDash);
    }

    /// <summary>What a slash or a dash deals.</summary>
    protected static int SwordDamage => (int)MathF.Ceiling(AbilityManagerUI.Instance.DashDamageIncreaseRate * Stats.GetPlayerDamageSword());

    private bool IsHeadshotByDash()
    {
        if (!CanBeHeadShot)
            return false;
        if (Stats.isCheckHeadShotDashArtifact)
            return true;
        if (!Stats.isDashXongDuocHeadShot)
            return false;
        Stats.isDashXongDuocHeadShot = false;
        return Profile.dashXongDuocHeadShotRate > Rng.Int(0, 100);
    }

    /// <summary>A charging boss is beyond this, too.</summary>
    public void HitDashHeadShotArtifact()
    {
        if (!Lets(HitKind.Beheading, maxHealth, HudStyle.Headshot) || Ignores)
            return;
        TakeDamage(maxHealth);
        ShowNumber(HudStyle.Headshot, maxHealth);
    }

    public void ReceiveSpinDamage(Elemental spinElemental)
    {
        if (currentHealth <= 0)
            return;
        TakeDamageEffect((int)(0.75f * Stats.GetPlayerDamage()), HudStyle.Trang);
        switch (spinElemental)
        {
            case Elemental.Fire: ReceiveBurn(); break;
            case Elemental.Bolt: ReceiveBolt(); break;
            case Elemental.Freeze: ReceiveFreeze(false); break;
            case Elemental.Poison: ReceivePoison(); break;
            case Elemental.Dark: ReceiveDark(); break;
        }
    }

    public void EnemyShowHudMiss()
    {
        if (hbar.Alive() is not { } bar)
            return;
        bar.ShowHpBar();
        ShowNumber(HudStyle.Dodge, 0);
    }

    public virtual void SummonTowerHit() { }

    // ---- the steps of a hit ----

    /// <summary>Only the weakened lose their heads.</summary>
    protected virtual float HeadshotBelow => Stats.hsCheckPercentage;

    private float HealthShare => (float)currentHealth / maxHealth;

    private int WithBonuses(int dealt)
    {
        var sum = dealt
            + (int)MathF.Floor(currentStackHit * dealt * Profile.stackDamageBullet)
            + (int)MathF.Floor(Profile.maxHPPhanTramDamageBullet * maxHealth);
        return isBurn ? sum + (int)MathF.Floor(Profile.increaseDMGBurnRate * dealt) : sum;
    }

    private int Armoured(int dealt) => (int)MathF.Floor(dealt - dealt * damageReducededArmor / 100);

    private void AddStack()
    {
        if (Profile.stackDamageBullet <= 0 && Profile.stackCritBullet <= 0)
            return;
        currentStackHit = Math.Min(currentStackHit + 1, MostStacks);
        stackDamageTimer = Profile.stackCritTimeReset;
    }

    private void CountStacks(float delta)
    {
        if (stackDamageTimer <= 0)
            return;
        stackDamageTimer -= delta;
        if (stackDamageTimer <= 0)
            currentStackHit = 0;
    }

    private void StealLifeAfterDash()
    {
        if (Profile.isDashXongDuocLifeSteal && Stats.dashXongTimer > 0)
            Hero.NinjaLifeSteal(Profile.dashXongLifeStealRate);
    }

    protected virtual bool IsHeadshot(bool isMain, int roll, int artifactRoll)
    {
        if (!CanBeHeadShot)
            return false;
        if (TakeSureHeadshot())
            return true;
        if (isChetChem && Stats.isBienhinhXongChemHeadShot && artifactRoll < ArtifactManagerStats.Instance.artifactBienHinhXongHeadshotPhanTram)
        {
            Stats.isBienhinhXongChemHeadShot = false;
            return true;
        }
        return IsHeadshotByRate(isMain, roll);
    }

    /// <summary>The transformation gives one of these.</summary>
    protected static bool TakeSureHeadshot()
    {
        var isSure = Stats.isBienhinhXongHeadShot;
        Stats.isBienhinhXongHeadShot = false;
        return isSure;
    }

    protected bool IsHeadshotByRate(bool isMain, int roll)
    {
        if (HealthShare > HeadshotBelow)
            return false;
        float rate = Cards.isHeadShot ? Profile.headshotRate : 0;
        if (isMain && Stats.isDashXongDuocHeadShot)
        {
            Stats.isDashXongDuocHeadShot = false;
            rate += Profile.dashXongDuocHeadShotRate;
        }
        if (Profile.isQuaiMauYeuTangHeadshot && hbar != null && HealthShare < Profile.lowHPPercentageSkill)
            rate += Profile.isQuaiMauYeuTangHeadShotRate;
        return rate != 0 && rate > roll;
    }

    private (int, HudStyle) Critical(int dealt, bool isMain, bool isSure, bool isBlow, int roll, float perfectRate)
    {
        if (isMain && !isBlow && TakePerfectHit() || roll <= perfectRate)
            return ((int)(Profile.perfectDamageMulti * dealt), HudStyle.Perfect);
        var critical = (int)((Stats.GetCritDMG() + Profile.stackCritDMGBullet * currentStackHit) * dealt);
        if (isMain && isSure)
            return (critical * SureCriticalFactor, HudStyle.Crit);
        return CriticalRate >= roll || IsCriticalAnyway(isMain) ? (critical, HudStyle.Crit) : (dealt, HudStyle.Trang);
    }

    /// <summary>Percent.</summary>
    protected float CriticalRate => Stats.GetCritRate() + 100 * Profile.stackCritBullet * currentStackHit;

    /// <summary>Some equipment needs no luck while the hero is nearly down, or the enemy frozen.</summary>
    protected virtual bool IsCriticalAnyway(bool isMain)
    {
        if (isMain && isFreeze && Profile.isBanCritTramPhanTramEnemyFreeze)
            return true;
        var nearlyDown = isMain ? Profile.lowHPPercentageSkill - 0.25f : Profile.mauDuoiCritTramPhanTramPercentage;
        return Profile.isMauDuoiDuocCritTramPhanTram && (float)Hero.currentHp / Stats.GetMaxHP() <= nearlyDown;
    }

    /// <summary>The transformation gives two of these.</summary>
    private static bool TakePerfectHit()
    {
        if (!Stats.isBienHinhXongPerfectDMG)
            return false;
        if (++Stats.isBienHinhDuocPerfectDmgCount > 1)
            Stats.isBienHinhXongPerfectDMG = false;
        return true;
    }

    private bool KillsAtOnce() => Profile.killInstanteRate > 0 && !isBoss && !isSuperBoss && currentHealth > 0
        && Profile.killInstanteRate > HealthShare && Rng.Int(0, 100) <= 49;

    // ---- what it looks like ----

    protected void ShowHit((HudStyle Style, int Taken) outcome)
    {
        if (outcome.Style == HudStyle.Headshot)
            Stage.effController.CritX();
        else if (outcome.Style == HudStyle.Crit)
            Stage.effController.Crit();
        if (Entity.Tag == GameTags.SummonTower)
            SummonTowerHit();
        else
        {
            if (Entity.Tag != GameTags.ThachAnh || isGoldDungeonMode)
                ShowBlood();
            ChillByChance();
        }
        ShowAfterHit(outcome.Style, outcome.Taken);
    }

    private void ShowBlood()
    {
        var (x, y) = (Transform.Position.X, Transform.Position.Y);
        if (GoldDungeonManager.Instance != null)
            Stage.effController.AnTien(x, y);
        else
            Stage.effController.ToeMau(x, y);
    }

    private void ChillByChance()
    {
        if (Profile.isBanVaoQuaiNoBang && Profile.banVaoQuaiNoBangRate * 100 > Rng.Int(0, 100))
            PlayerShoot.Instance.CalculateBlastChilling(Transform);
    }

    private void ShowAfterHit(HudStyle style, int taken)
    {
        if (hbar.Alive() is not { } bar)
            return;
        bar.UpdateBar(currentHealth);
        ShowNumber(style, taken);
    }
}
