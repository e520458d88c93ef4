namespace Duskfable.Game;

/// <summary>Tells how far the player has come in all, from what is saved anyway.</summary>
public static class AchivementManager
{
    private const int Step = 5;

    public static int ProgressOf(Achivement achievement) => achievement.type switch
    {
        AchivementType.Stages => Stages.Count(stars => stars >= 0),
        AchivementType.Scrolls => Stages.Sum(stars => Math.Max(0, stars)),
        AchivementType.Props => Assets.All<ArtifactData>().Count(ArtifactProgress.IsUnlocked),
        AchivementType.Errands => NPCProfileProgress.CountErrands(),
        AchivementType.Wishes => Scene.First<TalentManager>()?.totalUpgradeCount ?? 0,
        _ => InventoryManager.Instance.itemLevel.Sum(),
    };

    /// <summary>The next step after what is done, or all that there is.</summary>
    public static int RequirementOf(Achivement achievement, int progress) => Math.Min(achievement.most, (progress / Step + 1) * Step);

    private static int[] Stages => CloudSaving.Instance?.levelProgress ?? [];
}
