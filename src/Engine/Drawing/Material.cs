using System.Numerics;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// How one renderer's picture is tinted. "_Cutoff" eats it away (0 whole, 1 gone), "_EmissionColor" lays light over it,
/// "_FresnelColor" shows it as a ghost of that colour. On a canvas "_ShinePos" leaves only a band of light, which stands at 0 on the
/// left edge and at 1 on the right one. Values that have no meaning here are kept and ignored.
/// </summary>
public sealed class Material : ICopied
{
    /// <summary>The material that bends a standing figure as if it breathed, by the vectors that begin with "_Npc".</summary>
    public const string IdleFigure = "NPC/Idle Sprite";

    /// <summary>A material at full emission still shows its picture through the light.</summary>
    private const float Emission = 0.4f;

    private readonly Dictionary<string, Vector4> _values = [];

    public string Name { get; init; } = "";

    internal float Holes { get; private set; }
    internal Color Light { get; private set; }
    internal Color? Ghost { get; private set; }
    internal float? Shine { get; private set; }

    public void Set(string value, float number) => Set(value, new Vector4(number, 0, 0, 0));
    public void Set(string value, Color colour) => Set(value, colour.ToVector4().ToNumerics());

    public void Set(string value, Vector4 vector)
    {
        _values[value] = vector;
        switch (value)
        {
            case "_Cutoff": Holes = Math.Clamp(vector.X, 0, 1); break;
            case "_EmissionColor": Light = new Color(vector * Emission); break;
            case "_ShinePos": Shine = vector.X; break;
            case "_FresnelColor": Ghost = new Color(vector); break;
        }
    }

    public float Number(string value) => Vector(value).X;
    public Vector4 Vector(string value) => _values.GetValueOrDefault(value);

    /// <summary>A copy for one renderer, so that the shared one stays as it is.</summary>
    public Material Copy()
    {
        var copy = new Material { Name = Name };
        foreach (var (value, vector) in _values)
            copy.Set(value, vector);
        return copy;
    }

    object ICopied.CopyFor(EntityCopy copy) => Copy();
}
