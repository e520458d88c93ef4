namespace Duskfable.Engine.Hosting;

/// <summary>
/// Runs one game, with a window or without. Time, chance and input come from outside, so the same start and input give the same run.
/// </summary>
[Shell]
public sealed partial class Host : IDisposable
{
    public Host(HostOptions options) => throw new NotImplementedException();
    public static Host? Current => throw new NotImplementedException();

    /// <summary>So many frames of 0.02 s, each with one physics step.</summary>
    public void Step(int frames = 1) => throw new NotImplementedException();
    public void Advance(float seconds) => throw new NotImplementedException();
    /// <summary>One frame of real time, as the window's clock tells it.</summary>
    public void Frame(double realSeconds) => throw new NotImplementedException();

    public void Press(Key key) => throw new NotImplementedException();
    public void Release(Key key) => throw new NotImplementedException();
    /// <summary>A finger (the mouse is number 0) goes down, moves or goes up, in pixels of the picture from the upper left.</summary>
    public void PointerDown(int finger, Vector2 place) => throw new NotImplementedException();
    public void PointerMove(int finger, Vector2 place) => throw new NotImplementedException();
    public void PointerUp(int finger, Vector2 place) => throw new NotImplementedException();
    /// <summary>A letter as the keyboard's language gives it, for text fields.</summary>
    public void Type(char letter) => throw new NotImplementedException();
    /// <summary>Turns of the mouse wheel, away from the player is positive.</summary>
    public void Scroll(float turns) => throw new NotImplementedException();
    /// <summary>Presses and releases the button of this name as a finger would.</summary>
    public void Click(string button) => throw new NotImplementedException();
    public void Pause(bool paused) => throw new NotImplementedException();
    public void Dispose() => throw new NotImplementedException();
}
