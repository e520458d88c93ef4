using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Dynamics;
using LibraryContact = nkast.Aether.Physics2D.Dynamics.Contacts.Contact;

namespace Duskfable.Engine.Bodies;

/// <summary>
/// Where two boxes of ground meet, a body that slides or lands there can catch on an edge that nobody sees.
/// Such contacts are told by how little of the box they hold, and left out.
/// </summary>
internal static class Seams
{
    private const float Straight = 0.9f;
    private const float LowestStep = 0.06f;
    private const float NarrowestLedge = 0.05f;

    public static void Smooth(LibraryContact contact)
    {
        if (contact.Manifold.PointCount == 0)
            return;
        var (ground, body) = (contact.FixtureA, contact.FixtureB);
        if (ground.Body.BodyType == BodyType.Dynamic)
            (ground, body) = (body, ground);
        // Lines of ground know their neighbours and need no help.
        if (ground.Shape is not PolygonShape || ground.Body.BodyType == BodyType.Dynamic)
            return;

        contact.GetWorldManifold(out var normal, out var points);
        var second = contact.Manifold.PointCount > 1 ? points[1] : points[0];
        if (MathF.Abs(normal.X) > Straight)
        {
            if (Piece.Of(ground).Bounds.Max.Y - MathF.Min(points[0].Y, second.Y) < LowestStep)
                contact.Enabled = false;
        }
        else if (MathF.Abs(normal.Y) > Straight && MathF.Abs(points[0].X - second.X) < NarrowestLedge)
        {
            var (a, b) = (Piece.Of(ground).Bounds, Piece.Of(body).Bounds);
            // What is narrower itself still has to lie somewhere.
            var ledge = MathF.Min(NarrowestLedge, MathF.Min(a.Size.X, b.Size.X) / 2);
            if (MathF.Min(a.Max.X, b.Max.X) - MathF.Max(a.Min.X, b.Min.X) < ledge)
                contact.Enabled = false;
        }
    }
}
