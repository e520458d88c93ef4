namespace Duskfable.Game;

/// <summary>
/// What the two bosses with a blade share: a combo whose cuts leave a red trace, and dashes of one pace. One without a speed of its own goes
/// on with the last: so whatever throws them back tells in it, too.
/// </summary>
public abstract class FencingBoss : ArenaBoss
{
    /// <summary>The traces of the cuts to the right, and to the left.</summary>
    public Entity[] SwordRedSlash1 = [], SwordRedSlash2 = [];
    /// <summary>How fast their dashes are until something changes their pace.</summary>
    public float dashSpeed { get => currentSpeed; set => currentSpeed = value; }

    /// <summary>While it is set nothing changes his pace.</summary>
    protected float? steadyPace;

    protected override float StopMargin => 1.4f;
    protected override float DashPace => steadyPace ?? currentSpeed;

    protected override void Lunge(float speed, float seconds) => base.Lunge(speed == 0 ? currentSpeed : speed, seconds);

    public override void BatDay() => Push();

    protected override void DropAttack()
    {
        base.DropAttack();
        steadyPace = null;
    }

    /// <summary>One cut, which hurts as far as that.</summary>
    protected void Cut(float reach, bool knocksDown)
    {
        StrikeAhead(reach, knocksDown);
        (LooksLeft ? SwordRedSlash2 : SwordRedSlash1)[currentHit].Active = true;
    }
}
