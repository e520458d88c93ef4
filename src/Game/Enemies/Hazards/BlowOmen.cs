namespace Duskfable.Game;

/// <summary>
/// Announces a blow of the body: it looks ahead in the figure's movement to the moment that strikes, so that both always agree, also when
/// ice holds him up.
/// </summary>
public class BlowOmen : Omen
{
    public Animator animator;
    /// <summary>The movement, and what it calls when it strikes.</summary>
    public string clip = "", moment = "Attack";
    /// <summary>Which of its strikes, counted from 0; -1 announces them all.</summary>
    public int strike = -1;
    /// <summary>Whoever leaps strikes where he will land, not where he is.</summary>
    public ArenaBoss? leaper;

    protected override float Begin() => 0;

    protected override float Remaining()
    {
        if (leaper is not null)
            picture.LocalPosition = new Vector3(leaper.WayLeft, -Math.Max(0, leaper.HeightOverGround), 0);
        return animator.Playing == clip && animator.Until(moment, strike) is > 0 and var left && left <= seconds ? left : 0;
    }
}
