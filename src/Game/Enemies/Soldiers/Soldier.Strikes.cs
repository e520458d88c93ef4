namespace Duskfable.Game;

/// <summary>How the older soldiers hurt. Some have no blow at all: their weapon does it while they run through the hero.</summary>
public abstract partial class Soldier
{
    private const float SecondsBetweenTouches = 0.5f;

    /// <summary>Seconds from one shout in a chase to the next.</summary>
    protected float shoutPause = 5;

    private float _touchTime;

    /// <summary>Of the older soldiers' blows he dies pierced.</summary>
    protected override string BlowCause => IsYoung ? base.BlowCause : "Xien";

    /// <summary>His blow ("chém"), at the moment that his movement says.</summary>
    public virtual void Chem() => Chem1Hit();

    /// <summary>Paces to and fro across the hero.</summary>
    protected void PaceAcross()
    {
        SetupTarget(Hero.Transform.Position.Flat());
        WalkBetweenBorders(speedCharge);
    }

    /// <summary>Hurts whoever his weapon touches, if there is one; not in every step, or nobody would survive it.</summary>
    protected bool TouchAhead()
    {
        if (Time.Now < _touchTime || Hero.dashing || !SeesTarget(attackDistance))
            return false;
        _touchTime = Time.Now + SecondsBetweenTouches;
        Strike(attackDistance);
        return true;
    }

    /// <summary>An arrow where the bow points, unless he has lost his aim.</summary>
    protected void Loose(Entity arrow, Transform bow)
    {
        if (EnemyDead || matting)
            return;
        Shoot<SpamDanMuiTen>(arrow, bow, bow.LocalAngles.Z);
        anim.Set("Attacking", true);
        Effects.BanTen();
    }

    protected override void EndAttack()
    {
        base.EndAttack();
        anim.Set("Attacking", false);
    }

    // ---- in a chase ----

    /// <summary>In arenas they all shout alike.</summary>
    public override void KeuAtt()
    {
        if (IsYoung)
            base.KeuAtt();
        else if (IsDue(ref keuTime, shoutPause))
            Shout();
    }

    protected virtual void Shout() => Voices.KeuAttNormal(GetAudioSource(), thankinh);
}
