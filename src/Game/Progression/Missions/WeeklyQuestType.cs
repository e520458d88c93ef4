namespace Duskfable.Game;

/// <summary>What weekly missions count; also the place of each in lists of them.</summary>
public enum WeeklyQuestType { KillEnemies, UpgradeEquiment, PlayCampaign, OpenChest, ForgeEquipment }
