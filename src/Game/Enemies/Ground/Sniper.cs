namespace Duskfable.Game;

/// <summary>The sniper sits on a high stool, and one learns from his fall.</summary>
public class Sniper : Marksman
{
    public Animator anim;
    /// <summary>Blood ("máu") that sprays when he falls.</summary>
    public Entity maufun;
    /// <summary>What his fall is worth.</summary>
    public int expMultiply = 1;

    protected override void Shoot() => anim.Set("ban");

    protected override void FallDown()
    {
        maufun.Active = true;
        anim.Set("die");
        if (expMultiply > 0)
            MainEventsLog.Instance.IncreaseEXP(expMultiply);
    }
}
