namespace Duskfable.Game.Older;

/// <summary>One land of the first chooser. It may ask for scrolls of the land before.</summary>
public class MainSlideLevels : Component
{
    private const int MostScrolls = 45;

    public string bigLevelName = "", requiredKey = "";
    public int requiredValue;
    public SlidingContent content;
    /// <summary>The place of the land for each stage.</summary>
    public float[] target = [];
    public LevelButton firstStage;
    public Label scrollTotal;
    public Entity requirement;

    protected override void Created()
    {
        requirement.Active = requiredKey.Length > 0 && ScrollsOf(requiredKey) < requiredValue;
        if (requirement.Active)
            firstStage.CheckFirstLevel();
    }

    protected override void Enabled()
    {
        var stage = CampaignSize.StagesInChapter;
        while (stage > 1 && Preferences.GetInt($"{bigLevelName}{stage}") != 1)
            stage--;
        content.SlideTo(target[stage - 1]);
    }

    protected override void Started() => scrollTotal.Text = $"{ScrollsOf(bigLevelName)}/{MostScrolls}";

    private static int ScrollsOf(string land) => Enumerable.Range(1, CampaignSize.StagesInChapter).Sum(stage => Preferences.GetInt($"{land}{stage}Scroll"));
}
