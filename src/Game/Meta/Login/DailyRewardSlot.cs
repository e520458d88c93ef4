namespace Duskfable.Game;

/// <summary>One evening of the seven: its sheet, which tells what hangs there, and gives it when it is tonight's.</summary>
public class DailyRewardSlot : Component
{
    public Button button;
    /// <summary>The paper.</summary>
    public Image claimImage;
    public Label day, amount;
    public Entity doneDaily, notify;
    public ItemDescriberTouch[] ItemDescriberTouch = [];
}
