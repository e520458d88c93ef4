using System.Diagnostics.CodeAnalysis;

namespace Duskfable.Content;

/// <summary>Where things stand on their parent. Lengths are canvas units: the screen is 1920 wide and 1080 high.</summary>
public static class Placing
{
    public static RectTransform Rect(this Entity entity) => (RectTransform)entity.Transform;

    /// <summary>
    /// Puts the same spot of the thing and of its parent together, then moves it: inward from a side, to the right and up from the middle.
    /// <c>At(Spot.TopRight, 48, 24)</c> stands 48 from the right edge and 24 below the top.
    /// </summary>
    public static Entity At(this Entity entity, Spot spot, float x = 0, float y = 0)
    {
        var share = new Vector2((int)spot % 3, 2 - (int)spot / 3) / 2;
        var rect = entity.Rect();
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = share;
        rect.AnchoredPosition = new Vector2(share.X == 1 ? -x : x, share.Y == 1 ? -y : y);
        return entity;
    }

    /// <summary>A text that gets a size breaks its lines there and no longer has the size of its words.</summary>
    public static Entity Sized(this Entity entity, float width, float height)
    {
        if (entity.Get<Label>() is { FitsText: true } label)
        {
            label.FitsText = false;
            label.Wrap = true;
        }
        entity.Rect().Size = new Vector2(width, height);
        return entity;
    }

    /// <summary>Fills the parent but for this room at its edges.</summary>
    public static Entity Filling(this Entity entity, float left = 0, float top = 0, float right = 0, float bottom = 0)
    {
        var rect = entity.Rect();
        (rect.AnchorMin, rect.AnchorMax) = (Vector2.Zero, Vector2.One);
        (rect.OffsetMin, rect.OffsetMax) = (new Vector2(left, bottom), new Vector2(-right, -top));
        return entity;
    }

    public static Entity Turned(this Entity entity, float degrees)
    {
        entity.Transform.LocalAngles = new Vector3(0, 0, degrees);
        return entity;
    }

    /// <summary>Turned about the middle of its upper edge, as what hangs there.</summary>
    public static Entity SwungFromTop(this Entity entity, float degrees)
    {
        var rect = entity.Rect();
        rect.AnchoredPosition += (new Vector2(0.5f, 1) - rect.Pivot) * rect.Size;
        rect.Pivot = new Vector2(0.5f, 1);
        return entity.Turned(degrees);
    }

    public static Entity Mirrored(this Entity entity)
    {
        entity.Transform.Scale = new Vector3(-1, 1, 1);
        return entity;
    }

    public static Entity Tinted(this Entity picture, Color colour)
    {
        picture.Need<Image>().Colour = colour;
        return picture;
    }

    public static Entity Hidden(this Entity entity)
    {
        entity.Active = false;
        return entity;
    }

    public static Entity Shown(this Entity entity, bool shown) => shown ? entity : entity.Hidden();

    /// <summary>Hands its first component of this type, or that of what it holds, to whoever works with it.</summary>
    public static Entity Into<T>(this Entity entity, [NotNull] out T? part) where T : class
    {
        part = entity.GetDown<T>(withInactive: true) ?? throw new InvalidOperationException($"{entity.Name} holds no {typeof(T).Name}.");
        return entity;
    }

    /// <inheritdoc cref="Into{T}"/>
    public static Entity Into(this Entity entity, out Entity itself) => itself = entity;

    /// <summary>Has something done as soon as it is pressed: for play controls, which cannot wait for the release.</summary>
    public static Entity OnPress(this Entity entity, Component target, string operation)
    {
        entity.Need<Button>().Pressed.Bind(target, operation);
        return entity;
    }

    /// <summary>Has something done on a click.</summary>
    public static Entity OnClick(this Entity entity, Component target, string operation, object? constant = null)
    {
        entity.Need<Button>().Clicked.Bind(target, operation, constant);
        return entity;
    }
}
