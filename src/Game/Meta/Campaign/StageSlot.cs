namespace Duskfable.Game;

/// <summary>A place on the road: its number and the scrolls found there, or a lock.</summary>
public class StageSlot : Component
{
    public Button slotButton;
    public Label stageName;
    public Entity slotLock;
    /// <summary>The light of the chosen one.</summary>
    public Entity slotSelect;
    /// <summary>Room for the scrolls, which nobody misses before the stage is won, and the found ones.</summary>
    public Entity stars;
    public Entity[] starComplete = [];

    public RectTransform Rect => (RectTransform)Transform;

    public void SelectSlot() => slotSelect.Active = true;
    public void UnSelectSlot() => slotSelect.Active = false;

    public void ResetSlot()
    {
        UnSelectSlot();
        slotLock.Active = true;
        stars.Active = false;
        foreach (var star in starComplete)
            star.Active = false;
        DisableText();
    }

    public void UnlockStageSlot() => slotLock.Active = false;

    public void UnlockStar(int i)
    {
        stars.Active = true;
        starComplete[i].Active = true;
    }

    public void SetStageName(string name) => stageName.Text = name;
    public void EnableText() => stageName.Entity.Active = true;
    public void DisableText() => stageName.Entity.Active = false;
    public void EnableButton() => slotButton.Usable = true;
    public void DisableButton() => slotButton.Usable = false;
}
