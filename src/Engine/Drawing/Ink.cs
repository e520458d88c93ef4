namespace Duskfable.Engine.Drawing;

/// <summary>The two colours of a <see cref="DrawVertex"/>, made from a renderer's colour and material.</summary>
internal readonly record struct Ink(Color Colour, Color Glow)
{
    public PaperKind Kind => KindOf(Glow);

    public static PaperKind KindOf(Color glow) => glow.PackedValue == 0 ? PaperKind.Plain : glow.A == 0 ? PaperKind.Lit : PaperKind.Eaten;

    public static Ink Of(Color colour, Material? material)
    {
        if (material is null)
            return new(Premultiply(colour), default);
        var glow = material.Light;
        if (material.Ghost is { } ghost)
        {
            colour.A = (byte)(colour.A * ghost.A / 255);
            glow = ghost;
        }
        return new(Premultiply(colour), new Color(glow.R, glow.G, glow.B, (byte)(material.Holes * 255)));
    }

    public static Color Premultiply(Color colour) =>
        colour.A == 255 ? colour : Color.FromNonPremultiplied(colour.R, colour.G, colour.B, colour.A);

    public static Color Multiply(Color a, Color b) =>
        new((byte)(a.R * b.R / 255), (byte)(a.G * b.G / 255), (byte)(a.B * b.B / 255), (byte)(a.A * b.A / 255));
}
