namespace Duskfable.Game;

/// <summary>The soldier who hugs a bomb ("ôm bom"): he runs at the hero and bursts. Killed before that, he lets it fall.</summary>
public class LinhOmBom : Soldier
{
    private const float SecondsBetweenHisses = 4;

    public BombInArms bomb;

    public LinhOmBom()
    {
        isAlert = true;
        countsShots = true;
        leavesBag = false;
    }

    /// <summary>His own blast kills him.</summary>
    public virtual void AttackNo() => bomb.Burst(throwsDown: true);

    /// <summary>He keeps his head.</summary>
    protected override void ShowCut() => Effects.ToeMau(Place.X, Place.Y);

    public override void iDied()
    {
        base.iDied();
        bomb.Drop();
    }

    /// <summary>Only the fuse is heard.</summary>
    public override void KeuAtt()
    {
        if (IsDue(ref keuTime, SecondsBetweenHisses))
            Voices.OmBomChay();
    }

    /// <summary>Struck, he cries only in arenas.</summary>
    public override void Keu1Tieng()
    {
        if (IsYoung)
            base.Keu1Tieng();
    }

    public override void KeuGiayChet() { }
}
