namespace Duskfable.Game;

/// <summary>The guard who walks ("đi") and never stands; his pole does the rest.</summary>
public class LinhGacDi : Soldier
{
    public LinhGacDi()
    {
        borderPush = 1;
        isTough = true;
        isSteady = true;
        fallsToSmash = true;
        wonders = false;
        leavesBag = false;
        NeverPauses();
    }

    public override void Charge()
    {
        PaceAcross();
        TouchAhead();
    }

    public override void KeuGiayChet() { }
}
