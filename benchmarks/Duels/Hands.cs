using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>A player's hands on the keys: he holds some, and taps others no faster than one can.</summary>
internal sealed class Hands(Host game) : IDisposable
{
    /// <summary>Frames between two presses of a key, and for which a tap lasts.</summary>
    private const int Tapping = 4, Touch = 2;

    public static readonly Keys[] All = [Keys.Left, Keys.Right, Keys.A, Keys.S, Keys.D];

    private readonly HashSet<Keys> _held = [];
    private readonly Dictionary<Keys, (int Pressed, int Frames)> _taps = [];
    private int _frame;

    public void Dispose()
    {
        foreach (var key in _held.Concat(_taps.Keys))
            game.Release(key);
    }

    /// <summary>Called before each frame.</summary>
    public void Begin()
    {
        _frame++;
        foreach (var (key, (pressed, frames)) in _taps)
            if (_frame - pressed == frames)
                game.Release(key);
    }

    /// <summary>To the left, to the right, or not at all.</summary>
    public void Walk(int side)
    {
        Hold(Keys.Right, side > 0);
        Hold(Keys.Left, side < 0);
    }

    /// <summary>Throws, or cuts whoever is near; but first he turns.</summary>
    public void Strike(int side)
    {
        var looks = NinjaMovementScript.Instance.PlayerLooksRight == side > 0;
        Walk(looks ? 0 : side);
        if (looks)
            Tap(Keys.S);
    }

    /// <summary>The longer a jump is held, the higher it goes.</summary>
    public void Tap(Keys key, int frames = Touch)
    {
        if (_taps.TryGetValue(key, out var last) && _frame - last.Pressed < Math.Max(Tapping, last.Frames + 1))
            return;
        _taps[key] = (_frame, frames);
        game.Press(key);
    }

    private void Hold(Keys key, bool held)
    {
        if (held && _held.Add(key))
            game.Press(key);
        else if (!held && _held.Remove(key))
            game.Release(key);
    }
}
