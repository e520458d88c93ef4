namespace Duskfable.Game;

/// <summary>A thing of the stages that a quest shows or hides.</summary>
public class QuestWorldStateChange
{
    public string objectId = "";
    public bool active;
    /// <summary>The change waits until the stage is loaded again, so that nobody sees it happen.</summary>
    public bool applyOnNextSceneLoad;
}
