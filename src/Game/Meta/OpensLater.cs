namespace Duskfable.Game;

/// <summary>A button of the menu that a newcomer doesn't need yet: a seal lies on it until he has won some stages.</summary>
public class OpensLater : Component
{
    public int stages;
    public Entity seal;

    protected override void Started()
    {
        var isOpen = CloudSaving.Instance == null || CloudSaving.GetBool(TutorialManager.AllDone) || CloudSaving.GetInt(CloudSaving.STAGE_PROGRESS) >= stages;
        seal.Active = !isOpen;
        Need<Button>().Usable = isOpen;
    }
}
