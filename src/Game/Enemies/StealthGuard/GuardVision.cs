namespace Duskfable.Game.StealthGuard;

/// <summary>A cone of sight, drawn as light that obstacles cut off.</summary>
public class GuardVision : Component
{
    private const float Nothing = 0.0001f;

    /// <summary>From the middle of the figure to its eye; mirrored when it looks left.</summary>
    public Vector2 eyeOffset = new(0.15f, 1.55f);
    public float range = 6;
    /// <summary>Degrees to either side, and below the horizontal.</summary>
    public float halfAngle = 22, lookDown = 8;
    /// <summary>The layers that block its sight; all of them, unless it is told otherwise.</summary>
    public int obstacles = ~0;
    public int rayCount = 40, radialSegments = 6;
    public float innerRadius = 0.4f;
    /// <summary>Shares of the cone over which its sides, its beginning and its end fade.</summary>
    public float edgeFade = 0.35f, nearFade = 0.2f, farFade = 0.4f;

    private readonly List<Hit> _hits = [];
    private MeshRenderer _mesh;
    private (Vector2 Eye, float Angle)? _pose;

    public int Facing { get; set; } = 1;
    public float RangeScale { get; set; } = 1;
    public Color Tint { get; set; } = new(1, 0.95f, 0.5f, 0.25f);
    /// <summary>Colliders below it never block the sight.</summary>
    public Transform? IgnoreRoot { get; set; }

    public float Range => range * RangeScale;
    public Vector2 Eye => _pose?.Eye ?? (Transform.Parent ?? Transform).Position.Flat() + new Vector2(eyeOffset.X * Facing, eyeOffset.Y);
    public Vector2 Forward => Direction(0);

    public bool Shows
    {
        get => _mesh.Running;
        set => _mesh.Running = value;
    }

    protected override void Created()
    {
        _mesh = Need<MeshRenderer>();
        BuildBuffers();
    }

    /// <summary>A fixed eye and direction, in place of facing and <see cref="lookDown"/>.</summary>
    public void SetPose(Vector2 eye, Vector2 forward) => _pose = (eye, MathF.Atan2(forward.Y, forward.X));
    public void ClearPose() => _pose = null;

    public Vector2 Direction(float offsetDeg)
    {
        var angle = (_pose is null ? offsetDeg - lookDown : offsetDeg) * MathF.PI / 180 + (_pose?.Angle ?? 0);
        return new Vector2(MathF.Cos(angle) * (_pose is null ? Facing : 1), MathF.Sin(angle));
    }

    public bool CanSee(Vector2 point, out float distance01)
    {
        distance01 = 1;
        var way = point - Eye;
        var distance = way.Length();
        if (distance > Range)
            return false;
        if (distance > 0.001f && MathF.Acos(Math.Clamp(Vector2.Dot(Forward, way / distance), -1, 1)) * 180 / MathF.PI > halfAngle + Nothing)
            return false;
        distance01 = distance / Range;
        return !FirstObstacle(Eye, distance > 0 ? way / distance : Forward, distance, out _);
    }

    public bool FirstObstacle(Vector2 origin, Vector2 dir, float dist, out float hitDistance)
    {
        Physics.RayAll(origin, dir, dist, _hits, obstacles, Physics.Solid);
        var own = IgnoreRoot ?? Transform.Parent;
        foreach (var hit in _hits)
        {
            if (IsBelow(hit.Transform, own) || hit.Entity!.GetUp<StealthTarget>() is not null)
                continue;
            hitDistance = hit.Distance;
            return true;
        }
        hitDistance = dist;
        return false;
    }

    private static bool IsBelow(Transform? thing, Transform? root)
    {
        for (; thing is not null; thing = thing.Parent)
            if (ReferenceEquals(thing, root))
                return true;
        return false;
    }

    // ---- the light ----

    protected override void LateFrame()
    {
        if (!Shows)
            return;
        Upright.Apply(Transform);
        var eye = Eye;
        var reach = Range;
        for (var i = 0; i <= rayCount; i++)
        {
            var t = (float)i / rayCount;
            var direction = Direction((2 * t - 1) * halfAngle);
            var end = 0f;
            if (reach > Nothing)
                FirstObstacle(eye, direction, reach, out end);
            var side = Fade(1 - MathF.Abs(2 * t - 1), edgeFade);
            var start = Math.Min(innerRadius, end);
            for (var j = 0; j <= radialSegments; j++)
            {
                var c = start + (end - start) * j / radialSegments;
                var alpha = side * Fade(c - start, reach * nearFade) * Fade(end - c, reach * farFade);
                var place = Transform.ToLocal((eye + direction * c).Deep()).Flat();
                _mesh.SetVertex(i * (radialSegments + 1) + j, place, Tint * alpha);
            }
        }
    }

    public void BuildBuffers()
    {
        var rings = radialSegments + 1;
        _mesh.Resize((rayCount + 1) * rings, rayCount * radialSegments * 2);
        var next = 0;
        for (var i = 0; i < rayCount; i++)
            for (var k = 0; k < radialSegments; k++)
            {
                var a = i * rings + k;
                _mesh.SetTriangle(next++, a, a + 1, a + rings + 1);
                _mesh.SetTriangle(next++, a, a + rings + 1, a + rings);
            }
    }

    private static float Fade(float way, float length) => length > Nothing ? Smooth01(way / length) : 1;

    public static float Smooth01(float x)
    {
        x = Math.Clamp(x, 0, 1);
        return x * x * (3 - 2 * x);
    }
}
