namespace Duskfable.Game;

/// <summary>The red dots on the tabs and lanterns of the menu.</summary>
public class MenuNotifyManager : Component
{
    public static MenuNotifyManager Instance { get => field.Alive()!; private set; }

    /// <summary>By <see cref="NotifyPlace"/>.</summary>
    public Entity[] notifyContainer = [];

    protected override void Created() => Instance = this;

    public void SetNotifyActive(NotifyPlace place) => notifyContainer[(int)place].Active = true;
    public void SetNotifyDisable(NotifyPlace place) => notifyContainer[(int)place].Active = false;

    /// <summary>The same for those who don't know whether the menu is there.</summary>
    public static void Show(NotifyPlace place, bool shown)
    {
        if (Instance is not { } dots)
            return;
        if (shown)
            dots.SetNotifyActive(place);
        else
            dots.SetNotifyDisable(place);
    }
}
