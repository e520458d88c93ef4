using System.Runtime.InteropServices;
using Duskfable.Game;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using XnaKeys = Microsoft.Xna.Framework.Input.Keys;

namespace Duskfable.Desktop;

/// <summary>What the player does with the window, its keys and the mouse.</summary>
internal sealed partial class Window
{
    private const uint FullScreenFlags = 0x1001, MinimisedFlag = 0x40, MaximisedFlag = 0x80, ErrorBox = 0x10;
    private const float WheelTurn = 120;
    /// <summary>A click so soon after the window came to the front, in seconds, has only brought it there.</summary>
    private const double Arrival = 0.2;

    private const int PressOfKey = 0x300, ReleaseOfKey = 0x301, PressOfButton = 0x401, ReleaseOfButton = 0x402;
    /// <summary>Where an event of the mouse names its button, and one of the keyboard the place of the key and its sign.</summary>
    private const int ButtonPlace = 16, ScanCodePlace = 16, SignPlace = 20;

    private delegate int EventWatch(nint data, nint happened);

    private static readonly EventWatch Watch = See;
    /// <summary>The left button as the window hears of it: not when it is pressed over another one.</summary>
    private static bool _isDown;
    /// <summary>It went down since the last frame. A tap on a touch pad may be over before anybody looks at it.</summary>
    private static bool _wentDown;

    /// <summary>
    /// Changes between window and full screen when it is let go. The desktop repeats it while it is held, and may take the keys from the window
    /// during the change.
    /// </summary>
    private XnaKeys? _switchKey;
    /// <summary>So was the window before it filled the screen.</summary>
    private bool _wasMaximised;
    /// <summary>As the system does from the start.</summary>
    private bool _makesWords = true;
    private MouseState _mouse;
    /// <summary>The game has a finger on the picture.</summary>
    private bool _touches;
    private double _cameToFront;

    /// <summary>Without one the window opens all the same, and nobody sees it: good for pictures, but not for a player.</summary>
    private static bool HasScreen => Marshal.PtrToStringUTF8(GetVideoDriver()) is not ("offscreen" or "dummy");

    private bool IsFullScreen => Has(FullScreenFlags);
    private bool Minimised => Has(MinimisedFlag);

    /// <summary>On a busy machine the last word that MonoGame hears of the window's size can be the one before it was opened.</summary>
    private void FillWindow()
    {
        GetWindowSize(Window.Handle, out var width, out var height);
        var picture = GraphicsDevice.PresentationParameters;
        (picture.BackBufferWidth, picture.BackBufferHeight) = (width, height);
    }

    protected override void OnActivated(object sender, EventArgs args)
    {
        base.OnActivated(sender, args);
        _cameToFront = SteadyClock.Now;
    }

    private void KeyDown(object? sender, InputKeyEventArgs e)
    {
        var alt = Keyboard.GetState() is var keys && (keys.IsKeyDown(XnaKeys.LeftAlt) || keys.IsKeyDown(XnaKeys.RightAlt));
        if (e.Key == _switchKey || e.Key == XnaKeys.F11 || e.Key == XnaKeys.Enter && alt)
            _switchKey = e.Key;
        else
            _run.Host.Press(KeyNames.Of(e.Key));
    }

    private void KeyUp(object? sender, InputKeyEventArgs e)
    {
        _run.Host.Release(KeyNames.Of(e.Key));
        if (e.Key != _switchKey)
            return;
        _switchKey = null;
        SwitchFullScreen();
        Preferences.SetInt(SettingManager.FullScreen, IsFullScreen ? 1 : 0);
        Preferences.FlushLater();
    }

    /// <summary>MonoGame's own way gives back a window of the size that it had at the start.</summary>
    private void SwitchFullScreen()
    {
        if (!IsFullScreen)
        {
            _wasMaximised = Has(MaximisedFlag);
            SetFullScreen(Window.Handle, FullScreenFlags);
            return;
        }
        SetFullScreen(Window.Handle, 0);
        // Not every desktop remembers it.
        if (_wasMaximised)
            Maximise(Window.Handle);
    }

    private bool Has(uint flags) => (GetWindowFlags(Window.Handle) & flags) != 0;

    private static int See(nint data, nint happened)
    {
        switch (Marshal.ReadInt32(happened))
        {
            case PressOfKey or ReleaseOfKey:
                var place = Marshal.ReadInt32(happened, ScanCodePlace);
                var sign = Marshal.ReadInt32(happened, SignPlace);
                Marshal.WriteInt32(happened, SignPlace, KeyNames.Sign(place, sign, SignAt(KeyNames.FirstOfLetters)));
                break;
            case PressOfButton:
                _takesMouse = true;
                if (Marshal.ReadByte(happened, ButtonPlace) == 1)
                    _isDown = _wentDown = true;
                break;
            case ReleaseOfButton when Marshal.ReadByte(happened, ButtonPlace) == 1:
                _isDown = false;
                break;
            case var what and (FingerDown or FingerUp or FingerMoves):
                SeeTouch(what, happened);
                break;
        }
        return 0;
    }

    /// <summary>Where keys are put together to words, as in Vietnamese or Chinese, the system would keep them from a game that waits for single ones.</summary>
    private void MakeWords(bool makes)
    {
        if (makes == _makesWords)
            return;
        _makesWords = makes;
        if (makes)
            StartTextInput();
        else
            StopTextInput();
    }

    private void PassInput()
    {
        var before = _mouse;
        _mouse = Mouse.GetState(Window);
        var place = Display.FromWindow(new(_mouse.X, _mouse.Y));

        PassTouches();
        if (_mouse.Position != before.Position && _fingers[0] is null)
            _run.Host.PointerMove(0, place);
        if (_wentDown && PressCounts())
        {
            _run.Host.PointerDown(0, place);
            _touches = true;
        }
        if (_touches && !(_isDown && IsActive))
        {
            _run.Host.PointerUp(0, place);
            _touches = false;
        }
        _wentDown = false;
        if (_mouse.ScrollWheelValue != before.ScrollWheelValue)
            _run.Host.Scroll((_mouse.ScrollWheelValue - before.ScrollWheelValue) / WheelTurn);
    }

    /// <summary>One that brings the window to the front does nothing else.</summary>
    private bool PressCounts()
    {
        // Where there is no window manager, nobody else does it.
        if (!IsActive)
            TakeFocus(Window.Handle);
        return IsActive && SteadyClock.Now - _cameToFront > Arrival;
    }

    static Window() => NativeLibrary.SetDllImportResolver(typeof(Window).Assembly, (name, assembly, path) => name == "SDL2"
        ? NativeLibrary.Load(OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0", assembly, path)
        : 0);

    /// <summary>Tells of a fault in a box of the system's, which needs no graphics.</summary>
    public static void ShowFault(string words) => ShowBox(ErrorBox, "Duskfable", words, 0);

    [DllImport("SDL2", EntryPoint = "SDL_ShowSimpleMessageBox")]
    private static extern int ShowBox(uint kind, [MarshalAs(UnmanagedType.LPUTF8Str)] string title, [MarshalAs(UnmanagedType.LPUTF8Str)] string words, nint window);

    [DllImport("SDL2", EntryPoint = "SDL_GetCurrentVideoDriver")]
    private static extern nint GetVideoDriver();

    [DllImport("SDL2", EntryPoint = "SDL_GetWindowSize")]
    private static extern void GetWindowSize(nint window, out int width, out int height);

    [DllImport("SDL2", EntryPoint = "SDL_GetWindowDisplayIndex")]
    private static extern int GetDisplayIndex(nint window);

    [DllImport("SDL2", EntryPoint = "SDL_GetDisplayUsableBounds")]
    private static extern int GetUsableBounds(int display, out Rectangle free);

    [DllImport("SDL2", EntryPoint = "SDL_GetWindowBordersSize")]
    private static extern int GetBorders(nint window, out int top, out int left, out int bottom, out int right);

    [DllImport("SDL2", EntryPoint = "SDL_SetWindowInputFocus")]
    private static extern int TakeFocus(nint window);

    [DllImport("SDL2", EntryPoint = "SDL_SetWindowFullscreen")]
    private static extern int SetFullScreen(nint window, uint flags);

    [DllImport("SDL2", EntryPoint = "SDL_MaximizeWindow")]
    private static extern void Maximise(nint window);

    [DllImport("SDL2", EntryPoint = "SDL_GetKeyFromScancode")]
    private static extern int SignAt(int place);

    [DllImport("SDL2", EntryPoint = "SDL_StartTextInput")]
    private static extern void StartTextInput();

    [DllImport("SDL2", EntryPoint = "SDL_StopTextInput")]
    private static extern void StopTextInput();

    [DllImport("SDL2", EntryPoint = "SDL_AddEventWatch")]
    private static extern void AddEventWatch(EventWatch watch, nint data);

    /// <summary>MonoGame tells of a lost focus, but not of a minimised window.</summary>
    [DllImport("SDL2", EntryPoint = "SDL_GetWindowFlags")]
    private static extern uint GetWindowFlags(nint window);
}
