namespace Duskfable.Engine.Storage;

/// <summary>The preferences as their file holds them. A key stands in one of the three tables.</summary>
internal sealed class PreferenceValues
{
    public SortedDictionary<string, int> ints = new(StringComparer.Ordinal);
    public SortedDictionary<string, float> floats = new(StringComparer.Ordinal);
    public SortedDictionary<string, string> strings = new(StringComparer.Ordinal);

    /// <summary>A file that someone has edited may lack a table.</summary>
    public PreferenceValues Whole()
    {
        ints ??= new(StringComparer.Ordinal);
        floats ??= new(StringComparer.Ordinal);
        strings ??= new(StringComparer.Ordinal);
        return this;
    }

    /// <summary>For another thread, while the game goes on changing these.</summary>
    public PreferenceValues Copy() => new()
    {
        ints = new(ints, StringComparer.Ordinal),
        floats = new(floats, StringComparer.Ordinal),
        strings = new(strings, StringComparer.Ordinal),
    };
}
