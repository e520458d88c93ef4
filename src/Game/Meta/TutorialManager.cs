namespace Duskfable.Game;

/// <summary>Shows a new player round the menu.</summary>
public class TutorialManager : Component
{
    /// <summary>The entry of the save that says that there is nothing left to show.</summary>
    public const string AllDone = "firstTimeTutorial";
}
