namespace Duskfable.Game;

/// <summary>Marks the way to the seven evenings while tonight's gift still hangs there.</summary>
public class GiftMark : Component
{
    public Entity mark;

    protected override void Frame() => mark.Active = DailyRewardManager.Instance is { isNewLogin: true };
}
