using System.Globalization;

namespace Duskfable.Desktop;

/// <summary>
/// Keys, taps and clicks written down, so that a run can be played again. Lines that wait for a moment make a long way through a stage
/// that still holds when the hero runs a little faster.
/// </summary>
internal sealed class InputScript
{
    private const int TapFrames = 3;
    private const int LongestWay = 500;

    private List<(InputMoment When, Action<Host> Do, string Line)> _events = [];
    /// <summary>Being read: a file, and whatever includes it.</summary>
    private readonly HashSet<string> _open = [];
    private int _next;
    private (int Frame, float Place) _last;

    /// <summary>The line that has waited for the hero for longer than any way takes; null when none has.</summary>
    public string? WaitsInVain(int frame) =>
        _next < _events.Count && _events[_next].When.By == InputMoment.Clock.HeroAt && frame > _last.Frame + LongestWay ? _events[_next].Line : null;

    /// <summary>Reads a file with one event a line. Events by frame may stand in any order, as long as nothing waits for another.</summary>
    public static InputScript Read(string file)
    {
        var script = new InputScript();
        script.Add(file, 0);
        if (script._events.TrueForAll(e => e.When.By == InputMoment.Clock.Frame))
            script._events = [.. script._events.OrderBy(e => e.When.Value)];
        return script;
    }

    /// <summary>Hands the host what happens before this frame; the first one is 1.</summary>
    public void Play(Host host, int frame)
    {
        for (; _next < _events.Count && _events[_next].When.IsDue(frame, _last); _next++)
        {
            _events[_next].Do(host);
            _last = (frame, InputMoment.Place);
        }
    }

    /// <param name="way">How far the scene's things have been moved since the file was written.</param>
    private void Add(string file, float way)
    {
        var path = Path.GetFullPath(file);
        if (!_open.Add(path))
            throw new WrongUse($"\"{file}\" would include itself");
        string[] lines;
        try
        {
            lines = File.ReadAllLines(file);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new WrongUse($"--input: cannot read \"{file}\": {e.Message}");
        }

        for (var i = 0; i < lines.Length; i++)
        {
            var line = WithoutComment(lines[i]).Trim();
            if (line.Length == 0)
                continue;
            try
            {
                if (line.Split(' ') is ["include", var other, var farther] && float.TryParse(farther, CultureInfo.InvariantCulture, out var more))
                    Add(Path.Combine(Path.GetDirectoryName(file)!, other), way + more);
                else
                    AddEvent(line, way);
            }
            catch (WrongUse e)
            {
                throw new WrongUse($"{file}, line {i + 1}: {e.Message}");
            }
        }
        _open.Remove(path);
    }

    private void AddEvent(string line, float way)
    {
        var words = line.Split((char[]?)null, 3, StringSplitOptions.RemoveEmptyEntries);
        if (words.Length < 3)
            throw new WrongUse($"expected FRAME press KEY, FRAME release KEY, FRAME tap X Y, FRAME click BUTTON or FRAME put X Y, not \"{line}\"");
        var when = InputMoment.Read(words[0], way);

        var what = words[2].Trim();
        switch (words[1])
        {
            case "press":
                var pressed = KeyNamed(what);
                Plan(host => host.Press(pressed));
                break;
            case "release":
                var released = KeyNamed(what);
                Plan(host => host.Release(released));
                break;
            case "tap" when Enum.TryParse(what, ignoreCase: true, out Keys key) && !char.IsAsciiDigit(what[0]):
                Plan(host => host.Press(key));
                AddAfter(TapFrames, host => host.Release(key));
                break;
            case "tap":
                var place = Place(what);
                Plan(host => host.PointerDown(0, place));
                AddAfter(1, host => host.PointerUp(0, place));
                break;
            case "put":
                var spot = Place(what);
                Plan(_ => Put(spot));
                break;
            case "click":
                Plan(host => host.Click(what));
                break;
            default:
                throw new WrongUse($"unknown event \"{words[1]}\": it is press, release, tap, click or put");
        }

        void Plan(Action<Host> act) => _events.Add((when, act, line));
        void AddAfter(int frames, Action<Host> end) => _events.Add((
            when.By == InputMoment.Clock.Frame ? when with { Value = when.Value + frames } : new InputMoment(InputMoment.Clock.FramesLater, frames), end, line));
    }

    /// <summary>Stands the hero somewhere else, to try a place of a stage without the way there.</summary>
    private static void Put(Vector2 place)
    {
        if (Scene.FirstTagged("Player") is { } hero)
            hero.Transform.Position = new Vector3(place.X, place.Y, hero.Transform.Position.Z);
    }

    private static string WithoutComment(string line)
    {
        var start = line.IndexOf('#');
        return start == 0 || start > 0 && char.IsWhiteSpace(line[start - 1]) ? line[..start] : line;
    }

    private static Keys KeyNamed(string name) =>
        !char.IsAsciiDigit(name[0]) && Enum.TryParse(name, ignoreCase: true, out Keys key) && key != Keys.None
            ? key
            : throw new WrongUse($"unknown key \"{name}\": use names such as A, D1, Left, Space, LeftShift");

    private static Vector2 Place(string text)
    {
        var numbers = text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        return numbers.Length == 2
            && float.TryParse(numbers[0], CultureInfo.InvariantCulture, out var x)
            && float.TryParse(numbers[1], CultureInfo.InvariantCulture, out var y)
            ? new(x, y)
            : throw new WrongUse($"tap and put need two numbers, X and Y, not \"{text}\"");
    }
}
