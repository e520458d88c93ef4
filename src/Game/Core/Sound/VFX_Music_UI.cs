namespace Duskfable.Game;

/// <summary>The sounds of the menus.</summary>
public enum VFX_Music_UI
{
    ButtonClick, ClickSelect, ClickBuy, BuySuccess, ClaimSuccess, PopUp, ClickFail, OpenChest, VangHut, GemHut, StaminaHut, EquipItem,
    UnEquipItem, LevelUpItem, TalentRandom, TalentFinish, GoldPurchase, OpenBattlePass, OpenFuse, PlayCampaign, OpenCampaign, OpenSkill,
    OpenInventory,
}
