using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using XnaKeys = Microsoft.Xna.Framework.Input.Keys;

namespace Duskfable.Desktop;

/// <summary>What the player does with the window, its keys and the mouse.</summary>
internal sealed partial class Window
{
    private const uint MinimisedFlag = 0x40, ErrorBox = 0x10;
    private const float WheelTurn = 120;

    private const int ButtonDown = 0x401;
    /// <summary>Where an event of the mouse names its button.</summary>
    private const int ButtonPlace = 16;

    private delegate int EventWatch(nint data, nint happened);

    private static readonly EventWatch Watch = SeeTap;
    /// <summary>The left button went down since the last frame. A tap on a touch pad may be over before anybody looks at it.</summary>
    private static bool _wasTapped;

    private MouseState _mouse;

    /// <summary>Without one the window opens all the same, and nobody sees it: good for pictures, but not for a player.</summary>
    private static bool HasScreen => Marshal.PtrToStringUTF8(GetVideoDriver()) is not ("offscreen" or "dummy");

    private bool Minimised => (GetWindowFlags(Window.Handle) & MinimisedFlag) != 0;

    /// <summary>On a busy machine the last word that MonoGame hears of the window's size can be the one before it was opened.</summary>
    private void FillWindow()
    {
        GetWindowSize(Window.Handle, out var width, out var height);
        var picture = GraphicsDevice.PresentationParameters;
        (picture.BackBufferWidth, picture.BackBufferHeight) = (width, height);
    }

    private void KeyDown(object? sender, InputKeyEventArgs e)
    {
        var alt = Keyboard.GetState() is var keys && (keys.IsKeyDown(XnaKeys.LeftAlt) || keys.IsKeyDown(XnaKeys.RightAlt));
        if (e.Key == XnaKeys.F11 || e.Key == XnaKeys.Enter && alt)
            _graphics.ToggleFullScreen();
        else
            _run.Host.Press(KeyNames.Of(e.Key));
    }

    private static int SeeTap(nint data, nint happened)
    {
        _wasTapped |= Marshal.ReadInt32(happened) == ButtonDown && Marshal.ReadByte(happened, ButtonPlace) == 1;
        return 0;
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
            if (_mouse.LeftButton == ButtonState.Pressed)
                _run.Host.PointerDown(0, place);
            else
                _run.Host.PointerUp(0, place);
        }
        else if (_wasTapped && _mouse.LeftButton == ButtonState.Released)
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

    [DllImport("SDL2", EntryPoint = "SDL_AddEventWatch")]
    private static extern void AddEventWatch(EventWatch watch, nint data);

    /// <summary>MonoGame tells of a lost focus, but not of a minimised window.</summary>
    [DllImport("SDL2", EntryPoint = "SDL_GetWindowFlags")]
    private static extern uint GetWindowFlags(nint window);
}
