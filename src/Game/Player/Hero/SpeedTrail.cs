namespace Duskfable.Game;

/// <summary>A trail that shows only while its owner is faster than he can run.</summary>
public class SpeedTrail : Component
{
    /// <summary>Units a second.</summary>
    public float from = 14;
    public LineRenderer line;
    /// <summary>Dust that flies up where he starts.</summary>
    public ParticleSystem? kicked;

    private const int KickedDust = 6;

    private Vector2 _place;

    protected override void Enabled() => _place = Transform.Position.Flat();

    protected override void PhysicsStep()
    {
        var place = Transform.Position.Flat();
        var fast = Vector2.Distance(place, _place) > from * Time.StepDelta;
        _place = place;
        if (fast == line.Running)
            return;
        if (fast)
        {
            line.Clear();
            kicked.Alive()?.Emit(KickedDust);
        }
        line.Running = fast;
    }
}
