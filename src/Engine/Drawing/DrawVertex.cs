using Microsoft.Xna.Framework.Graphics;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// A corner of something drawn: its place in the present space, its place on the page (0 to 1 from the upper left), its colours.
/// Colours are premultiplied by their alpha; with alpha 0 they are added to what lies below, as light.
/// </summary>
internal struct DrawVertex(Vector2 place, Vector2 texel, Color colour, Color glow = default) : IVertexType
{
    public static readonly VertexDeclaration Declaration = new(
        new VertexElement(0, VertexElementFormat.Vector2, VertexElementUsage.Position, 0),
        new VertexElement(8, VertexElementFormat.Vector2, VertexElementUsage.TextureCoordinate, 0),
        new VertexElement(16, VertexElementFormat.Color, VertexElementUsage.Color, 0),
        new VertexElement(20, VertexElementFormat.Color, VertexElementUsage.Color, 1));

    public Vector2 Place = place;
    public Vector2 Texel = texel;
    /// <summary>Multiplies the picture.</summary>
    public Color Colour = colour;
    /// <summary>Light within the picture's outline: white makes a white silhouette. Its alpha is how much holes have eaten away.</summary>
    public Color Glow = glow;

    readonly VertexDeclaration IVertexType.VertexDeclaration => Declaration;
}
