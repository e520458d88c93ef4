namespace Duskfable.Content;

/// <summary>The bamboo deck of a platform, as wide as it is made. Its middle is at its entity's place; its light line is what one stands on.</summary>
public sealed class Deck : Component
{
    public const float Thickness = 0.5f;

    public Vector2 Size { get; set; } = new(3, Thickness);
    /// <summary>Hangs on threads.</summary>
    public bool hangs = true;

    protected override void Created()
    {
        var count = Math.Max(2, (int)MathF.Round(Size.X));
        var (left, top) = (-count / 2f, Size.Y / 2);
        for (var i = 0; i < count; i++)
        {
            var piece = i == 0 ? "platform-left" : i == count - 1 ? "platform-right" : i % 2 == 0 ? "platform-mid" : "platform-mid-2";
            Entity.Holding(Pieces.Picture(piece, left + i, top, Pieces.Middle, "stage"));
        }
        if (hangs)
            Entity.Holding(Pieces.Thread(left + 0.35f, top), Pieces.Thread(-left - 0.35f, top));
    }
}
