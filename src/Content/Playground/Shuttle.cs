/*
 * Drives a body between its starting point and that point plus way, by giving it in each physics
 * step the velocity that closes the gap to where it should be.
 */
namespace Duskfable.Content;

/// <summary>Moves its body to and fro, softly at both ends.</summary>
public sealed class Shuttle : Component
{
    public Vector2 way;
    public float seconds = 6;

    private Vector2 _start;
    private float _time;

    protected override void Started() => _start = Transform.Position.Flat();

    protected override void PhysicsStep()
    {
        _time += Time.Delta;
        // Goes from 0 to 1 and back within seconds: with 6, it is 0 at the start, 0.5 after 1.5, 1
        // after 3 and 0 again after 6.
        var part = (1 - MathF.Cos(_time / seconds * MathF.Tau)) / 2;
        Need<Body>().Velocity = (_start + way * part - Transform.Position.Flat()) / Time.Delta;
    }
}
