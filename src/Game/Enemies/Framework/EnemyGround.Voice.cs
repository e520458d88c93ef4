namespace Duskfable.Game;

/// <summary>
/// Its voice. Most share that of all soldiers: one source for all cries, taken when it is first needed. Others have cries of their own.
/// </summary>
public partial class EnemyGround
{
    private const float SecondsBetweenCries = 3;
    private const float SecondsBetweenShouts = 5;

    public AudioSource? audioS;
    /// <summary>It has the second voice.</summary>
    internal bool thankinh;
    /// <summary>Which voice all of its kind have; otherwise chance decides.</summary>
    protected bool? hasSecondVoice;
    internal float keuTime, keuHitTime;
    /// <summary>Its own cries.</summary>
    public AudioClip[] audioClipAttack = [], audioClipGetHit = [], audioClipDie = [];

    protected static AudioEnemy Voices => AudioEnemy.Instance;

    public AudioSource GetAudioSource()
    {
        if (audioS != null)
            return audioS;
        thankinh = hasSecondVoice ?? Rng.Int(0, 100) < Stage.ThanKinhRate;
        return audioS = Voices.GetAudioSource(thankinh);
    }

    /// <summary>Cries out, hurt.</summary>
    public virtual void Keu1Tieng()
    {
        if (!IsDue(ref keuHitTime, SecondsBetweenCries))
            return;
        if (audioClipGetHit.Length > 0)
            Cry(audioClipGetHit);
        else
            Voices.Keu1Tieng(GetAudioSource(), thankinh);
    }

    /// <summary>Shouts at an attack.</summary>
    public virtual void KeuAtt()
    {
        if (!IsDue(ref keuTime, SecondsBetweenShouts))
            return;
        if (audioClipAttack.Length > 0)
            Cry(audioClipAttack);
        else
            Voices.KeuAttNormal(GetAudioSource(), thankinh);
    }

    public virtual void KeuGiayChet()
    {
        if (audioClipDie.Length > 0)
            Cry(audioClipDie);
        else
            Voices.KeuGiayChet(GetAudioSource(), thankinh, chetdash || isDashChetCheck);
    }

    /// <summary>Blown up.</summary>
    public virtual void KeuNoBom() => Voices.KeuNoBom(GetAudioSource(), thankinh);

    /// <summary>True when the last cry was long enough ago; then the next one has to wait for so many seconds.</summary>
    protected static bool IsDue(ref float silentUntil, float seconds)
    {
        if (Time.Now <= silentUntil)
            return false;
        silentUntil = Time.Now + seconds;
        return true;
    }

    protected static void Cry(AudioClip[] clips)
    {
        if (clips.Length > 0)
            AudioManager.Instance?.PlayVFXInGame(Picker.Any(clips));
    }
}
