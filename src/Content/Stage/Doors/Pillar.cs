namespace Duskfable.Content;

/// <summary>What is left of a wall over the way through it, as the stage's view draws it. Nobody can climb it.</summary>
public sealed class Pillar : Component
{
    public Vector2 Size { get; set; } = new(2.6f, 8);

    protected override void Created()
    {
        (Entity.Tag, Entity.Layer) = (GameTags.TuongReu, GameLayers.Wall);
        var picture = ThingKit.DoorPicture("pillar", WorldOrder.Scenery);
        picture.Transform.LocalPosition = new Vector3(-Size.X / 2, Size.Y / 2, 0);
        picture.Need<SpriteRenderer>().Size = Size;
        Entity.With(new BoxCollider { Size = Size, Friction = 0 }).Holding(picture);
    }
}
