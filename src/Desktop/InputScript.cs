using System.Globalization;

namespace Duskfable.Desktop;

/// <summary>Keys, taps and clicks written down by frame, so that a run can be played again.</summary>
internal sealed class InputScript
{
    private List<(int Frame, Action<Host> Do)> _events = [];
    private int _next;

    /// <summary>Reads a file with one event a line; events of one frame keep their order.</summary>
    public static InputScript Read(string file)
    {
        string[] lines;
        try
        {
            lines = File.ReadAllLines(file);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new WrongUse($"--input: cannot read \"{file}\": {e.Message}");
        }

        var script = new InputScript();
        for (int i = 0; i < lines.Length; i++)
        {
            string line = WithoutComment(lines[i]).Trim();
            if (line.Length == 0) continue;
            try
            {
                script.Add(line);
            }
            catch (WrongUse e)
            {
                throw new WrongUse($"{file}, line {i + 1}: {e.Message}");
            }
        }
        script._events = [.. script._events.OrderBy(e => e.Frame)];
        return script;
    }

    /// <summary>Hands the host what happens before this frame; the first one is 1.</summary>
    public void Play(Host host, int frame)
    {
        for (; _next < _events.Count && _events[_next].Frame <= frame; _next++) _events[_next].Do(host);
    }

    private void Add(string line)
    {
        string[] words = line.Split((char[]?)null, 3, StringSplitOptions.RemoveEmptyEntries);
        if (words.Length < 3) throw new WrongUse($"expected FRAME press KEY, FRAME release KEY, FRAME tap X Y, FRAME click BUTTON or FRAME put X Y, not \"{line}\"");
        if (!int.TryParse(words[0], NumberStyles.None, CultureInfo.InvariantCulture, out int frame)) throw new WrongUse($"\"{words[0]}\" is not the number of a frame");

        string what = words[2].Trim();
        switch (words[1])
        {
            case "press":
                var pressed = KeyNamed(what);
                _events.Add((frame, host => host.Press(pressed)));
                break;
            case "release":
                var released = KeyNamed(what);
                _events.Add((frame, host => host.Release(released)));
                break;
            case "tap":
                var place = Place(what);
                _events.Add((frame, host => host.PointerDown(0, place)));
                _events.Add((frame + 1, host => host.PointerUp(0, place)));
                break;
            case "put":
                var spot = Place(what);
                _events.Add((frame, _ => Put(spot)));
                break;
            case "click":
                _events.Add((frame, host => host.Click(what)));
                break;
            default:
                throw new WrongUse($"unknown event \"{words[1]}\": it is press, release, tap, click or put");
        }
    }

    /// <summary>Stands the hero somewhere else, to try a place of a stage without the way there.</summary>
    private static void Put(Vector2 place)
    {
        if (Scene.FirstTagged("Player") is { } hero) hero.Transform.Position = new Vector3(place.X, place.Y, hero.Transform.Position.Z);
    }

    private static string WithoutComment(string line)
    {
        int start = line.IndexOf('#');
        return start == 0 || start > 0 && char.IsWhiteSpace(line[start - 1]) ? line[..start] : line;
    }

    private static Key KeyNamed(string name) =>
        !char.IsAsciiDigit(name[0]) && Enum.TryParse(name, ignoreCase: true, out Key key) && key != Key.None
            ? key
            : throw new WrongUse($"unknown key \"{name}\": use names such as A, D1, Left, Space, LeftShift");

    private static Vector2 Place(string text)
    {
        string[] numbers = text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        return numbers.Length == 2
            && float.TryParse(numbers[0], CultureInfo.InvariantCulture, out float x)
            && float.TryParse(numbers[1], CultureInfo.InvariantCulture, out float y)
            ? new(x, y)
            : throw new WrongUse($"tap and put need two numbers, X and Y, not \"{text}\"");
    }
}
