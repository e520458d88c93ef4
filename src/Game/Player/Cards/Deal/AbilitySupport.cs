namespace Duskfable.Game;

/// <summary>The kinds of cards. Their numbers stand in stored data.</summary>
public enum AbilitySupport
{
    Double_Bullet, Three_Direction, Ricochet, Penetrate, Bounce_Wall, Head_Shot,
    Fire_Bullet, Poison_Bullet, Bolt_Bullet, Freeze_Bullet, Dark_Bullet,
    Chilling_Blast, Normal_Blast, Shield,
    Attack_Speed_Big, Attack_Speed_Small, Attack_Small, Attack_Big, Multi_Shot, Max_Hp, Crit_Big, Crit_Small,
    Dash_Cooldown, Dash_Damage, Dash_Fire, Dash_Poison, Kill_Life_Steal,
    Sword_Fire, Sword_Freeze, Sword_Poison, Sword_Bolt, Sword_Dark,
    Damage_Reduced, Berserk, Dash_Freeze, Clone_Normal, Clone_Wukong,
    Upgrade_Fire, Upgrade_Poison, Upgrade_Lighting, Upgrade_Dark, Upgrade_Ice,
    /// <summary>How many there are; no card.</summary>
    TOTAL,
}
