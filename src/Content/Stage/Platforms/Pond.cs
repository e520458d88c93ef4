namespace Duskfable.Content;

/// <summary>
/// Deep water that fills its size: it carries a swimmer at its surface, and lets him out at both banks. It can also rise from its ground as
/// soon as it is shown.
/// </summary>
public sealed class Pond : Component
{
    private const float Bank = 2;
    private const float Waterline = 0.5f;
    /// <summary>The height of the waves.</summary>
    private const float Crest = 0.625f;
    /// <summary>The waves reach so far down.</summary>
    private const float Depth = 0.53f;
    /// <summary>Water that rises begins with this depth.</summary>
    private const float Least = 1.4f;
    /// <summary>Water rises by so much in a second.</summary>
    private const float Rise = 2;

    public bool rises;
    /// <summary>He may jump out of it anywhere, not only at its banks.</summary>
    public bool openSides;
    /// <summary>Of what is not clear water.</summary>
    public Color tint = Color.White;

    private readonly Buoyancy _lift = new();
    private Entity _body = null!, _top = null!;
    private float _height;

    public Vector2 Size { get; set; } = new(8, 3);

    protected override void Created()
    {
        var top = Size.Y / 2;
        _body = Waters.Sheet("water-body", default, -Size.X / 2, 0);
        _top = Waters.Sheet("water-top", new Vector2(Size.X, Crest), -Size.X / 2, 0);
        _body.Need<SpriteRenderer>().Colour = _top.Need<SpriteRenderer>().Colour = tint;
        // The zones never change while somebody is in them: he would be lost to them.
        Entity.Holding(_body, _top, Zone(GameTags.Water, new Vector2(Size.X, Size.Y - Waterline), new Vector2(0, -Waterline / 2)).With(_lift));
        Fill(rises ? Least : Size.Y);

        if (openSides)
            Entity.Holding(Zone(GameTags.JumpAble, new Vector2(Size.X, 1.4f), new Vector2(0, top - 0.7f)));
        else
            Entity.Holding(
                Zone(GameTags.JumpAble, new Vector2(Bank, 1.4f), new Vector2((Bank - Size.X) / 2, top - 0.7f)),
                Zone(GameTags.JumpAble, new Vector2(Bank, 1.4f), new Vector2((Size.X - Bank) / 2, top - 0.7f)));
    }

    protected override void Frame()
    {
        if (_height < Size.Y)
            Fill(MathF.Min(Size.Y, _height + Rise * Time.Delta));
    }

    private void Fill(float height)
    {
        _height = height;
        var top = height - Size.Y / 2;
        _body.Need<SpriteRenderer>().Size = new Vector2(Size.X, height - Depth);
        _body.Transform.LocalPosition = new Vector3(-Size.X / 2, top - Depth, 0);
        _top.Transform.LocalPosition = new Vector3(-Size.X / 2, top, 0);
        _lift.surface = top;
    }

    private static Entity Zone(string tag, Vector2 size, Vector2 place)
    {
        var zone = ThingKit.Place(tag, place.X, place.Y).With(new BoxCollider { Size = size, Trigger = true });
        (zone.Tag, zone.Layer) = (tag, GameLayers.HeroZone);
        return zone;
    }
}
