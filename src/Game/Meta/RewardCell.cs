namespace Duskfable.Game;

/// <summary>A reward on its cord, with its name.</summary>
public class RewardCell : Component
{
    public ReceiveItemSlot slot;
    public Label title;
    public Group group;
}
