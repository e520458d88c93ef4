namespace Duskfable.Game;

/// <summary>A thing of the stages that a quest shows or hides.</summary>
public class QuestWorldStateChange
{
    public string objectId = "";
    public bool active;
    /// <summary>Nobody sees it happen: it is so when the stage is loaded again.</summary>
    public bool applyOnNextSceneLoad;
}
