namespace Duskfable.Game;

/// <summary>
/// Some lie in wait until the hero comes near: nothing reaches them before they have got up, and then they never sleep. They have several
/// attacks, each with its own reach and length.
/// </summary>
public abstract partial class Soldier
{
    private const int TwoLooks = 2;

    /// <summary>How long he takes to get up ("ngồi", to sit); 0 for those who stand from the start.</summary>
    public float timeToNgoi;
    public bool awake { get; internal set; } = true;
    public float[] attackDistances = [], attackingTimes = [];
    /// <summary>The attack that comes next.</summary>
    internal int attStyle;

    private bool _hasAttacked, _rises;

    /// <summary>Gets up ("lên"); who has only just appeared, as soon as he knows where he is.</summary>
    public void Len()
    {
        if (awake || _rises)
            return;
        _rises = true;
        if (isInit)
            Run(NgoiLen());
    }

    private void LieInWait()
    {
        awake = _rises = _hasAttacked = false;
        attStyle = 0;
        distanceCheck = float.MaxValue;
        Settle(lies: true);
        Run(LieDown());
    }

    private void Settle(bool lies)
    {
        Need<Body>().Kind = lies ? BodyKind.Kinematic : BodyKind.Dynamic;
        Need<Collider>().Running = !lies;
    }

    private IEnumerator<Wait> NgoiLen()
    {
        FaceHero();
        anim.Set("Awake", true);
        anim.Set("Len");
        ShowRise();
        yield return Wait.Seconds(timeToNgoi);
        awake = true;
        Settle(lies: false);
        FaceHero();
    }

    /// <summary>The ground breaks open.</summary>
    protected virtual void ShowRise() => Effects.ToeDat(Place.X, Place.Y - 1);

    protected void FaceHero()
    {
        target = Hero.Transform.Position.Flat();
        TurnDirection();
    }

    protected void AttackInStyle()
    {
        if (_hasAttacked)
            attStyle = Rng.Int(0, attackDistances.Length);
        _hasAttacked = false;
        if (!SeesTarget(attackDistances[attStyle] - 0.5f))
            return;
        _hasAttacked = true;
        anim.Set("Style", Rng.Int(0, TwoLooks));
        anim.Set("AttStyle", attStyle);
        StartAttack("Attack", attackingTimes[attStyle]);
    }
}
