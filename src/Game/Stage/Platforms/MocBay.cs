namespace Duskfable.Game;

/// <summary>A hook that flies ("móc bay") with the hero when he touches or slashes it.</summary>
public class MocBay : HeroTrigger, ITravels
{
    private static readonly Vector3 AboveHands = new(0, 2, 0);

    /// <summary>What flies: the hero, unless something else is set.</summary>
    public Transform? target;
    public float flyTime = 2;
    /// <summary>Travels to the start of the path first.</summary>
    public bool moveToPath;
    public Ease type = Ease.InOut;
    /// <summary>The first point moves to wherever the hero is.</summary>
    public Transform[] path = [];
    /// <summary>The hook is in flight.</summary>
    public bool chemed { get; internal set; }
    /// <summary>The kite ("diều") that is seen above his hands while he flies.</summary>
    public Transform dieu;

    private Tween? _flight;
    private Vector3 _kiteRest;

    protected override void Created()
    {
        if (dieu != null)
            _kiteRest = dieu.LocalPosition;
    }

    protected override void Entered() => Chem1Hit();

    public void Chem1Hit()
    {
        if (chemed)
            return;
        chemed = true;
        var flies = target.Alive() ?? Hero.Transform;
        path[0].Position = flies.Position = Hero.Transform.Position;
        _flight = flies.MoveAlong([.. path.Select(point => point.Position)], flyTime, moveToPath, type, done: Done);
        Hero.AnimatorController.Set("Duing", true);
    }

    protected override void LateFrame()
    {
        if (chemed && dieu != null)
            dieu.Position = Hero.Transform.Position + AboveHands;
    }

    /// <summary>Neither his weight nor his legs count while he flies; whoever dies on the way is let go.</summary>
    protected override void PhysicsStep()
    {
        if (!chemed)
            return;
        Hero.myRigid2D.Velocity = Vector2.Zero;
        if (!Hero.isDieing)
            return;
        _flight.Alive()?.Discard();
        Done();
    }

    public void Done()
    {
        chemed = false;
        if (dieu != null)
            dieu.LocalPosition = _kiteRest;
        Hero.AnimatorController.Set("Duing", false);
        Hero.BayXong();
    }
}
