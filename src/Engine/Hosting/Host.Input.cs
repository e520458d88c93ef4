namespace Duskfable.Engine.Hosting;

/// <summary>Keys and fingers from outside: the window, a script or a test. The game sees them in the next frame.</summary>
public sealed partial class Host
{
    public void Press(Keys key) => Turn(key, down: true);
    public void Release(Keys key) => Turn(key, down: false);

    /// <summary>A finger (the mouse is number 0) goes down, moves or goes up, in pixels of the picture from the upper left.</summary>
    public void PointerDown(int finger, Vector2 place) => AddPointer(finger, place, down: true);
    public void PointerMove(int finger, Vector2 place) => AddPointer(finger, place, down: null);
    public void PointerUp(int finger, Vector2 place) => AddPointer(finger, place, down: false);

    /// <summary>Touches and lifts within one frame.</summary>
    public void Tap(Vector2 place)
    {
        PointerDown(0, place);
        PointerUp(0, place);
    }

    /// <summary>
    /// Presses and releases the button of this name in the next frame, as a finger would. One that is missing, switched off or covered
    /// is an error line.
    /// </summary>
    public void Click(string button) => Touches.Click(button);

    /// <summary>A letter as the keyboard's language gives it, for text fields.</summary>
    public void Type(char letter) => Input.AddTyped(letter);
    /// <summary>A text field has the keys.</summary>
    public bool ReadsText => Input.ReadsText;
    /// <summary>Turns of the mouse wheel, away from the player is positive.</summary>
    public void Scroll(float turns) => Input.AddWheel(turns);
    /// <summary>The player is at another window. Told before each frame of that time.</summary>
    public void LookAway() => Input.LookAway();

    private static void Turn(Keys key, bool down)
    {
        // One that has no name here, such as Caps Lock, would be taken for a finger.
        if (key != Keys.None)
            Input.Add(new InputEvent(key, 0, default, down));
    }

    private static void AddPointer(int finger, Vector2 place, bool? down)
    {
        if ((uint)finger < Input.MostPointers)
            Input.Add(new InputEvent(Keys.None, finger, place, down));
    }
}
