using System.Runtime.InteropServices;
using Duskfable.Game;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using XnaKeys = Microsoft.Xna.Framework.Input.Keys;

namespace Duskfable.Desktop;

/// <summary>What the player does with the window, its keys and the mouse.</summary>
internal sealed partial class Window
{
    private const uint MinimisedFlag = 0x40, ErrorBox = 0x10;
    private const float WheelTurn = 120;
    /// <summary>A click so soon after the window came to the front, in seconds, has only brought it there.</summary>
    private const double Arrival = 0.2;

    private const int PressOfKey = 0x300, ReleaseOfKey = 0x301, PressOfButton = 0x401;
    /// <summary>Where an event of the mouse names its button, and one of the keyboard the place of the key and its sign.</summary>
    private const int ButtonPlace = 16, ScanCodePlace = 16, SignPlace = 20;

    private delegate int EventWatch(nint data, nint happened);

    private static readonly EventWatch Watch = See;
    /// <summary>The left button went down since the last frame. A tap on a touch pad may be over before anybody looks at it.</summary>
    private static bool _wasTapped;

    /// <summary>
    /// Changes between window and full screen when it is let go. The desktop repeats it while it is held, and may take the keys from the window
    /// during the change.
    /// </summary>
    private XnaKeys? _switchKey;
    private MouseState _mouse;
    private double _cameToFront = double.NegativeInfinity;

    /// <summary>Without one the window opens all the same, and nobody sees it: good for pictures, but not for a player.</summary>
    private static bool HasScreen => Marshal.PtrToStringUTF8(GetVideoDriver()) is not ("offscreen" or "dummy");

    private bool TakesClicks => IsActive && SteadyClock.Now - _cameToFront > Arrival;

    private bool Minimised => (GetWindowFlags(Window.Handle) & MinimisedFlag) != 0;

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
        Preferences.SetInt(SettingManager.FullScreen, _graphics.IsFullScreen ? 1 : 0);
        Preferences.FlushLater();
    }

    private void SwitchFullScreen()
    {
        // Back from there the window has the size that is asked for here.
        if (!_graphics.IsFullScreen)
        {
            GetWindowSize(Window.Handle, out var width, out var height);
            (_graphics.PreferredBackBufferWidth, _graphics.PreferredBackBufferHeight) = (width, height);
        }
        _graphics.ToggleFullScreen();
    }

    private static int See(nint data, nint happened)
    {
        var kind = Marshal.ReadInt32(happened);
        _wasTapped |= kind == PressOfButton && Marshal.ReadByte(happened, ButtonPlace) == 1;
        if (kind is PressOfKey or ReleaseOfKey && !char.IsAsciiLetterOrDigit((char)Marshal.ReadInt32(happened, SignPlace)))
            NameByPlace(happened);
        return 0;
    }

    /// <summary>MonoGame knows no Cyrillic, Greek or Hebrew letters. Their keys bear a Latin one as well, which has the same place everywhere.</summary>
    private static void NameByPlace(nint happened)
    {
        const int firstOfLetters = 4;
        const string latin = "abcdefghijklmnopqrstuvwxyz1234567890";
        var place = Marshal.ReadInt32(happened, ScanCodePlace) - firstOfLetters;
        if (place >= 0 && place < latin.Length)
            Marshal.WriteInt32(happened, SignPlace, latin[place]);
    }

    private void PassInput()
    {
        var before = _mouse;
        _mouse = Mouse.GetState(Window);
        var place = Display.FromWindow(new(_mouse.X, _mouse.Y));

        if (_mouse.Position != before.Position)
            _run.Host.PointerMove(0, place);
        if (_mouse.LeftButton != before.LeftButton)
        {
            if (_mouse.LeftButton == ButtonState.Released)
                _run.Host.PointerUp(0, place);
            else if (TakesClicks)
                _run.Host.PointerDown(0, place);
            else if (!IsActive)
                // Where there is no window manager, nobody else does it.
                TakeFocus(Window.Handle);
        }
        else if (_wasTapped && _mouse.LeftButton == ButtonState.Released && TakesClicks)
            _run.Host.Tap(place);
        _wasTapped = false;
        if (_mouse.ScrollWheelValue != before.ScrollWheelValue)
            _run.Host.Scroll((_mouse.ScrollWheelValue - before.ScrollWheelValue) / WheelTurn);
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

    [DllImport("SDL2", EntryPoint = "SDL_SetWindowInputFocus")]
    private static extern int TakeFocus(nint window);

    [DllImport("SDL2", EntryPoint = "SDL_AddEventWatch")]
    private static extern void AddEventWatch(EventWatch watch, nint data);

    /// <summary>MonoGame tells of a lost focus, but not of a minimised window.</summary>
    [DllImport("SDL2", EntryPoint = "SDL_GetWindowFlags")]
    private static extern uint GetWindowFlags(nint window);
}
