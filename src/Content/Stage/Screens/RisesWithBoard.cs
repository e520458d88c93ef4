namespace Duskfable.Content;

/// <summary>A screen of the stage, over which the curtain closes; beside the board that opens then, it lies above the curtain.</summary>
internal sealed class RisesWithBoard : Component
{
    public Entity board = null!;

    protected override void Frame()
    {
        if (board.Active)
            Need<Canvas>().Order = (int)ScreenLayer.Wallet;
    }
}
