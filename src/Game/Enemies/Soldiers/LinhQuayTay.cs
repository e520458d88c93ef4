namespace Duskfable.Game;

/// <summary>He whirls his arms ("quay tay") as long as he sees the hero; whoever comes into that ring is struck.</summary>
public class LinhQuayTay : Pursuer
{
    private const float SecondsBetweenBlows = 0.5f;
    private const float SecondsBetweenCries = 7;

    public Transform AttTrans;
    internal const float AttackRange = 1.75f;
    /// <summary>Seconds from the first turn until the ring is there.</summary>
    internal const float attDelay = 0.3f;
    /// <summary>The ring, to be seen while it hurts.</summary>
    public Entity? VongTranhDan;
    internal bool bving, attking;

    private float _blowTime;

    public LinhQuayTay() => isTough = paysAsCut = true;

    protected override void Enabled()
    {
        base.Enabled();
        TatBaoVe();
    }

    protected override void Think()
    {
        base.Think();
        if (!canSeePlayer)
            TatBaoVe();
    }

    public override void Charge()
    {
        BatBaoVe();
        if (MayCry(SecondsBetweenCries))
            Voices.KeuAttQuayTay(GetAudioSource(), thankinh);
        PaceAcross();
        if (attking && Time.Now >= _blowTime && Harm.Around(AttTrans.Position.Flat(), AttackRange, enemyDamage, Place, this))
            _blowTime = Time.Now + SecondsBetweenBlows;
    }

    public override void iDied()
    {
        TatBaoVe();
        base.iDied();
    }

    private void BatBaoVe()
    {
        if (bving)
            return;
        Log.Info("Bat", this);
        bving = true;
        CallLater(nameof(att), attDelay);
    }

    private void TatBaoVe()
    {
        bving = attking = false;
        CancelCalls(nameof(att));
        Show(VongTranhDan, false);
    }

    public void att()
    {
        attking = true;
        Show(VongTranhDan, true);
    }
}
