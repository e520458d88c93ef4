namespace Duskfable.Game;

/// <summary>The room with all missions, and its three pages: of the day, of the week, and for ever.</summary>
public class ActivityManager : Component
{
    public static ActivityManager Instance { get => field.Alive()!; private set; }

    public Room activityPopUp;
    public TabStrip pages;
    public Entity notifyDaily, notifyWeekly;

    protected override void Created() => Instance = this;

    /// <summary>It begins with the missions of the day.</summary>
    public void OpenActivityManager()
    {
        DailyMissionButton();
        MenuUIManager.Instance.Open("Missions");
    }

    public void CloseActivityManager() => activityPopUp.Close();

    public void DailyMissionButton() => pages.Select(MissionManagerUI.Daily);
    public void WeeklyMissionButton() => pages.Select(MissionManagerUI.Weekly);
    public void AchivementButton() => pages.Select(MissionManagerUI.ForEver);

    /// <summary>The pages were turned.</summary>
    public void ActivityTabButton(int index)
    {
        AudioManager.Instance?.PlayVFXMusicUI(VFX_Music_UI.ButtonClick);
        MissionManagerUI.Instance.Show(index);
    }
}
