using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Dynamics;
using Pose = nkast.Aether.Physics2D.Common.Transform;

namespace Duskfable.Engine.Bodies;

/// <summary>One convex shape of a collider as the library holds it.</summary>
internal sealed class Piece
{
    public readonly Collider Collider;
    public readonly Fixture Fixture;

    public Piece(Collider collider, Shape shape)
    {
        Collider = collider;
        Fixture = new Fixture(shape) { Tag = this };
        KeepCorners();
    }

    /// <summary>The corners for exact tests, kept because making them allocates.</summary>
    public DistanceProxy Corners { get; private set; }

    /// <summary>What a circle adds around its centre; the others have only corners.</summary>
    public float Round { get; private set; }

    /// <summary>The shorter side of the rectangle around it.</summary>
    public float Thickness { get; private set; }

    public Bounds Bounds
    {
        get
        {
            Fixture.Body.GetTransform(out var pose);
            return BoundsOf(Fixture.Shape, pose);
        }
    }

    public static Piece Of(Fixture fixture) => (Piece)fixture.Tag;

    public static Bounds BoundsOf(Shape shape, Pose pose)
    {
        shape.ComputeAABB(out var box, ref pose, 0);
        // The library keeps everything with corners a skin's breadth apart; that does not count as size.
        var skin = new Vector2(shape is CircleShape ? 0 : shape.Radius);
        return new Bounds(box.LowerBound + skin, box.UpperBound - skin);
    }

    /// <summary>Takes over the form of a shape of the same kind.</summary>
    public void TakeForm(Shape shape)
    {
        switch (Fixture.Shape)
        {
            case PolygonShape own:
                own.Vertices = ((PolygonShape)shape).Vertices;
                break;
            case CircleShape own:
                own.Radius = shape.Radius;
                own.Position = ((CircleShape)shape).Position;
                break;
            case EdgeShape own:
                var edge = (EdgeShape)shape;
                own.Set(edge.Vertex1, edge.Vertex2);
                (own.HasVertex0, own.Vertex0) = (edge.HasVertex0, edge.Vertex0);
                (own.HasVertex3, own.Vertex3) = (edge.HasVertex3, edge.Vertex3);
                break;
        }
        KeepCorners();
    }

    public void TakeTouch(Category layer, Category others, float friction, float bounce)
    {
        Fixture.CollisionCategories = layer;
        Fixture.CollidesWith = others;
        if (Fixture.Friction == friction && Fixture.Restitution == bounce)
            return;
        Fixture.Friction = friction;
        Fixture.Restitution = bounce;
        for (var touch = Fixture.Body.ContactList; touch is not null; touch = touch.Next)
        {
            touch.Contact.ResetFriction();
            touch.Contact.ResetRestitution();
        }
    }

    private void KeepCorners()
    {
        Corners = new DistanceProxy(Fixture.Shape, 0);
        Round = Fixture.Shape is CircleShape circle ? circle.Radius : 0;
        var size = BoundsOf(Fixture.Shape, Pose.Identity).Size;
        Thickness = MathF.Min(size.X, size.Y);
    }
}
