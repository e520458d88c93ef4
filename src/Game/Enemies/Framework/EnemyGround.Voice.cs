namespace Duskfable.Game;

/// <summary>Its voice: one source for all its cries, taken when it first needs it.</summary>
public partial class EnemyGround
{
    private const float SecondsBetweenCries = 3, SecondsBetweenShouts = 5;

    public AudioSource? audioS;
    /// <summary>It has the second voice.</summary>
    public bool thankinh;
    public float keuTime, keuHitTime;

    protected static AudioEnemy Voices => AudioEnemy.Instance;

    public AudioSource GetAudioSource()
    {
        if (audioS != null)
            return audioS;
        thankinh = Rng.Int(0, 100) < mainEvent.ThanKinhRate;
        return audioS = Voices.GetAudioSource(thankinh);
    }

    /// <summary>Hurt.</summary>
    public virtual void Keu1Tieng()
    {
        if (Time.Now <= keuHitTime)
            return;
        keuHitTime = Time.Now + SecondsBetweenCries;
        Voices.Keu1Tieng(GetAudioSource(), thankinh);
    }

    /// <summary>At the attack.</summary>
    public virtual void KeuAtt()
    {
        if (Time.Now <= keuTime)
            return;
        keuTime = Time.Now + SecondsBetweenShouts;
        Voices.KeuAttNormal(GetAudioSource(), thankinh);
    }

    public virtual void KeuGiayChet() => Voices.KeuGiayChet(GetAudioSource(), thankinh, chetdash);
    public void KeuNoBom() => Voices.KeuNoBom(GetAudioSource(), thankinh);
}
