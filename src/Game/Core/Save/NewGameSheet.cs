namespace Duskfable.Game;

/// <summary>Asks before an old game makes way for a new one, and names what there is to lose. Who has nothing yet begins at once.</summary>
public class NewGameSheet : Component
{
    public PaperPanel paper;
    public Label words;

    public void Ask()
    {
        var lost = Lost().ToArray();
        if (lost.Length == 0)
        {
            CloudSaving.Instance.ResetPlayer();
            CloudSaving.Instance.TapToPlayButton();
            return;
        }
        words.Text = $"You'll lose your {Enumeration.Of(lost)}, here and in the cloud.{Kept()}";
        paper.Open();
    }

    private static IEnumerable<string> Lost()
    {
        if (CloudSaving.Instance.levelProgress.Any(static state => state > CloudSaving.OpenStage))
            yield return "stages";
        if (CloudSaving.ReadRecords<ItemSave>(CloudSaving.INVENTORY).Count > 0)
            yield return "gear";
        if (QuestController.GetQuestSaveProgressScore(CloudSaving.GetLocalQuestSaveJson()) > 0)
            yield return "errands";
        ArtifactProgress.EnsureArtifactCatalogLoaded();
        if (ArtifactProgress.ArtifactCatalog.Exists(static artifact => ArtifactProgress.GetFragments(artifact) > 0))
            yield return "artifacts";
        if (CloudSaving.ReadRecords<TalentData>(CloudSaving.TALENT_LIST_DATA).Exists(static talent => talent.currentLevel > 0))
            yield return "wishes";
        if (CloudSaving.GetInt(CloudSaving.PLAYER_GOLD) > 0)
            yield return "gold";
        if (CloudSaving.GetInt(CloudSaving.PLAYER_GEM) > 0)
            yield return "gems";
        if (CloudSaving.GetInt(CloudSaving.PLAYER_KEY) > 0 || CloudSaving.GetInt(CloudSaving.PLAYER_KEY_RARE) > 0)
            yield return "keys";
        if (CloudSaving.ReadCounts(CloudSaving.PLAYER_FRAGMENT, CharacterStats.Slots).Any(static count => count > 0))
            yield return "material";
    }

    private static string Kept() => (CloudSaving.HasPass, AdsController.IsNoAdsActive()) switch
    {
        (true, true) => " Passes and ad-free days stay.",
        (true, false) => " Passes stay.",
        (false, true) => " Ad-free days stay.",
        _ => "",
    };
}
