using System.Text.Json.Serialization;

namespace Duskfable.Game;

/// <summary>All short plays. Any of them may come, but none twice in a row. Their file begins with a note for whoever writes more.</summary>
[JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Skip)]
public sealed class SketchBook
{
    private static int _last = -1;

    public Sketch[] sketches = [];

    static SketchBook() => App.OnStart(() => _last = -1);

    public Sketch Next()
    {
        var next = Rng.Int(0, _last < 0 ? sketches.Length : sketches.Length - 1);
        _last = _last >= 0 && next >= _last ? next + 1 : next;
        return sketches[_last];
    }
}
