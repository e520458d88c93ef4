namespace Duskfable.Content;

/// <summary>
/// A field that is let by the hour. As soon as the hero is on it, its pieces sink one after the other, from the left, at the pace of who runs.
/// Once he is off it, it comes back. Its place is its upper left corner.
/// </summary>
public sealed class LetField : Component, ITravels
{
    private const float PieceWidth = 8;
    /// <summary>A piece lets go so many seconds after the one before.</summary>
    private const float Apart = 1.1f;
    private const float SinkSpeed = 1.5f;
    private const float ReturnSpeed = 12;

    public int pieces = 4;
    /// <summary>Each piece lies so much higher than the one before, and sinks so deep.</summary>
    public float rise, deep = 14;

    private Transform[] _pieces = [];
    private Vector3[] _places = [];
    private float _since;

    protected override void Started()
    {
        (_pieces, _places) = (new Transform[pieces], new Vector3[pieces]);
        for (var i = 0; i < pieces; i++)
        {
            var piece = Piece((i + 0.5f) * PieceWidth, i * rise);
            Entity.Holding(piece);
            (_pieces[i], _places[i]) = (piece.Transform, piece.Transform.Position);
        }
    }

    protected override void PhysicsStep()
    {
        var across = NinjaMovementScript.Instance.Transform.Position.X - Transform.Position.X;
        var isOnIt = across > 0 && across < pieces * PieceWidth;
        _since = isOnIt ? _since + Time.StepDelta : 0;
        for (var i = 0; i < _pieces.Length; i++)
        {
            if (!isOnIt)
                _pieces[i].StepTo(_places[i], ReturnSpeed);
            else if (_since > i * Apart)
                _pieces[i].StepTo(_places[i] - new Vector3(0, deep, 0), SinkSpeed);
        }
    }

    /// <summary>It goes down behind whoever and whatever stands where it comes to rest.</summary>
    private static Entity Piece(float x, float y)
    {
        var piece = ThingKit.Place("piece", x, y)
            .With(new BoxCollider { Size = new Vector2(4, 0.7f), Offset = new Vector2(0, -0.35f) }, new SlideNoise { begins = "debris", ends = "" })
            .Holding(ThingKit.Picture("field", order: WorldOrder.Behind, folder: "daylight"));
        piece.Layer = GameLayers.Platform;
        piece.Transform.Scale = new Vector3(PieceWidth / 4, 1.5f, 1);
        return piece;
    }
}
