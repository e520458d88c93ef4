namespace Duskfable.Game.Older;

/// <summary>The land of the chapter on show: at first of the one that the player has reached.</summary>
public class StoryCanvas : Component
{
    public Entity[] maps = [];
    public TabStrip chapters;
    public int stagesInChapter = 20;

    protected override void Enabled()
    {
        var reached = 0;
        for (var chapter = 1; chapter < maps.Length; chapter++)
            if (Stages.StateOf(chapter * stagesInChapter + 1) >= 0)
                reached = chapter;
        Show(reached);
        chapters.Select(reached);
    }

    public void Show(int chapter)
    {
        for (var i = 0; i < maps.Length; i++)
            maps[i].Active = i == chapter;
    }
}
