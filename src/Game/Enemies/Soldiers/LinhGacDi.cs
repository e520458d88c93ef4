namespace Duskfable.Game;

/// <summary>The guard who walks ("đi") and never stands; his pole does the rest.</summary>
public class LinhGacDi : Soldier
{
    public LinhGacDi()
    {
        (borderPush, isTough, isSteady, wonders, leavesBag) = (1, true, true, false, false);
        NeverPauses();
    }

    public override void Charge()
    {
        PaceAcross();
        TouchAhead();
    }

    public override void KeuGiayChet() { }
}
