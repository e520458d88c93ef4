namespace Duskfable.Game;

/// <summary>Spins its entity steadily in the plane of the picture.</summary>
public class AutoRotator : Component
{
    /// <summary>Degrees a second; a negative one spins the other way.</summary>
    public float RotationSpeed = 180;

    protected override void Frame() => Transform.Turn(Vector3.UnitZ, RotationSpeed * Time.Delta);
}
