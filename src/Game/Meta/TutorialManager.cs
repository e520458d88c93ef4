namespace Duskfable.Game;

/// <summary>Knows whether a player still has to be shown round the menu. After three stages he has found his way, and offers may open by themselves.</summary>
[Order(StartOrder.Menu)]
public class TutorialManager : Component
{
    /// <summary>The entry of the save that says that there is nothing left to show.</summary>
    public const string AllDone = "firstTimeTutorial";

    private const int StagesToLearn = 3;

    protected override void Started() => OnInit();

    public void OnInit()
    {
        if (!CloudSaving.GetBool(AllDone) && CloudSaving.GetInt(CloudSaving.STAGE_PROGRESS) >= StagesToLearn)
            CloudSaving.SetBool(AllDone, true);
    }
}
