namespace Duskfable.Game;

/// <summary>How he is heard. Some have a voice and say something with each skill; the others cry as all enemies do.</summary>
public abstract partial class ArenaBoss
{
    public BossVoice? voice;

    protected void KeuAttack() => voice!.KeuAttack();
    protected void Sound(AudioClip clip, float volume = 1, float pitch = 1) => voice!.Sound(clip, volume, pitch);

    public override void Keu1Tieng()
    {
        if (voice is null)
            base.Keu1Tieng();
    }

    public override void KeuAtt()
    {
        if (voice is null)
            base.KeuAtt();
    }

    public override void KeuGiayChet()
    {
        if (voice is null)
            base.KeuGiayChet();
        else
            voice.KeuGiayChet();
    }
}
