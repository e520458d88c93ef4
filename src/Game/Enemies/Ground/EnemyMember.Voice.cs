namespace Duskfable.Game;

/// <summary>Kinds with a voice of their own; the others share that of all soldiers.</summary>
public abstract partial class EnemyMember
{
    private const float SecondsBetweenShouts = 5, SecondsBetweenCries = 3;

    public AudioClip[] audioClipAttack = [], audioClipGetHit = [], audioClipDie = [];

    public override void KeuAtt()
    {
        if (audioClipAttack.Length == 0)
            base.KeuAtt();
        else
            Cry(audioClipAttack, ref keuTime, SecondsBetweenShouts);
    }

    public override void Keu1Tieng()
    {
        if (audioClipGetHit.Length == 0)
            base.Keu1Tieng();
        else
            Cry(audioClipGetHit, ref keuHitTime, SecondsBetweenCries);
    }

    public override void KeuGiayChet()
    {
        if (audioClipDie.Length == 0)
            base.KeuGiayChet();
        else
            Cry(audioClipDie);
    }

    /// <summary>Not again for so many seconds.</summary>
    protected static void Cry(AudioClip[] clips, ref float silentUntil, float seconds)
    {
        if (Time.Now <= silentUntil)
            return;
        silentUntil = Time.Now + seconds;
        Cry(clips);
    }

    private static void Cry(AudioClip[] clips)
    {
        if (clips.Length > 0)
            AudioManager.Instance.Alive()?.PlayVFXInGame(Picker.Any(clips));
    }
}
