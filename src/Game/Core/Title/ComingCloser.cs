namespace Duskfable.Game;

/// <summary>A picture of layered paper that one slowly walks into: what is near grows faster than what is far.</summary>
public class ComingCloser : Component
{
    /// <summary>Growth a second of what hangs right before the eye.</summary>
    private const float Pace = 0.014f;
    /// <summary>The depth at which the eye is.</summary>
    private const float Eye = -5;
    /// <summary>Things grow half as fast so far behind the eye.</summary>
    private const float HalfPaceDepth = 12;

    /// <summary>The height of the ground: nothing that stands on it leaves it.</summary>
    public float ground;

    private (Transform Piece, Vector3 Place, Vector3 Scale)[] _pieces = [];
    private float _seconds;

    protected override void Created()
    {
        var drawn = Entity.GetAllDown<Renderer>(withInactive: true);
        _pieces = Array.ConvertAll(drawn, piece => (piece.Transform, piece.Transform.LocalPosition, piece.Transform.Scale));
    }

    protected override void Frame()
    {
        _seconds += Time.RealDelta;
        foreach (var (piece, place, scale) in _pieces)
        {
            var size = 1 + Pace * _seconds / (1 + (place.Z - Eye) / HalfPaceDepth);
            piece.LocalPosition = new Vector3(place.X * size, ground + (place.Y - ground) * size, place.Z);
            piece.Scale = scale * new Vector3(size, size, 1);
        }
    }
}
