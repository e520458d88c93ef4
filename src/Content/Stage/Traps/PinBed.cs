namespace Duskfable.Content;

/// <summary>A row of tailor's pins, which behave as thorns do. Its place is the middle of its rectangle.</summary>
public sealed class PinBed : Component
{
    private const float Height = 0.8f;

    public Vector2 Size { get; set; } = new(3, 1);

    protected override void Created()
    {
        var floor = -Size.Y / 2;
        var count = (int)MathF.Round(Size.X);
        for (var i = 0; i < count; i++)
            Entity.Holding(ThingKit.Picture(i % 2 == 0 ? "pins" : "pins-2", i - count / 2f, floor, WorldOrder.Things, "daylight"));
        Entity.Holding(ThingKit.Harm(GameTags.Trap, new BoxCollider { Size = new Vector2(Size.X - 0.2f, Height) }, 0, floor + Height / 2));
    }
}
