namespace Duskfable.Game;

/// <summary>The way out of the dungeons' page. Whoever takes it has seen what waits there, so its dot goes out.</summary>
public class EventManager : Component
{
    public void CloseEventButton()
    {
        MenuUIManager.Instance.MainMenuButton(MenuUIManager.Home);
        MenuNotifyManager.Show(NotifyPlace.Event, false);
    }
}
