namespace Duskfable.Engine.Drawing;

/// <summary>How a renderer's picture is tinted. Values that have no meaning here are kept and ignored.</summary>
[Shell]
public sealed class Material
{
    public string Name { get; init; } = "";
    public void Set(string value, float number) => throw new NotImplementedException();
    public void Set(string value, Color colour) => throw new NotImplementedException();
    public float Number(string value) => throw new NotImplementedException();
}
