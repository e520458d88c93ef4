namespace Duskfable.Game.Older;

/// <summary>The land that the player has reached.</summary>
public class StoryCanvas : Component
{
    private const int StagesInChapter = 20;

    public Entity[] maps = [];

    protected override void Enabled()
    {
        var reached = 0;
        for (var chapter = 1; chapter < maps.Length; chapter++)
            if (Stages.StateOf(chapter * StagesInChapter + 1) >= 0)
                reached = chapter;
        for (var chapter = 0; chapter < maps.Length; chapter++)
            maps[chapter].Active = chapter == reached;
    }
}
