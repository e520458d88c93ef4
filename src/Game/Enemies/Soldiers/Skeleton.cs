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

    protected Skeleton() => wonders = leavesBag = givesDashBack = canBurst = false;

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
        FallApart();
    }

    /// <summary>His bones fly only when he is cut down, and not too soon after another's; otherwise he falls in a heap.</summary>
    protected void FallApart()
    {
        if (ChetChem && Time.Now > Effects.timeToeXuongChem + SecondsBetweenBursts)
            Shatter(Hero.PlayerLooksRight);
        else
            Collapse(toRight: ChetChem ? Hero.PlayerLooksRight : Hero.Transform.Position.X < Transform.Position.X);
    }

    private void Shatter(bool toRight)
    {
        if (toRight)
            Scatter(Effects.XuongToePhai, Effects.XuongDauToePhai);
        else
            Scatter(Effects.XuongToeTrai, Effects.XuongDauToeTrai);
    }

    private void Collapse(bool toRight)
    {
        if (toRight)
            Scatter(Effects.XuongXupPhai, Effects.XuongDauXupPhai);
        else
            Scatter(Effects.XuongXupTrai, Effects.XuongDauXupTrai);
    }

    /// <summary>Some have no skull.</summary>
    private void Scatter(Action<float, float> bones, Action<float, float> skull)
    {
        bones(Place.X, Place.Y);
        if (neck != null)
            skull(neck.Position.X, neck.Position.Y);
    }

    // ---- bones have no words ----

    protected override void Shout() => Rattle(readyClips);

    public override void Keu1Tieng() => Rattle(hurtClips);

    public override void KeuGiayChet() => Voices.KeuGiayChetXuong();

    private void Rattle(AudioClip[] clips)
    {
        if (clips.Length > 0)
            audioS.Alive()?.PlayOnce(Picker.Any(clips));
    }
}
