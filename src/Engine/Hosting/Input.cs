namespace Duskfable.Engine.Hosting;

/// <summary>Keys and fingers as the host brings them; the mouse is one finger.</summary>
public static class Input
{
    public const int MostPointers = 10;

    private static readonly Switch[] Keyboard = new Switch[Enum.GetValues<Keys>().Length];
    private static readonly Switch[] Fingers = new Switch[MostPointers];
    private static readonly Vector2[] Places = new Vector2[MostPointers];
    private static readonly List<InputEvent> Coming = [];
    private static string _typed = "";
    private static float _wheel;
    private static bool _looksAway;
    private static double _cameAt;

    /// <summary>Set by the game: a key that it refuses counts as up. Asked once a frame.</summary>
    public static Predicate<Keys>? Allow { get; set; }

    /// <summary>Something that is no part of the game lies over it: all keys count as up.</summary>
    internal static bool Covered { get; set; }

    /// <summary>Escape was pressed for what lies over the game, which alone hears it.</summary>
    internal static bool LeavesCover { get; private set; }

    /// <summary>Down now, or for a moment since the last frame.</summary>
    public static bool Held(Keys key) => Keyboard[(int)key].Held;
    public static bool Pressed(Keys key) => Keyboard[(int)key].Pressed;
    public static bool Released(Keys key) => Keyboard[(int)key].Released;

    /// <summary>What the player pressed last was a key, not the picture; so it is at the start.</summary>
    public static bool ByKeys { get; private set; } = true;

    /// <summary>What was typed since the last frame, as text.</summary>
    public static string Typed { get; private set; } = "";
    /// <summary>Somebody reads what is typed. Said anew in each frame; otherwise the system makes no words of the keys.</summary>
    public static bool ReadsText { get; set; }
    /// <summary>How far the wheel was turned since the last frame, in turns; away from the player is positive.</summary>
    public static float Wheel { get; private set; }

    /// <summary>The player is at another window, or was there since the last frame.</summary>
    public static bool LooksAway { get; private set; }

    /// <summary>Seconds that the fingers had for their way to where they are now.</summary>
    internal static float SecondsOnWay { get; private set; }

    /// <summary>How many fingers have touched so far at the same time; a finger keeps its index.</summary>
    public static int PointerCount { get; private set; }

    /// <summary>In pixels of the picture, from the upper left.</summary>
    public static Vector2 Pointer(int index = 0) => Places[index];
    public static bool PointerHeld(int index = 0) => Fingers[index].Held;
    public static bool PointerPressed(int index = 0) => Fingers[index].Pressed;
    public static bool PointerReleased(int index = 0) => Fingers[index].Released;

    internal static void Reset()
    {
        Allow = null;
        Covered = false;
        PointerCount = 0;
        ByKeys = true;
        Typed = _typed = "";
        ReadsText = false;
        Wheel = _wheel = 0;
        LooksAway = _looksAway = false;
        _cameAt = 0;
        Coming.Clear();
        Array.Clear(Keyboard);
        Array.Clear(Fingers);
        Array.Clear(Places);
    }

    // ---- from the host, for the next frame ----

    internal static void Add(InputEvent happened) => Coming.Add(happened);
    internal static void AddTyped(char letter) => _typed += letter;
    internal static void AddWheel(float turns) => _wheel += turns;
    internal static void LookAway() => _looksAway = true;

    internal static void BeginFrame()
    {
        LeavesCover = Covered && Coming.Exists(happened => happened is { Key: Keys.Escape, Down: true });
        foreach (InputEvent happened in Coming)
            Take(happened);
        Coming.Clear();

        for (var i = 1; i < Keyboard.Length; i++)
            Keyboard[i].BeginFrame(IsAllowed((Keys)i));
        foreach (ref Switch finger in Fingers.AsSpan())
            finger.BeginFrame(allowed: true);

        (Typed, _typed) = (_typed, "");
        ReadsText = false;
        (Wheel, _wheel) = (_wheel, 0);
        (LooksAway, _looksAway) = (_looksAway, false);
        (SecondsOnWay, _cameAt) = ((float)(Time.RealNowExact - _cameAt), Time.RealNowExact);
    }

    /// <summary>The same frame goes on: what is held stays so, and nothing is pressed or let go a second time.</summary>
    internal static void GoOn()
    {
        foreach (ref Switch key in Keyboard.AsSpan())
            key.GoOn();
        foreach (ref Switch finger in Fingers.AsSpan())
            finger.GoOn();
        (LeavesCover, Typed, Wheel) = (false, "", 0);
    }

    private static bool IsAllowed(Keys key)
    {
        if (Covered)
            return false;
        try
        {
            return Allow is null || Allow(key);
        }
        catch (Exception e)
        {
            Log.Fault(e, null);
            Allow = null;
            return true;
        }
    }

    private static void Take(InputEvent happened)
    {
        if (happened.Key != Keys.None)
        {
            Keyboard[(int)happened.Key].Turn(happened.Down == true);
            ByKeys = true;
            return;
        }
        PointerCount = Math.Max(PointerCount, happened.Pointer + 1);
        Places[happened.Pointer] = happened.Place;
        if (happened.Down is not bool down)
            return;
        Fingers[happened.Pointer].Turn(down);
        ByKeys = false;
    }
}
