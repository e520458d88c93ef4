namespace Duskfable.Game;

/// <summary>What each card does.</summary>
public partial class AbilityManagerUI
{
    private const float HitRateWithMoreShots = 0.03f;
    private const float KillHeal = 0.03f;
    private const float UpgradedFreezeSeconds = 2.5f;
    private const int HeadShotPercent = 5;

    private void Apply(AbilitySupport kind)
    {
        if (IsResisted(kind))
            return;
        switch (kind)
        {
            case AbilitySupport.Double_Bullet: ApplyDoubleBullet(); break;
            case AbilitySupport.Three_Direction: Flags.isThreeDirection = true; break;
            case AbilitySupport.Multi_Shot: ApplyMultiShot(); break;
            case AbilitySupport.Ricochet: Flags.isRicochet = true; break;
            case AbilitySupport.Penetrate: Flags.maxXuyen++; break;
            case AbilitySupport.Bounce_Wall: Flags.isBounceWall = true; break;
            case AbilitySupport.Head_Shot:
                Flags.isHeadShot = true;
                CharacterStats.Instance.headshotRate = HeadShotPercent;
                break;

            case AbilitySupport.Fire_Bullet: Flags.isBulletFire = true; break;
            case AbilitySupport.Poison_Bullet: Flags.isBulletPoison = true; break;
            case AbilitySupport.Bolt_Bullet: Flags.isBulletBolt = true; break;
            case AbilitySupport.Freeze_Bullet: Flags.isBulletFreeze = true; break;
            case AbilitySupport.Dark_Bullet: Flags.isBulletDark = true; break;

            case AbilitySupport.Chilling_Blast: Flags.isChillingBlast = true; break;
            case AbilitySupport.Normal_Blast: Flags.isNormalBlast = true; break;
            case AbilitySupport.Shield: Flags.isShield = true; break;
            case AbilitySupport.Clone_Normal: Flags.isCloneNormal = true; break;
            case AbilitySupport.Clone_Wukong: Flags.isCloneWukong = true; break;

            // The rates are changes of the pause; the numbers of the stage count how much faster he is.
            case AbilitySupport.Attack_Speed_Big: Stats.extraBigAttackSpeed -= attackSpeedBigRate; break;
            case AbilitySupport.Attack_Speed_Small: Stats.extraSmallAttackSpeed -= attackSpeedSmallRate; break;
            case AbilitySupport.Attack_Small: Stats.smallAttackCount++; break;
            case AbilitySupport.Attack_Big: Stats.bigAttackCount++; break;
            case AbilitySupport.Crit_Big: AddCritical(1); break;
            case AbilitySupport.Crit_Small: AddCritical(0.5f); break;
            case AbilitySupport.Berserk: Flags.isBerserk = true; break;
            case AbilitySupport.Max_Hp: MaxHp(); break;
            case AbilitySupport.Damage_Reduced: Stats.damageReduced += DamageReducded; break;
            case AbilitySupport.Kill_Life_Steal: Stats.killLifeStealInGameRate += KillHeal; break;

            case AbilitySupport.Dash_Cooldown: Hero.DashCoolDown -= DashCoolDownSecondsGiam; break;
            case AbilitySupport.Dash_Damage: DashDamageIncreaseRate = 2; break;
            case AbilitySupport.Dash_Fire: Flags.isDashFire = true; break;
            case AbilitySupport.Dash_Poison: Flags.isDashPoison = true; break;
            case AbilitySupport.Dash_Freeze: Flags.isDashFreeze = true; break;

            case AbilitySupport.Sword_Fire: GiveSword(Elemental.Fire); break;
            case AbilitySupport.Sword_Freeze: GiveSword(Elemental.Freeze); break;
            case AbilitySupport.Sword_Poison: GiveSword(Elemental.Poison); break;
            case AbilitySupport.Sword_Bolt: GiveSword(Elemental.Bolt); break;
            case AbilitySupport.Sword_Dark: GiveSword(Elemental.Dark); break;

            case AbilitySupport.Upgrade_Fire: Flags.isUpgradeFire = true; break;
            case AbilitySupport.Upgrade_Poison: Flags.isUpgradePoison = true; break;
            case AbilitySupport.Upgrade_Lighting: Flags.isUpgradeLighting = true; break;
            case AbilitySupport.Upgrade_Dark: Flags.isUpgradeDark = true; break;
            case AbilitySupport.Upgrade_Ice:
                Flags.isUpgradeIce = true;
                freezeTime = UpgradedFreezeSeconds;
                break;
        }
    }

    /// <summary>A card does nothing on a stage whose enemies do not feel its element.</summary>
    private static bool IsResisted(AbilitySupport kind) => MapBuffManager.Instance.khangBuff switch
    {
        KhangBuff.Lua => kind is AbilitySupport.Fire_Bullet or AbilitySupport.Dash_Fire,
        KhangBuff.Doc => kind is AbilitySupport.Poison_Bullet or AbilitySupport.Dash_Poison,
        KhangBuff.Set => kind is AbilitySupport.Bolt_Bullet,
        KhangBuff.Dark => kind is AbilitySupport.Dark_Bullet,
        KhangBuff.Bang => kind is AbilitySupport.Freeze_Bullet or AbilitySupport.Dash_Freeze,
        _ => false,
    };

    /// <summary>An element that the enemies resist, or monkey kings for who calls no clones, or calls them already.</summary>
    internal static bool DoesNothing(Ability card) => IsResisted(card.abilityName)
        || card.abilityName == AbilitySupport.Clone_Wukong && (Flags.isCloneWukong || !Flags.isCloneNormal && !CharacterStats.Instance.isGietQuaiDcClone);

    public void ApplyDoubleBullet()
    {
        Flags.isDoubleBullet = true;
        PayForMoreShots(DoubleGiamDamageRate);
    }

    public void ApplyMultiShot()
    {
        Flags.isMultiShot = true;
        Stats.AttacKSpeed *= MultiShotAttackSpeedRate;
        PayForMoreShots(MultiShotGiamDamageRate);
        Hero.FiCoolDown = Stats.GetAttackSpeed();
    }

    private void PayForMoreShots(float damageRate)
    {
        Stats.giamDamageRateAbility += damageRate;
        Stats.CheckHealthHSPercentage();
        CloneHitRate = HitRateWithMoreShots;
    }

    private void AddCritical(float share)
    {
        Stats.playerCritRate += share * CritRate;
        Stats.playerCritDMG += share * 0.4f;
    }

    /// <summary>Gives more health to the end of the stage, and heals as much at once.</summary>
    public void MaxHp()
    {
        var before = Hero.WholeHp;
        Stats.maxHpInGameRate += maxHpRate;
        Hero.currentHp += Hero.WholeHp - before;
        Hero.currentHpText.Text = Hero.currentHp.ToString();
        Hero.UpdateHealthBar();
    }

    /// <summary>An orb no longer offers what a card has given.</summary>
    private static void GiveSword(Elemental element)
    {
        Flags.GiveSword(element);
        SwordManager.Instance?.elementalList.Remove(element);
    }
}
