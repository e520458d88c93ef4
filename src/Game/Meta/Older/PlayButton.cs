namespace Duskfable.Game.Older;

/// <summary>Plays the chosen stage of the first chooser, and shows its scrolls.</summary>
public class PlayButton : Component
{
    public ScrollNumb scrolls;
    public Entity loading;

    private LevelButton? _chosen;

    public void LevelSellected(LevelButton button)
    {
        _chosen.Alive()?.Deselect();
        _chosen = button;
        Entity.Active = scrolls.Entity.Active = true;
        scrolls.ShowStar(Preferences.GetInt(button.Name + "Scroll"));
    }

    public void LevelNotUnlock()
    {
        _chosen.Alive()?.Deselect();
        Entity.Active = scrolls.Entity.Active = false;
    }

    public void PlayLevelSellected() => Stages.Enter(_chosen!.Name, loading);
}
