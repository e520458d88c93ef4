namespace Duskfable.Game;

/// <summary>
/// What the two bosses with a blade share: combos whose cuts leave a red trace, and dashes that turn back from the right border. Whatever
/// throws them back changes the speed of their dashes, too.
/// </summary>
public abstract class FencingBoss : TalkingBoss
{
    public float dashSpeed, skillDashSpeed, dashDuration, dashDurationSmall, dashDurationSkill, skillDashDuration;
    public bool isDash, isCombo;
    /// <summary>The next cut of the combo.</summary>
    public int hitCombo;
    /// <summary>The traces of the cuts, facing right and facing left.</summary>
    public Entity[] SwordRedSlash1 = [], SwordRedSlash2 = [];

    protected override float StopMargin => 1.4f;
    protected override float DashPace => isDash ? skillDashSpeed : dashSpeed;

    /// <summary>Facing right before the right border they run left, as long as there is room.</summary>
    protected override void GoOn()
    {
        if (!LooksLeft && IsFree(boOutR))
            MoveAlong(Right, DashPace);
        else if (IsFree(boOutL))
            MoveAlong(Left, DashPace);
    }

    protected override void Lunge(float speed, float seconds)
    {
        dashSpeed = speed;
        dashTimer = seconds;
    }

    protected IEnumerator<Wait> ComboChem()
    {
        hitCombo = 0;
        isCombo = true;
        return Attack("Attack", attackingTime, () =>
        {
            isCombo = false;
            hitCombo = 0;
        });
    }

    /// <summary>One cut, which hurts as far as that.</summary>
    protected void Cut(float reach, bool knocksDown)
    {
        StrikeAhead(reach, knocksDown);
        (LooksLeft ? SwordRedSlash2 : SwordRedSlash1)[hitCombo].Active = true;
        hitCombo++;
    }

    public void NgaNgua() => Recoil();
    public void NgaNguaSau() => RecoilForwards();
    public void BatDay() => Push();
}
