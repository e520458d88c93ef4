namespace Duskfable.Content;

/// <summary>Fills a width with pieces that are a unit wide each: planks, thorns. Its place is the middle of the rectangle.</summary>
public sealed class PictureRow : Component
{
    private const float ThreadInset = 0.34f;

    public string first = "", last = "";
    public string[] middle = [];
    public int order;
    /// <summary>Where the pieces lie, when not with those of the stage.</summary>
    public string? folder;
    /// <summary>The pieces stand on the rectangle's lower side instead of hanging from its upper one.</summary>
    public bool standing;
    /// <summary>It hangs from above, as everything on a stage does that stands on nothing.</summary>
    public bool threads;

    public Vector2 Size { get; set; } = new(3, 0.5f);

    /// <summary>Bamboo planks to stand on.</summary>
    public static PictureRow Deck(int order) => new()
    {
        first = "platform-left", middle = ["platform-mid", "platform-mid-2"], last = "platform-right", order = order, threads = true,
    };

    protected override void Started()
    {
        // A deck has both its ends, however short it is.
        var count = Math.Max(threads && Size.X > 1 ? 2 : 1, (int)MathF.Round(Size.X));
        var step = Math.Min(Size.X / count, Math.Max(Size.X - 1, 0));
        var left = -Size.X / 2;
        var top = Size.Y / 2;
        for (var i = 0; i < count; i++)
        {
            var name = i == 0 ? first : i == count - 1 ? last : middle[i % middle.Length];
            Entity.Holding(ThingKit.Picture(name, left + i * step, standing ? -top : top, order, folder ?? Skin.FolderOf(name)));
        }
        if (threads)
            Entity.Holding(ThingKit.Thread(left + ThreadInset, top), ThingKit.Thread(-left - ThreadInset, top));
    }
}
