namespace Duskfable.Game;

/// <summary>What a stage that was won opens on the map of the campaign.</summary>
internal static class StageProgress
{
    private const int StagesInChapter = 15;
    private const int Chapters = 8;

    public static void Win(int stage, int stars)
    {
        if (CloudSaving.Instance.Alive() is not { } store)
            return;
        LevelRewardManager.StageWon();
        var best = stage <= store.levelProgress.Length ? Math.Max(store.levelProgress[stage - 1], stars) : stars;
        CloudSaving.SaveLevel(stage - 1, best);
        if (stage >= MainEventsLog.MAX_LEVEL_CAMPAIGN || CloudSaving.GetInt(CloudSaving.STAGE_PROGRESS) >= stage)
            return;
        CloudSaving.SaveLevel(stage, -1);
        CloudSaving.SetInt(CloudSaving.STAGE_PROGRESS, stage);
        EndChapter(stage);
    }

    /// <summary>The last stage of a chapter opens the next one.</summary>
    public static void EndChapter(int stage)
    {
        if (stage % StagesInChapter == 0 && stage / StagesInChapter is > 0 and <= Chapters)
            CloudSaving.SetInt(CloudSaving.CHAPTER_PROGRESS, stage / StagesInChapter);
    }
}
