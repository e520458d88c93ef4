namespace Duskfable.Content;

/// <summary>Fills a width with pieces that are a unit wide each: planks, thorns. Its place is the middle of the rectangle.</summary>
public sealed class PieceRow : Component
{
    private const float ThreadLength = 30, ThreadWidth = 0.03f, ThreadInset = 0.34f;
    private static readonly Color ThreadColour = new(StageColours.Cream, 0.45f);

    public string first = "", last = "";
    public string[] middle = [];
    public int order;
    /// <summary>The pieces stand on the rectangle's lower side instead of hanging from its upper one.</summary>
    public bool standing;
    /// <summary>It hangs from above, as everything on a stage does that stands on nothing.</summary>
    public bool threads;

    public Vector2? Size { get; set; } = new Vector2(2, 0.5f);

    protected override void Started()
    {
        var size = Size!.Value;
        var count = Math.Max(1, (int)MathF.Round(size.X));
        for (var i = 0; i < count; i++)
        {
            var name = i == 0 ? first : i == count - 1 ? last : middle[i % middle.Length];
            var place = new Vector3(i * size.X / count - size.X / 2, standing ? -size.Y / 2 : size.Y / 2, 0);
            Add(place, new SpriteRenderer { Sprite = Pictures.Find("stage/" + name), Order = order });
        }
        if (!threads) return;
        Thread(ThreadInset - size.X / 2, size.Y / 2);
        Thread(size.X / 2 - ThreadInset, size.Y / 2);
    }

    private void Thread(float x, float y) => Add(new Vector3(x, y + ThreadLength / 2, 0), new SpriteRenderer
    {
        Sprite = Pictures.Find("effects/thread"), Size = new Vector2(ThreadWidth, ThreadLength), Colour = ThreadColour, Order = -5,
    });

    private void Add(Vector3 place, Renderer picture) =>
        Scene.Add(new Entity("piece") { Transform = { LocalPosition = place } }.With(picture), Entity);
}
