namespace Duskfable.Engine.Tests.Scenes;

/// <summary>Writes down which callbacks it got, so that a test can compare a whole life with what it should be.</summary>
internal class Diary : Component
{
    private static readonly List<string> Lines = [];

    /// <summary>What else happens in a callback, by its name.</summary>
    public Action<string>? also;

    /// <summary>What was written since the last reading.</summary>
    public static string Read()
    {
        var text = string.Join(" ", Lines);
        Lines.Clear();
        return text;
    }

    protected internal override void Created() => Write("created");
    protected internal override void Enabled() => Write("enabled");
    protected internal override void Started() => Write("started");
    protected internal override void Frame() => Write("frame");
    protected internal override void Disabled() => Write("disabled");
    protected internal override void Destroyed() => Write("destroyed");

    private void Write(string what)
    {
        Lines.Add($"{Name}.{what}");
        also?.Invoke(what);
    }
}
