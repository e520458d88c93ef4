namespace Duskfable.Game;

/// <summary>A spring draws it to a point that circles beside the hero's shoulder.</summary>
public partial class PetCompanion
{
    public Vector2 followOffset = new(1.2f, 1.1f);
    /// <summary>The offset changes sides with the hero.</summary>
    public bool flipWithPlayer = true;
    /// <summary>Of the spring: swings a second, the part of the speed that is kept in a step, and units a second at most.</summary>
    public float frequency = 2.2f, damping = 0.85f, maxSpeed = 12;
    /// <summary>Units, and radians a second.</summary>
    public float orbitRadius = 0.18f, orbitSpeed = 2, bobAmplitude = 0.12f, bobSpeed = 2.2f;

    private Vector2 _vel;
    /// <summary>The place to which the spring draws the pet.</summary>
    private Vector2 desired;

    private void Follow()
    {
        var side = flipWithPlayer ? _playerDir : 1;
        var (sine, cosine) = MathF.SinCos(_t * orbitSpeed);
        desired = player!.Position.Flat() + new Vector2(followOffset.X * side, followOffset.Y)
            + orbitRadius * new Vector2(cosine, sine) + new Vector2(0, bobAmplitude * MathF.Sin(_t * bobSpeed));
        Transform.Position = Spring(Transform.Position.Flat()).Deep();
    }

    private Vector2 Spring(Vector2 place)
    {
        var omega = MathF.Max(frequency, 0.0001f) * MathF.Tau;
        var x = omega * Time.Delta;
        var rest = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        var change = place - desired;
        var temp = (_vel + omega * change) * Time.Delta;
        _vel = (_vel - omega * temp) * rest;
        if (_vel.Length() > maxSpeed)
            _vel *= maxSpeed / _vel.Length();
        _vel *= Math.Clamp(damping, 0, 1);
        return desired + (change + temp) * rest;
    }
}
