namespace Duskfable.Game;

/// <summary>A soldier of bones: nothing bleeds, and at the end he flies apart or falls in a heap.</summary>
public abstract class Skeleton : Soldier
{
    private const float SecondsBetweenBursts = 0.5f;

    /// <summary>Killed by a dash or a blast ("chém", slash): his bones fly.</summary>
    internal bool ChetChem;
    /// <summary>What he carries; hidden when he falls apart.</summary>
    public Entity[] NeedHide = [];
    public AudioClip[] readyClips = [], hurtClips = [];

    protected Skeleton() => wonders = leavesBag = givesDashBack = hasFlesh = false;

    protected override void Enabled()
    {
        base.Enabled();
        ChetChem = false;
        foreach (var thing in NeedHide)
            thing.Active = true;
    }

    public override void Hit(int damage, Vector3 backHitPosition, bool isMainDMG, bool isChacChanCrit, bool isChetChemPri, bool isDashChet, bool isHit)
    {
        Effects.ToeManhXuong(Transform.Position.X, Transform.Position.Y);
        base.Hit(damage, backHitPosition, isMainDMG, isChacChanCrit, isChetChemPri, isDashChet, isHit);
    }

    // ---- death ----

    protected override void ShowCut() => ChetChem = true;

    protected override void BlowUp(Vector3 centre)
    {
        ChetChem = true;
        Shatter(toRight: centre.X < Transform.Position.X);
        Fall();
    }

    public override void iDied()
    {
        if (isAlreadyDie)
            return;
        base.iDied();
        foreach (var thing in NeedHide)
            thing.Active = false;
        if (ChetChem && Time.Now > Effects.timeToeXuongChem + SecondsBetweenBursts)
            Shatter(Hero.PlayerLooksRight);
        else
            Collapse(toRight: ChetChem ? Hero.PlayerLooksRight : Hero.Transform.Position.X < Transform.Position.X);
    }

    protected void Shatter(bool toRight)
    {
        var body = Transform.Position;
        var skull = neck.Position;
        if (toRight)
        {
            Effects.XuongToePhai(body.X, body.Y);
            Effects.XuongDauToePhai(skull.X, skull.Y);
        }
        else
        {
            Effects.XuongToeTrai(body.X, body.Y);
            Effects.XuongDauToeTrai(skull.X, skull.Y);
        }
    }

    protected void Collapse(bool toRight)
    {
        var body = Transform.Position;
        var skull = neck.Position;
        if (toRight)
        {
            Effects.XuongXupPhai(body.X, body.Y);
            Effects.XuongDauXupPhai(skull.X, skull.Y);
        }
        else
        {
            Effects.XuongXupTrai(body.X, body.Y);
            Effects.XuongDauXupTrai(skull.X, skull.Y);
        }
    }

    // ---- bones have no words ----

    public override void KeuAtt()
    {
        if (MayCry())
            Rattle(readyClips);
    }

    public override void Keu1Tieng() => Rattle(hurtClips);

    public override void KeuGiayChet() => Voices.KeuGiayChetXuong();

    private void Rattle(AudioClip[] clips)
    {
        if (clips.Length > 0)
            audioS.Alive()?.PlayOnce(Picker.Any(clips));
    }
}
