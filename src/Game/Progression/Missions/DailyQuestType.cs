namespace Duskfable.Game;

/// <summary>What a daily mission counts.</summary>
public enum DailyQuestType { Login, OpenChest, PlayCampaign, PlayDungeon, KillEnemies, UpgradeEquiment, ClaimPatrol, ConsumeStamina }
