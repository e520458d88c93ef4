namespace Duskfable.Game;

/// <summary>
/// What the arena bosses share: the entrance, the great bar that fills before they wake, one skill at a time (Skills), the hooks of the
/// charge, and a death that folds up.
/// </summary>
public abstract partial class ArenaBoss : Striker
{
    private const float BarStep = 0.04f;
    private const float OneLeap = 3.8f;
    private const float HeadReach = 1.4f;
    /// <summary>Whoever hangs over his head is no farther to either side.</summary>
    private const float OverShoulders = 2.5f;
    private const float LiesSeconds = 2.4f;
    private const float FoldSeconds = 0.45f;

    public Transform attackPoint;
    /// <summary>His cry when he appears ("xuất hiện").</summary>
    public AudioClip[] audioClipAppear = [];
    /// <summary>Seconds before his bar begins to fill, in which he comes in and his name is read.</summary>
    public float entranceSeconds;
    /// <summary>Teeth and claws don't reach whoever stands beneath them: so some step back where their dash would end at his feet.</summary>
    public bool stepsBack;
    /// <summary>Neither a lunge nor a recoil takes him nearer to a wall: whoever flees behind him needs room there.</summary>
    public float wallGap = 0.8f;

    /// <summary>The fight has begun, and he knows where it ends.</summary>
    private bool _knowsArena;

    // ---- how a boss differs ----

    /// <summary>His body stays where it has fallen.</summary>
    protected virtual bool LiesThere => false;

    protected override float WallGap => wallGap;

    // ---- life ----

    protected override void Enabled()
    {
        _knowsArena = _hasGathered = false;
        base.Enabled();
        MySpriteOBJ.Transform.Scale = Vector3.One;
    }

    protected override void Started()
    {
        base.Started();
        SetLookTargetBoss();
        Appear();
    }

    protected virtual void Appear() => Run(ComeIn());

    private IEnumerator<Wait> ComeIn()
    {
        yield return Wait.For(Run(Appears()));
        yield return Wait.For(Run(TangThanhMauCoroutine(thanhMauToBoss, BarStep, BeginFight)));
    }

    /// <summary>How he shows himself.</summary>
    protected virtual IEnumerator<Wait> Appears()
    {
        // Every enemy stands frozen for a moment after it has appeared; he has an entrance to play.
        SetAnimatorSpeed(1);
        anim.Set("Appear");
        Cry(audioClipAppear);
        yield return Wait.Seconds(entranceSeconds);
    }

    /// <summary>By now his arena is shut.</summary>
    private void BeginFight()
    {
        FindBoder();
        _knowsArena = true;
        SetupTarget(Transform.Position.Flat());
        isEnemyWaitUpdate = false;
        ShowHealth();
    }

    /// <summary>When somebody has fallen the gate lets him in again: the arena is no larger for that.</summary>
    public override void FindBoder()
    {
        if (!_knowsArena)
            base.FindBoder();
    }

    public override void DieDifferent()
    {
        base.DieDifferent();
        voice?.FallSilent();
        if (!LiesThere)
            Run(FoldUp());
    }

    private IEnumerator<Wait> FoldUp()
    {
        yield return Wait.Seconds(LiesSeconds);
        for (var left = FoldSeconds; left > 0; left -= Time.Delta)
        {
            MySpriteOBJ.Transform.Scale = new Vector3(1, left / FoldSeconds, 1);
            yield return Wait.Frame;
        }
        MySpriteOBJ.Transform.Scale = Vector3.Zero;
    }

    protected override void Frame()
    {
        base.Frame();
        if (isTuSkillChung)
            ShowCharge();
    }

    // ---- dashes ----

    /// <summary>Seen from his feet: the border is a point on the ground.</summary>
    protected override bool HasRoom => IsFree(LooksLeft ? boOutL : boOutR);

    protected bool IsFree(Vector2 border) => SquareTo(border) >= StopMargin * StopMargin;

    /// <summary>How far the present dash carries him in this time.</summary>
    public float WayWithin(float seconds) => Math.Clamp(dashTimer, 0, seconds) * DashPace;

    /// <summary>Of his feet, while he leaps.</summary>
    public float HeightOverGround => MySpriteOBJ.Transform.Position.Y - boOutL.Y;

    /// <summary>He doesn't run past whoever stands at his feet: 1 for a lunge forwards, 0 for none, -1 for a step back.</summary>
    public int LungeSide => WayToHero >= enemyCollider.Bounds.Size.X / 2 ? 1 : stepsBack ? -1 : 0;

    // ---- where the hero is ----

    /// <summary>Along the ground.</summary>
    public float WayToHero => MathF.Abs(Hero.Transform.Position.X - Transform.Position.X);

    public bool IsHeroOnLeft => Hero.Transform.Position.X < Transform.Position.X;

    /// <summary>Higher than one leap, or where a blade reaches his head from above. Whoever leaps over him as he comes is still before him.</summary>
    public bool IsHeroOverhead => Hero.Transform.Position.Y > Transform.Position.Y + Math.Min(OneLeap, yOffSetHudHP - HeadReach)
        && WayToHero < OverShoulders;

    protected bool IsHeroWithin(float distance) => SquareTo(Hero.Transform.Position.Flat()) < distance * distance;

    /// <summary>The same, but whoever is exactly there counts as near.</summary>
    protected bool IsHeroUpTo(float distance) => SquareTo(Hero.Transform.Position.Flat()) <= distance * distance;

    private float SquareTo(Vector2 place) => MyUtilities.DistanceVector2(Transform.Position.Flat(), place);
}
