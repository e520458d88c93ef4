namespace Duskfable.Game;

/// <summary>Cards that come without a deal: from equipment, orbs and helpers. And those that appear once their time has come.</summary>
public partial class AbilityManagerUI
{
    /// <summary>Equipment may bring cards into every stage.</summary>
    public void CheckAbilityItem()
    {
        if (CharacterStats.Instance is not { } worn)
            return;
        TakeFromItem(worn.isNhanDuocDanBang, AbilitySupport.Freeze_Bullet);
        TakeFromItem(worn.isNhanDuocDanDark, AbilitySupport.Dark_Bullet);
        TakeFromItem(worn.isNhanDuocDanDoc, AbilitySupport.Poison_Bullet);
        TakeFromItem(worn.isNhanDuocDanLua, AbilitySupport.Fire_Bullet);
        TakeFromItem(worn.isNhanDuocDanSet, AbilitySupport.Bolt_Bullet);
        // More than one of these cards may be held.
        TakeFromItem(worn.isNhanDuocDanXuyen, AbilitySupport.Penetrate, stays: true);
    }

    private void TakeFromItem(bool worn, AbilitySupport kind, bool stays = false)
    {
        if (!worn)
            return;
        Apply(kind);
        // A stage need not have the card among its own.
        if (abilityList.Find(card => card.abilityName == kind) is not { } card)
            return;
        Count(card, "Item");
        Hud.CreateSkillSlot(card.abilityIcon);
        if (!stays)
            abilityList.Remove(card);
    }

    /// <summary>A strong card that a helper in the stage gives.</summary>
    public void PickPremiumAbility(Ability card)
    {
        Apply(card.abilityName);
        Hud.CreateSkillSlot(card.abilityIcon);
        Hud.ShowAbilityPicked(card.Name, card.abilityIcon);
        TakeOut(card);
        Stats.ReceiveAbilityEvent();
        CheckAbilityUpgradeAdded();
        Count(card, "Premium Spin");
    }

    /// <summary>An orb has given this element's sword: its card leaves the pool.</summary>
    public void RemoveSkillSword(Elemental element)
    {
        if (swordSkill[(int)element] is { } card)
        {
            Count(card, "An Vien Ability");
            abilityList.Remove(card);
            Hud.CreateSkillSlot(card.abilityIcon);
            if (card.rareAbilities)
                abilityPremium.Remove(card);
        }
        Stats.ReceiveAbilityEvent();
    }

    /// <summary>Who throws and cuts with the same element may find the card that makes it stronger.</summary>
    public void CheckAbilityUpgradeAdded()
    {
        Add(AbilityUpgrade.Fire, Flags.isBulletFire && Flags.isSwordFire, ref isAddedUpgradeFire);
        Add(AbilityUpgrade.Poison, Flags.isBulletPoison && Flags.isSwordPoison, ref isAddedUpgradePoison);
        Add(AbilityUpgrade.Lighting, Flags.isBulletBolt && Flags.isSwordBolt, ref isAddedUpgradeLighting);
        Add(AbilityUpgrade.Dark, Flags.isBulletDark && Flags.isSwordDark, ref isAddedUpgradeDark);
        Add(AbilityUpgrade.Ice, Flags.isBulletFreeze && Flags.isSwordFreeze, ref isAddedUpgradeIce);
    }

    private void Add(AbilityUpgrade upgrade, bool earned, ref bool isAdded)
    {
        if (!earned || isAdded)
            return;
        isAdded = true;
        abilityList.Add(abilityUpgrade[(int)upgrade]);
        abilityPremium.Add(abilityUpgrade[(int)upgrade]);
    }
}
