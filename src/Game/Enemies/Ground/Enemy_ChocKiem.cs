namespace Duskfable.Game;

/// <summary>The thruster ("chọc kiếm", to stab with a sword): three stitches, and a long one.</summary>
public class Enemy_ChocKiem : EnemyMember
{
    private const int LongThrust = 3;

    public float dashSpeed = 8, dashDuration = 0.25f, slashRange = 5;
    /// <summary>Shows the long thrust, and goes by itself.</summary>
    public Entity? slashFx;

    // ---- moments of his movements ----

    public void QuaiDash() => Lunge(dashSpeed, dashDuration);

    public void Chem()
    {
        var isLong = currentHit++ == LongThrust;
        if (isLong)
            Show(slashFx, true);
        StrikeAhead(Transform, isLong ? slashRange : BladeReach);
    }
}
