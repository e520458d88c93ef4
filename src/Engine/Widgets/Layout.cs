namespace Duskfable.Engine.Widgets;

/// <summary>
/// Arranges the children of its entity: a row (each in the middle of its height), a column or a grid, both from the top.
/// Hidden and floating children are left out, and one that stretches along with its parent goes on stretching.
/// This happens before each frame is drawn; <see cref="Now"/> does it at once.
/// </summary>
public class Layout : Component
{
    /// <summary>Text breaks anew when its column gets another width, which changes the heights: that takes a second pass.</summary>
    private const int MostPasses = 4;

    public LayoutKind Kind { get; set; }
    public float Gap { get; set; }
    /// <summary>The size of each place in a grid.</summary>
    public Vector2 Cell { get; set; }
    /// <summary>Of a grid; 0 means as many as there is room for.</summary>
    public int Columns { get; set; }
    /// <summary>Left, top, right, bottom.</summary>
    public (float Left, float Top, float Right, float Bottom) Padding { get; set; }
    /// <summary>Where the children stand when there is more room than they need.</summary>
    public TextAlign Align { get; set; }
    /// <summary>Grows and shrinks with what it holds.</summary>
    public bool FitContent { get; set; }

    private RectTransform Rect => (RectTransform)Transform;

    /// <summary>Lays out everything below and then this.</summary>
    public void Now() => Arrange(Entity);

    /// <summary>Lays out an entity and everything below it, the inner ones first.</summary>
    internal static void Arrange(Entity entity)
    {
        for (var pass = 0; pass < MostPasses && ArrangeOnce(entity); pass++)
        {
        }
    }

    private static bool ArrangeOnce(Entity entity)
    {
        if (entity.Transform is not RectTransform)
            return false;
        var changed = false;
        for (var i = 0; i < entity.ChildCount; i++)
            if (entity.Child(i) is { Active: true, Destroyed: false } child)
                changed |= ArrangeOnce(child);
        foreach (var component in entity.Components)
        {
            if (component is Label { FitsText: true } label)
                changed |= label.Fit();
            else if (component is Layout { Running: true } layout)
                changed |= layout.Place();
        }
        return changed;
    }

    private bool Place()
    {
        var room = Rect.Size - new Vector2(Padding.Left + Padding.Right, Padding.Top + Padding.Bottom);
        var columns = Kind switch
        {
            LayoutKind.Row => int.MaxValue,
            LayoutKind.Column => 1,
            _ => Columns > 0 ? Columns : Math.Max(1, (int)((room.X + Gap + 0.01f) / (Cell.X + Gap))),
        };
        var used = Measure(columns);
        var changed = FitContent && Fit(used - room);
        if (changed)
            room = Rect.Size - new Vector2(Padding.Left + Padding.Right, Padding.Top + Padding.Bottom);

        var share = Align switch { TextAlign.Centre => 0.5f, TextAlign.Right => 1, _ => 0 };
        float left = Padding.Left + (room.X - used.X) * share, x = left, top = Rect.Size.Y - Padding.Top;
        var column = 0;
        for (var i = 0; i < Entity.ChildCount; i++)
        {
            if (!Holds(i, out var child))
                continue;
            var size = Kind == LayoutKind.Grid ? Cell : OwnSize(child);
            var corner = Kind switch
            {
                LayoutKind.Row => new Vector2(x, Padding.Bottom + (room.Y - size.Y) / 2),
                LayoutKind.Column => new Vector2(Padding.Left + (room.X - size.X) * share, top - size.Y),
                _ => new Vector2(x, top - size.Y) + (size - OwnSize(child)) / 2,
            };
            changed |= Put(child, corner);

            x += size.X + Gap;
            if (++column < columns)
                continue;
            (column, x) = (0, left);
            top -= size.Y + Gap;
        }
        return changed;
    }

    /// <summary>The room that the children take together.</summary>
    private Vector2 Measure(int columns)
    {
        var count = 0;
        Vector2 sum = Vector2.Zero, largest = Vector2.Zero;
        for (var i = 0; i < Entity.ChildCount; i++)
        {
            if (!Holds(i, out var child))
                continue;
            var size = OwnSize(child);
            sum += size;
            largest = Vector2.Max(largest, size);
            count++;
        }
        if (count == 0)
            return Vector2.Zero;
        if (Kind == LayoutKind.Row)
            return new Vector2(sum.X + (count - 1) * Gap, largest.Y);
        if (Kind == LayoutKind.Column)
            return new Vector2(largest.X, sum.Y + (count - 1) * Gap);

        var rows = (count + columns - 1) / columns;
        return new Vector2(columns, rows) * (Cell + new Vector2(Gap)) - new Vector2(Gap);
    }

    /// <summary>Grows by this much, but not along a side that follows the parent.</summary>
    private bool Fit(Vector2 missing)
    {
        if (Stretches(Rect, true))
            missing.X = 0;
        if (Stretches(Rect, false))
            missing.Y = 0;
        if (missing.LengthSquared() < 0.0001f)
            return false;
        Rect.SizeDelta += missing;
        return true;
    }

    private bool Put(RectTransform child, Vector2 corner)
    {
        var size = child.Size;
        var place = corner + child.Pivot * size - Rect.Pivot * Rect.Size;
        var now = child.LocalPosition;
        var next = new Vector3(Stretches(child, true) ? now.X : place.X, Stretches(child, false) ? now.Y : place.Y, now.Z);
        if ((next - now).LengthSquared() < 0.0001f)
            return false;
        child.LocalPosition = next;
        return true;
    }

    private bool Holds(int index, out RectTransform child)
    {
        var entity = Entity.Child(index);
        child = (entity.Transform as RectTransform)!;
        return entity.Active && !entity.Destroyed && child is { Floats: false };
    }

    /// <summary>The size without what follows the parent.</summary>
    private static Vector2 OwnSize(RectTransform child)
    {
        var size = child.Size;
        return new Vector2(Stretches(child, true) ? 0 : size.X, Stretches(child, false) ? 0 : size.Y);
    }

    private static bool Stretches(RectTransform rect, bool sideways) =>
        sideways ? rect.AnchorMin.X != rect.AnchorMax.X : rect.AnchorMin.Y != rect.AnchorMax.Y;
}
