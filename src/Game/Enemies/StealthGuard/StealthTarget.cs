using System.Runtime.InteropServices;

namespace Duskfable.Game.StealthGuard;

/// <summary>Something that watchers can see.</summary>
public class StealthTarget : Component
{
    private static readonly List<StealthTarget> all = [];

    /// <summary>Its own collider, unless it is told another.</summary>
    public Collider? body;
    /// <summary>Where it can be seen: 0 is the lower end of the body, 1 the upper.</summary>
    public float[] sampleHeights = [0.5f, 0.9f];

    public static ReadOnlySpan<StealthTarget> All => CollectionsMarshal.AsSpan(all);
    public int SampleCount => sampleHeights.Length;

    protected override void Created() => body ??= Get<Collider>();
    protected override void Enabled() => all.Add(this);
    protected override void Disabled() => all.Remove(this);

    public Vector2 SamplePoint(int index)
    {
        if (body == null)
            return Transform.Position.Flat();
        var bounds = body.Bounds;
        return new Vector2(bounds.Centre.X, bounds.Min.Y + bounds.Size.Y * Math.Clamp(sampleHeights[index], 0, 1));
    }
}
