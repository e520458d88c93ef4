namespace Duskfable.Engine.Widgets;

/// <summary>
/// A window on content larger than itself; dragging it cancels the click of what lies inside. It glides on after the finger has gone,
/// and gives way a little beyond the ends. The content hangs below the viewport.
/// </summary>
public class ScrollView : Draggable
{
    /// <summary>So far, in canvas units, a finger may stray and still mean a click.</summary>
    private const float DragDistance = 16;
    /// <summary>How quickly a glide slows down, and content dragged beyond its end comes back: shares a second.</summary>
    private const float Slowing = 3, SpringBack = 14;
    private const float WheelStep = 160;

    private Vector2 _last;

    public RectTransform? Content { get; set; }
    public RectTransform? Viewport { get; set; }
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    /// <summary>What is brought into sight stays so far from the window's edge.</summary>
    public float Air { get; set; }
    /// <summary>Canvas units a second.</summary>
    [NotCopied]
    public Vector2 Velocity { get; set; }

    /// <summary>From where to where the window shows the content, as shares of its height from above; 0 to 1 when it shows all.</summary>
    public (float From, float To) Seen
    {
        get
        {
            var (min, max, room) = Extent();
            var height = max.Y - min.Y;
            return height < room.Y + 1 ? (0, 1) : (Math.Clamp((max.Y - room.Y) / height, 0, 1), Math.Clamp(max.Y / height, 0, 1));
        }
    }

    /// <summary>As so many turns of the wheel do: up, when they are positive.</summary>
    public void Push(float turns) => Velocity += (Vertical ? -Vector2.UnitY : Vector2.UnitX) * turns * WheelStep * Slowing;

    public void StopMoving() => Velocity = Vector2.Zero;

    public void ToTop()
    {
        StopMoving();
        var (min, max, room) = Extent();
        MoveBy(new Vector2(-min.X, room.Y - max.Y));
    }

    /// <summary>Moves the content just so far that the child is seen whole.</summary>
    public virtual void ToChild(RectTransform child)
    {
        if (Viewport is not { } viewport)
            return;
        StopMoving();
        var (min, max, room) = Extent(child);
        MoveBy(new Vector2(Into(min.X - Air, max.X + Air, room.X), Into(min.Y - Air, max.Y + Air, room.Y)));

        static float Into(float min, float max, float room) => min < 0 ? -min : max > room ? room - max : 0;
    }

    /// <summary>Can the middle of something in it be seen?</summary>
    public bool Shows(RectTransform child)
    {
        if (Viewport is null)
            return true;
        var (min, max, room) = Extent(child);
        var middle = (min + max) / 2;
        return middle.X >= 0 && middle.X <= room.X && middle.Y >= 0 && middle.Y <= room.Y;
    }

    protected internal override void Created()
    {
        if (Viewport is { } viewport)
            viewport.Clips = true;
    }

    protected internal override void Frame()
    {
        if (Held || Content is null || Viewport is null)
            return;
        var seconds = Time.RealDelta;
        if (Hovered && Input.Wheel != 0)
            Push(Input.Wheel);
        if (Velocity != Vector2.Zero)
        {
            MoveBy(Velocity * seconds);
            Velocity = Velocity.LengthSquared() < 64 ? Vector2.Zero : Velocity * MathF.Exp(-Slowing * seconds);
        }

        var gap = Gap();
        if (gap == Vector2.Zero)
            return;
        Velocity *= MathF.Exp(-SpringBack * seconds);
        MoveBy(gap.LengthSquared() < 0.25f ? gap : gap * (1 - MathF.Exp(-SpringBack * seconds)));
    }

    internal override bool Takes(Vector2 moved)
    {
        StopMoving();
        return Horizontal && MathF.Abs(moved.X) > DragDistance || Vertical && MathF.Abs(moved.Y) > DragDistance;
    }

    internal override void BeginDrag(Vector2 place) => _last = place;

    internal override void Drag(Vector2 place)
    {
        var moved = place - _last;
        _last = place;
        if (Input.SecondsOnWay > 0)
            Velocity = Vector2.Lerp(Velocity, moved / Input.SecondsOnWay, 0.5f);

        // Beyond the ends the content follows only half as far.
        var gap = Gap();
        MoveBy(new Vector2(gap.X * moved.X < 0 ? moved.X / 2 : moved.X, gap.Y * moved.Y < 0 ? moved.Y / 2 : moved.Y));
    }

    /// <summary>How far the content has to move to fill its window again; smaller content stands at the upper left.</summary>
    private Vector2 Gap()
    {
        var (min, max, room) = Extent();
        var x = max.X - min.X <= room.X || min.X > 0 ? -min.X : Math.Max(0, room.X - max.X);
        var y = max.Y - min.Y <= room.Y || max.Y < room.Y ? room.Y - max.Y : Math.Min(0, -min.Y);
        return new Vector2(Horizontal ? x : 0, Vertical ? y : 0);
    }

    /// <summary>
    /// The content's corners, or those of something in it, measured from the viewport's lower left corner, and the viewport's size.
    /// </summary>
    private (Vector2 Min, Vector2 Max, Vector2 Room) Extent(RectTransform? part = null)
    {
        if ((part ?? Content) is not { } rect || Viewport is not { } viewport)
            return default;
        Vector2 size = rect.Size, room = viewport.Size;
        var corner = viewport.Pivot * room;
        return (rect.PointIn(viewport, -rect.Pivot * size) + corner, rect.PointIn(viewport, (Vector2.One - rect.Pivot) * size) + corner, room);
    }

    private void MoveBy(Vector2 way)
    {
        if (Content is { } content)
            content.AnchoredPosition += new Vector2(Horizontal ? way.X : 0, Vertical ? way.Y : 0);
    }
}
