namespace Duskfable.Game;

/// <summary>The way out of the dungeons' page.</summary>
public class EventManager : Component
{
    public void CloseEventButton()
    {
        MenuUIManager.instance.MainMenuButton(MenuUIManager.Home);
        MenuNotifyManager.Show(NotifyPlace.Event, false);
    }
}
