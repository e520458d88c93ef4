using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;

namespace Duskfable.Desktop;

/// <summary>Fingers on a touch screen: two thumbs run and jump at the same time.</summary>
internal sealed partial class Window
{
    private const int FingerDown = 0x700, FingerUp = 0x701, FingerMoves = 0x702;
    /// <summary>Where an event of a touch screen names the screen, the finger, and how far across and down the window that is, in shares of it.</summary>
    private const int ScreenPlace = 8, FingerPlace = 16, AcrossPlace = 24, DownPlace = 28;

    /// <summary>What fingers have done since the last frame.</summary>
    private static readonly Queue<(int What, long Finger, Vector2 Share)> Touched = [];
    /// <summary>A button of the mouse was pressed. From then on some systems don't tell when a finger lifts.</summary>
    private static bool _takesMouse;

    /// <summary>Those that touch now. Each keeps its number.</summary>
    private readonly long?[] _fingers = new long?[Input.MostPointers];
    /// <summary>A bit for each number that became free in this frame. Given away at once, its tap and the new touch would be one.</summary>
    private int _lifted;

    /// <summary>Otherwise the first finger would count as the mouse, too.</summary>
    private static void KeepTouchesApart() => SetHint("SDL_TOUCH_MOUSE_EVENTS", "0");

    private static void SeeTouch(int what, nint happened)
    {
        // A touch pad is no screen: it moves the mouse.
        if (GetTouchKind(Marshal.ReadInt64(happened, ScreenPlace)) == 0)
            Touched.Enqueue((what, Marshal.ReadInt64(happened, FingerPlace), new Vector2(ReadShare(happened, AcrossPlace), ReadShare(happened, DownPlace))));
    }

    private static float ReadShare(nint happened, int place) => BitConverter.Int32BitsToSingle(Marshal.ReadInt32(happened, place));

    private void PassTouches()
    {
        GetWindowSize(Window.Handle, out var width, out var height);
        _lifted = 0;
        while (Touched.TryPeek(out var touch) && PassTouch(touch.What, touch.Finger, Display.FromWindow(touch.Share * new Vector2(width, height))))
            Touched.Dequeue();
        if (IsActive && !_takesMouse)
            return;
        _takesMouse = false;
        // Whoever has gone to another window may lift them there.
        foreach (var finger in _fingers)
        {
            if (finger is { } held)
                PassTouch(FingerUp, held, default);
        }
    }

    /// <summary>False when it has to wait for the next frame.</summary>
    private bool PassTouch(int what, long finger, Vector2 place)
    {
        var number = Array.IndexOf(_fingers, what == FingerDown ? null : finger);
        if (number < 0)
            return true;
        switch (what)
        {
            case FingerDown when (_lifted & 1 << number) != 0:
                return false;
            case FingerDown when PressCounts():
                _fingers[number] = finger;
                _run.Host.PointerDown(number, place);
                break;
            case FingerMoves:
                _run.Host.PointerMove(number, place);
                break;
            case FingerUp:
                _fingers[number] = null;
                _lifted |= 1 << number;
                _run.Host.PointerUp(number, place);
                break;
        }
        return true;
    }

    [DllImport("SDL2", EntryPoint = "SDL_SetHint")]
    private static extern int SetHint([MarshalAs(UnmanagedType.LPUTF8Str)] string name, [MarshalAs(UnmanagedType.LPUTF8Str)] string value);

    /// <summary>0 for a screen.</summary>
    [DllImport("SDL2", EntryPoint = "SDL_GetTouchDeviceType")]
    private static extern int GetTouchKind(long screen);
}
