namespace Duskfable.Engine.Hosting;

/// <summary>Keys and fingers as the host brings them; the mouse is one finger.</summary>
[Shell]
public static partial class Input
{
    /// <summary>Set by the game: a key that it refuses counts as up.</summary>
    public static Predicate<Key>? Allow { get; set; }
    public static bool Held(Key key) => throw new NotImplementedException();
    public static bool Pressed(Key key) => throw new NotImplementedException();
    public static bool Released(Key key) => throw new NotImplementedException();

    public static int PointerCount => throw new NotImplementedException();
    /// <summary>In points of the window, from the upper left.</summary>
    public static Vector2 Pointer(int index = 0) => throw new NotImplementedException();
    public static bool PointerHeld(int index = 0) => throw new NotImplementedException();
    public static bool PointerPressed(int index = 0) => throw new NotImplementedException();
    public static bool PointerReleased(int index = 0) => throw new NotImplementedException();
}
