namespace Duskfable.Game;

/// <summary>One evening of the seven: its sheet, which tells what hangs there, and gives it when it is tonight's.</summary>
public class DailyRewardSlot : Component
{
    public Button button;
    /// <summary>The paper.</summary>
    public Image claimImage;
    public Label day;
    /// <summary>How much of each thing hangs there.</summary>
    public Label[] amounts = [];
    public Entity doneDaily, notify;
    public ItemDescriberTouch[] ItemDescriberTouch = [];

    public void WriteAmountsIn(Color ink)
    {
        foreach (var amount in amounts)
            amount.Colour = ink;
    }
}
