namespace Duskfable.Game;

/// <summary>
/// The soldier with spikes ("gai") on his shield. On patrol he holds it over his head; when he sees the hero he lowers it and charges from
/// one end of his ground to the other.
/// </summary>
public class LinhGai : Soldier
{
    private const float LowerSeconds = 1;
    private const float RaiseSeconds = 1.2f;
    private const float TriumphSeconds = 1;
    private const float StillSeconds = 2.5f;
    private const float WholeSeconds = 3;
    private const int LessLuck = 30;
    private const float HalfBody = 0.6f;

    /// <summary>The shield is up.</summary>
    internal bool up = true;
    /// <summary>His cry at the first charge is still to come.</summary>
    internal bool speak = true;
    /// <summary>Hurts whoever comes from above while the shield is up.</summary>
    public EnemyColliderDamage? spikes;
    public LinhGaiShield? shield;
    /// <summary>Parts of his body that are gone a moment after his death.</summary>
    public Transform[] bodyDestroy = [];

    private (Vector2 From, Vector2 To) _patrol;
    private float _busyTime;

    public LinhGai()
    {
        losesDashers = true;
        chasesClimbers = true;
        isSteady = true;
        fallsToSmash = true;
        keepsPatrol = true;
        wonders = false;
        leavesBag = givesDashBack = canBurst = false;
        NeverPauses();
    }

    protected override void Enabled()
    {
        base.Enabled();
        _patrol = (boInL, boInR);
        speak = true;
        _busyTime = 0;
        animator.Running = true;
        animator.Set("Died", false);
        HoldUp();
        ShowParts(true);
    }

    protected override void Started()
    {
        base.Started();
        crit -= LessLuck;
    }

    /// <summary>Asleep he covers himself.</summary>
    protected override void PhysicsStep()
    {
        base.PhysicsStep();
        if (!active && !up && !EnemyDead)
            HoldUp();
    }

    protected override void Think()
    {
        if (Time.Now < _busyTime)
        {
            // His shield is in the way all the same.
            if (canSeePlayer)
                TouchAhead();
            return;
        }
        (boInL, boInR) = canSeePlayer ? WholeGround : _patrol;
        base.Think();
    }

    /// <summary>As far as he gets: his body doesn't reach into a wall.</summary>
    private (Vector2 From, Vector2 To) WholeGround
    {
        get
        {
            var margin = new Vector2(Math.Min(HalfBody, (boOutR.X - boOutL.X) / 2), 0);
            return (boOutL + margin, boOutR - margin);
        }
    }

    public override void Charge()
    {
        if (up)
        {
            HaKhien();
            return;
        }
        if (speak)
            Stage.EnemyXienKK();
        speak = false;
        WalkBetweenBorders(speedCharge);
        if (TouchAhead())
            shield.Alive()?.KilledPlayer();
    }

    public override void Hit(Vector2 point)
    {
        base.Hit(point);
        if (!EnemyDead && up)
            HaKhien();
    }

    /// <summary>He keeps his head.</summary>
    protected override void ShowCut() => Effects.ToeMau(Place.X, Place.Y);

    public override void iDied()
    {
        Show(spikes?.Entity, false);
        CancelCalls(nameof(NangSauTime));
        anim.Set("Died", true);
        base.iDied();
    }

    /// <summary>He lies there for good.</summary>
    protected override void BuryLater()
    {
        CallLater(nameof(StopAni), StillSeconds);
        CallLater(nameof(LoseParts), WholeSeconds);
    }

    public void StopAni() => anim.Running = !EnemyDead;
    public void LoseParts() => ShowParts(!EnemyDead);

    private void ShowParts(bool shown)
    {
        foreach (var part in bodyDestroy)
            part.Entity.Active = shown;
    }

    // ---- the shield ("khiên") ----

    private void HoldUp()
    {
        up = true;
        animator.Set("Up", true);
        Show(spikes?.Entity, true);
    }

    /// <summary>Down with it ("hạ"). Whatever else it has struck until now is forgotten.</summary>
    private void HaKhien()
    {
        CancelCalls(nameof(NangSauTime));
        MoveShield(false, LowerSeconds);
    }

    /// <summary>Up again ("nâng"), a moment after it has struck.</summary>
    public void NangKhien() => CallLater(nameof(NangSauTime), TriumphSeconds);

    /// <summary>Who still sees the hero has no time for it: he lowers it again at once.</summary>
    public void NangSauTime()
    {
        if (!up && !EnemyDead)
            MoveShield(true, canSeePlayer ? 0 : RaiseSeconds);
    }

    private void MoveShield(bool goesUp, float seconds)
    {
        up = goesUp;
        _busyTime = Time.Now + seconds;
        anim.Set("Up", up);
        anim.Set("Action");
        Show(spikes?.Entity, up);
    }
}
