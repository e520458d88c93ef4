using System.Numerics;
using nkast.Aether.Physics2D.Collision.Shapes;

namespace Duskfable.Engine.Bodies;

/// <summary>The collider's form: drawn in its own units, held by the library as convex pieces.</summary>
public abstract partial class Collider
{
    // Smaller differences are rounding, not a new form.
    private const float SameForm = 0.00002f;

    private static readonly Sketch Sketch = new();

    private Piece[] _pieces = [];
    private Matrix3x2 _layout;
    private float _scale;
    private bool _isDrawn;

    internal ReadOnlySpan<Piece> Pieces => _pieces;

    private protected abstract void Draw(Sketch sketch);

    /// <summary>What is wrong with the form that content gave it.</summary>
    private protected virtual string? Fault => null;

    /// <summary>A setting of the form has changed.</summary>
    private protected void Redraw()
    {
        _isDrawn = false;
        Change();
    }

    private void FitForm()
    {
        var layout = FindLayout(out var scale);
        if (_isDrawn && IsSame(layout, _layout) && MathF.Abs(scale - _scale) < SameForm)
            return;
        _layout = layout;
        _scale = scale;
        _isDrawn = true;

        Sketch.Start(layout, scale);
        if (Fault is { } fault)
            Log.Error($"Nothing can touch {Name}: {fault}.", this);
        else
            Draw(Sketch);
        if (!Reshape(Sketch.Shapes))
            Rebuild(Sketch.Shapes);
        _holder?.Weigh();
    }

    /// <summary>
    /// How the own units lie on the plane, seen from the carrying body. Worked out from the poses in between alone,
    /// because world positions far from the origin are too coarse.
    /// </summary>
    private Matrix3x2 FindLayout(out float scale)
    {
        var carrier = Carrier!.Transform;
        var pose = Matrix4x4.Identity;
        for (var above = Transform; !ReferenceEquals(above, carrier); above = above.Parent!)
            pose *= above.Local;
        var axes = carrier.World;
        axes.Translation = default;
        pose *= axes;
        scale = LongestAxis(pose);
        return OnPlane(pose) * Matrix3x2.CreateRotation(-Carrier.Rigid.Rotation);
    }

    private static Matrix3x2 OnPlane(in Matrix4x4 pose) => new(pose.M11, pose.M12, pose.M21, pose.M22, pose.M41, pose.M42);

    /// <summary>What a radius grows by, whichever way the pose is turned.</summary>
    private static float LongestAxis(in Matrix4x4 pose) => MathF.Sqrt(MathF.Max(
        pose.M11 * pose.M11 + pose.M12 * pose.M12 + pose.M13 * pose.M13,
        pose.M21 * pose.M21 + pose.M22 * pose.M22 + pose.M23 * pose.M23));

    private static bool IsSame(in Matrix3x2 a, in Matrix3x2 b) =>
        MathF.Abs(a.M11 - b.M11) < SameForm && MathF.Abs(a.M12 - b.M12) < SameForm &&
        MathF.Abs(a.M21 - b.M21) < SameForm && MathF.Abs(a.M22 - b.M22) < SameForm &&
        MathF.Abs(a.M31 - b.M31) < SameForm && MathF.Abs(a.M32 - b.M32) < SameForm;

    /// <summary>Changes the shapes in place where their kinds allow it: contacts, mass and velocity stay.</summary>
    private bool Reshape(List<Shape> shapes)
    {
        if (shapes.Count != _pieces.Length)
            return false;
        for (var i = 0; i < shapes.Count; i++)
            if (shapes[i].ShapeType != _pieces[i].Fixture.Shape.ShapeType)
                return false;

        for (var i = 0; i < shapes.Count; i++)
            _pieces[i].TakeForm(shapes[i]);
        Carrier!.Refresh();
        return true;
    }

    private void Rebuild(List<Shape> shapes)
    {
        DropPieces();
        _pieces = new Piece[shapes.Count];
        for (var i = 0; i < shapes.Count; i++)
        {
            _pieces[i] = new Piece(this, shapes[i]);
            Carrier!.Rigid.Add(_pieces[i].Fixture);
        }
        BodyWorld.Disturbed = true;
    }

    private void DropPieces()
    {
        foreach (var piece in _pieces)
            Carrier!.Rigid.Remove(piece.Fixture);
        _pieces = [];
        _isDrawn = false;
    }

    /// <summary>Adds what the shapes weigh at density 1, seen from the body's origin.</summary>
    internal void AddWeight(ref float mass, ref Microsoft.Xna.Framework.Vector2 moment, ref float inertia, ref float thinnest)
    {
        foreach (var piece in _pieces)
        {
            var part = piece.Fixture.Shape.MassData;
            mass += part.Mass;
            moment += part.Centroid * part.Mass;
            inertia += part.Inertia;
            thinnest = MathF.Min(thinnest, piece.Thickness);
        }
    }

    private Bounds BoundsInWorld()
    {
        if (IsPresent && _pieces.Length > 0)
        {
            var bounds = _pieces[0].Bounds;
            for (var i = 1; i < _pieces.Length; i++)
                bounds = bounds.With(_pieces[i].Bounds);
            return bounds;
        }

        // Switched off, it has no place in the world: draw it as it would stand there.
        Sketch.Start(OnPlane(Transform.World), LongestAxis(Transform.World));
        Draw(Sketch);
        return Sketch.Bounds ?? new Bounds(Transform.Position.Flat(), Transform.Position.Flat());
    }
}
