namespace Duskfable.Engine.Drawing;

/// <summary>The eye on the world: upright, 17 units high, wide as the picture.</summary>
public class Camera : Component
{
    internal const float UsualHalfHeight = 8.5f;

    private static readonly List<Camera> On = [];

    /// <summary>The one that was switched on last.</summary>
    public static Camera? Main => On.Count > 0 ? On[^1] : null;

    /// <summary>Half of the visible height in world units.</summary>
    public float HalfHeight { get; set; } = UsualHalfHeight;
    public float Aspect => Display.Size.X / Display.Size.Y;

    /// <summary>What can be seen of the world.</summary>
    public Bounds View => ViewAround(Transform.Position.Flat(), HalfHeight);

    /// <summary>A shake moves the picture, but not the place that the game knows.</summary>
    internal Vector2 Shake { get; set; }
    internal Bounds ShownView => ViewAround(Transform.Flat.Translation + Shake, HalfHeight);

    /// <summary>In pixels of the picture, from the upper left: where the coming one shows this place, but for a shake.</summary>
    public Vector2 ToScreen(Vector3 world)
    {
        Transform.ShownPart = Display.PartOfStep;
        var view = ViewAround(Transform.Flat.Translation, HalfHeight);
        Transform.ShownPart = 1;
        return ToScreen(world.Flat(), view);
    }

    /// <summary>Where the coming picture shows a thing that moves, and what lies so far beside it in the world.</summary>
    public Vector2 ToScreen(Transform thing, Vector2 beside)
    {
        Transform.ShownPart = Display.PartOfStep;
        var place = ToScreen(thing.Flat.Translation + beside, ShownView);
        Transform.ShownPart = 1;
        return place;
    }

    public Vector3 ToWorld(Vector2 screen)
    {
        var view = View;
        var place = screen * (view.Size.Y / Display.Size.Y);
        return new Vector3(view.Min.X + place.X, view.Max.Y - place.Y, 0);
    }

    protected internal override void Enabled() => On.Add(this);
    protected internal override void Disabled() => On.Remove(this);

    private static Vector2 ToScreen(Vector2 world, Bounds view) =>
        new Vector2(world.X - view.Min.X, view.Max.Y - world.Y) * (Display.Size.Y / view.Size.Y);

    internal static Bounds ViewAround(Vector2 place, float halfHeight)
    {
        var half = new Vector2(halfHeight * Display.Size.X / Display.Size.Y, halfHeight);
        return new(place - half, place + half);
    }
}
