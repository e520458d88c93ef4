namespace Duskfable.Content;

/// <summary>
/// An area in which the view doesn't rise when the hero stands. Over the edge of a high floor it may sink, so that he sees who waits below.
/// </summary>
public sealed class StillView : Component
{
    /// <summary>Units a second.</summary>
    private const float Pace = 6;
    /// <summary>The point that the camera follows sinks so far before the view goes with it.</summary>
    private const float Slack = 2.4f;

    /// <summary>So many units lower than elsewhere.</summary>
    public float lower;

    private readonly Transform _eye = new Entity("eye").Transform;
    private float _sunk;
    private bool _isThere;

    protected override void Created()
    {
        if (lower > 0)
            Entity.Holding(_eye.Entity);
    }

    protected override void TriggerEnter(Collider other) => _isThere |= other.Tag == GameTags.Soul;
    protected override void TriggerExit(Collider other) => _isThere &= other.Tag != GameTags.Soul;

    protected override void PhysicsStep()
    {
        if (lower <= 0 || !_isThere && _sunk <= 0)
            return;
        var hero = NinjaMovementScript.Instance;
        var wanted = _isThere && !hero.isDieing ? lower + Slack : 0;
        _sunk += Math.Clamp(wanted - _sunk, -Pace * Time.StepDelta, Pace * Time.StepDelta);
        _eye.Position = hero.camTarget.Position - new Vector3(0, _sunk, 0);
        hero.camRig.Target = _sunk > 0 ? _eye : hero.camTarget;
    }
}
