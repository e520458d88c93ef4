namespace Duskfable.Game;

/// <summary>The spiders' nest ("nhện", spider).</summary>
public class Enemy_NhenKhongLo : EnemySummoner
{
    /// <summary>A spider.</summary>
    public Entity nhenSummon;
    /// <summary>Its spiders count for the arena's wave.</summary>
    [OnMap] public bool isAreaGoiNhen;
    /// <summary>So many at a time.</summary>
    public int maxNhen = 3;
    internal int totalNhen;
    public Entity? effectSummon;

    protected override bool IsFull => totalNhen >= maxNhen;

    protected override void Disabled()
    {
        base.Disabled();
        totalNhen = 0;
        Show(effectSummon, false);
    }

    public void Spawn() => BeginSummons("Attack");

    // ---- moments of its movements ----

    public void Ban1MuiTen()
    {
        if (!CanCall)
            return;
        if (currentHit++ == 0)
            Show(effectSummon, true);
        else
            BanMuiTen();
    }

    public void BanMuiTen()
    {
        Call<Enemy_NhenNo>(nhenSummon, isAreaGoiNhen).enemyNhenKhongLo = this;
        totalNhen++;
        PlayAny(audioClipDie);
    }
}
