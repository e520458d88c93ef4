namespace Duskfable.Game;

/// <summary>
/// Whoever strikes, from the sword soldier to the greatest boss: lunges that end before the edge of its ground, attacks of fixed length, hit
/// boxes that know their owner, and all ways to hurt somebody (Strikes). A kind adds when it attacks (<see cref="EnemyGround.ChargeToAttack"/>)
/// and what its movements' moments do.
/// </summary>
public abstract partial class Striker : EnemyGround
{
    private const float MostStep = 1;

    /// <summary>A lunge carries it while there is time left; a negative speed leads backwards.</summary>
    public float currentSpeed;
    internal float dashTimer;

    /// <summary>A lunge ends so far from the edge ahead.</summary>
    protected virtual float StopMargin => 1.5f;

    /// <summary>Nothing carries it nearer to a wall.</summary>
    protected virtual float WallGap => 0.8f;

    /// <summary>There is room for one more step of a lunge.</summary>
    protected virtual bool HasRoom => RoomAhead >= StopMargin;

    // ---- life ----

    protected override void Started()
    {
        base.Started();
        _hitBoxes = Entity.GetAllDown<EnemyColliderDamage>(withInactive: true);
        ArmHitBoxes();
    }

    protected override void Enabled()
    {
        base.Enabled();
        ArmHitBoxes();
    }

    protected override void Disabled()
    {
        base.Disabled();
        DropAttack();
    }

    public override void DieDifferent()
    {
        base.DieDifferent();
        DropAttack();
    }

    /// <summary>Nothing of an attack outlives whoever began it, or goes on in the next life.</summary>
    protected virtual void DropAttack()
    {
        StopBlow();
        attacking = false;
        animator.Set("isAttack", false);
        Sheathe();
    }

    protected override void Reel(bool isDash)
    {
        base.Reel(isDash);
        StopBlow();
    }

    /// <summary>The movement under way carries him no farther and hurts nobody any more.</summary>
    protected virtual void StopBlow() => dashTimer = 0;

    // ---- each frame ----

    protected override void Frame()
    {
        base.Frame();
        if (currentHealth <= 0 || freezeTimer > 0 || timeAfterFreeze > 0)
            return;
        if (dashTimer > 0)
        {
            GoOn();
            dashTimer -= Time.Delta;
            if (dashTimer <= 0)
                DashEnded();
        }
        CoolDown(Time.Delta);
    }

    /// <summary>Its own times run while it can act.</summary>
    protected virtual void CoolDown(float delta) { }

    // ---- lunges ----

    protected virtual void Lunge(float speed, float seconds)
    {
        currentSpeed = speed;
        dashTimer = seconds;
    }

    /// <summary>One frame of a lunge. Only the edge ahead holds it back.</summary>
    protected virtual void GoOn()
    {
        if (HasRoom)
            MoveAlong(dir, DashPace);
    }

    protected virtual float DashPace => currentSpeed;

    protected virtual void DashEnded() { }

    /// <summary>Thrown back it may pass an edge, but not the wall.</summary>
    protected void MoveAlong(Vector2 way, float speed)
    {
        var place = Transform.Position;
        var x = place.X + way.X * Math.Min(MostStep, speed * Time.Delta);
        x = Math.Clamp(x, Math.Min(place.X, boOutL.X + WallGap), Math.Max(place.X, boOutR.X - WallGap));
        Transform.Position = new Vector3(x, place.Y, 0);
    }

    // ---- attacks ----

    /// <summary>An attack of fixed length; what happens in between, its movement calls.</summary>
    protected IEnumerator<Wait> Attack(string movement, float seconds, Action? end = null)
    {
        currentHit = 0;
        attacking = true;
        anim.Set("isAttack", true);
        anim.Set(movement);
        yield return Wait.Seconds(seconds);
        EndAttack();
        end?.Invoke();
    }
}
