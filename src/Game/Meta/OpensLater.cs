namespace Duskfable.Game;

/// <summary>A button of the menu that a newcomer doesn't need yet: a seal lies on it until he has won some stages.</summary>
public class OpensLater : Component
{
    public int stages;
    public Entity seal;

    /// <summary>Without a save, as when the menu is tried alone, all are won.</summary>
    public static bool HasWon(int stages) => CloudSaving.Instance == null || CloudSaving.GetInt(CloudSaving.STAGE_PROGRESS) >= stages;

    public bool IsOpen => HasWon(stages) || CloudSaving.GetBool(TutorialManager.AllDone);

    protected override void Started()
    {
        seal.Active = !IsOpen;
        Need<Button>().Usable = IsOpen;
    }
}
