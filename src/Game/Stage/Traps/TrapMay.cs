namespace Duskfable.Game;

/// <summary>A cloud ("mây") that strikes straight down.</summary>
public class TrapMay : Component
{
    public Transform StartPoint;
    public float delay;
    /// <summary>The bolt is there.</summary>
    internal bool danger;
    public Animator anim;
    internal Entity hero;

    protected override void Started()
    {
        anim.Running = false;
        hero = Scene.FirstTagged(GameTags.Player)!;
        if (hero == null)
            Entity.Destroy();
        else
            CallLater(nameof(StartDelay), delay);
    }

    public void StartDelay() => anim.Running = true;

    public void Giat()
    {
        if (!HeroWatch.IsNear(Transform, HeroWatch.Heard))
            return;
        danger = true;
        MainEventsLog.Instance.SetGiat(Transform.Position);
    }

    public void StopGiat() => danger = false;

    protected override void Frame()
    {
        if (danger)
            Blast.Strike(Physics.Ray(StartPoint.Position.Flat(), -Vector2.UnitY, filter: Physics.Solid));
    }
}
