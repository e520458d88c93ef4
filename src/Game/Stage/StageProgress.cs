namespace Duskfable.Game;

/// <summary>What a stage that was won opens on the map of the campaign.</summary>
internal static class StageProgress
{
    private const int Chapters = 8;

    /// <summary>All of it reaches the disk together, so a game that dies now has won the stage with what it opens, or not at all.</summary>
    public static void Win(int stage, int stars)
    {
        if (CloudSaving.Instance is not { } store)
            return;
        LevelRewardManager.StageWon();
        var levels = store.levelProgress;
        if (stage < MainEventsLog.MAX_LEVEL_CAMPAIGN && CloudSaving.GetInt(CloudSaving.STAGE_PROGRESS) < stage)
        {
            if (stage < levels.Length)
                levels[stage] = CloudSaving.OpenStage;
            CloudSaving.SetInt(CloudSaving.STAGE_PROGRESS, stage);
            SaveChapter(stage);
        }
        CloudSaving.SaveLevel(stage - 1, stage <= levels.Length ? Math.Max(levels[stage - 1], stars) : stars);
    }

    /// <summary>The last stage of a chapter opens the next one.</summary>
    public static void SaveChapter(int stage)
    {
        if (stage % CampaignSize.StagesInChapter == 0 && stage / CampaignSize.StagesInChapter is > 0 and <= Chapters)
            CloudSaving.SetInt(CloudSaving.CHAPTER_PROGRESS, stage / CampaignSize.StagesInChapter);
    }
}
