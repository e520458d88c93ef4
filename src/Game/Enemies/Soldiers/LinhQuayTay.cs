namespace Duskfable.Game;

/// <summary>He whirls his arms ("quay tay") as long as he sees the hero. Nobody lives long in that ring, and no dash leads through it.</summary>
public class LinhQuayTay : Pursuer
{
    private const float SecondsBetweenSparks = 0.2f;

    private static readonly List<Collider> InRing = [];

    public Transform AttTrans;
    public float AttackRange = 1.75f;
    /// <summary>Seconds from the first turn until the ring is there.</summary>
    public float attDelay = 0.3f;
    /// <summary>The ring, to be seen while it hurts.</summary>
    public Entity? VongTranhDan;
    internal bool bving, attking;

    private float _sparkTime;

    public LinhQuayTay()
    {
        isTough = chetdash = true;
        hasSecondVoice = false;
        shoutPause = 7;
    }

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
        KeuAtt();
        PaceAcross();
        if (attking)
            Whirl();
    }

    /// <summary>In every step.</summary>
    private void Whirl()
    {
        Physics.CircleAll(AttTrans.Position.Flat(), AttackRange, InRing, GameLayers.HurtBoxes);
        foreach (var collider in InRing)
            if (collider.Tag == GameTags.Soul)
                Pierce(collider.Transform.Position);
            else if (collider.Tag == GameTags.PlayerClone)
                Harm.Clone(collider);
    }

    private void Pierce(Vector3 place)
    {
        if (!Hero.BVed)
        {
            if (Hero.isTransing)
                return;
            Effects.ToeMau(place.X, place.Y);
            Hero.NinjaBiXienChacChet();
        }
        else if (Time.Now >= _sparkTime)
        {
            _sparkTime = Time.Now + SecondsBetweenSparks;
            Effects.ToeLua(place.X, place.Y);
        }
    }

    public override void iDied()
    {
        TatBaoVe();
        base.iDied();
    }

    /// <summary>His purse falls as if a dash had cut him down, but he has the time to scream.</summary>
    public override void KeuGiayChet() => Voices.KeuGiayChet(GetAudioSource(), thankinh, chetdash: false);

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
