namespace Duskfable.Content;

/// <summary>A light that goes about, and opens the dark of a <see cref="Nightfall"/> wherever it is.</summary>
public sealed class Glimmer : Component
{
    internal float reach = 5, strength = 0.7f;

    /// <summary>All that burn now.</summary>
    internal static List<Glimmer> Burning { get; } = [];

    protected override void Enabled() => Burning.Add(this);
    protected override void Disabled() => Burning.Remove(this);
}
