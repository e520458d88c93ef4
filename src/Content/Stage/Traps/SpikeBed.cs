namespace Duskfable.Content;

/// <summary>Stakes over the whole width of a pit. They hurt, and hold whoever has died on them.</summary>
public sealed class SpikeBed : Component
{
    private const float Height = 0.7f;

    /// <summary>Its middle is at the entity's place; stakes are a unit wide.</summary>
    public Vector2 Size { get; set; } = new(3, 1);

    protected override void Created()
    {
        var floor = -Size.Y / 2;
        var count = (int)MathF.Round(Size.X);
        for (var i = 0; i < count; i++)
            Entity.Holding(ThingKit.Picture(i % 2 == 0 ? "spikes" : "spikes-2", i - count / 2f, floor, WorldOrder.Middle, "stage"));

        var nail = ThingKit.Place("nail", 0, floor + Height);
        var points = ThingKit.Harm(GameTags.Trap, new BoxCollider { Size = new Vector2(Size.X - 0.2f, Height) }, 0, floor + Height / 2);
        Entity.Holding(nail, points.With(new DinhBay { connectPoint = nail.Transform }));
    }
}
