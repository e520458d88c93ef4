namespace Duskfable.Game;

/// <summary>What the hero gains: pickups, levels, a new life, protection.</summary>
public partial class EffectController
{
    public ParticleSystem TienVang, DMparticle, AnMauParticle, HoiSinhParticle, LevelUpParticle;
    /// <summary>A flash of light, for scrolls, artifacts, summons, keys and the end of the protective ring.</summary>
    public ParticleSystem LightParticle;

    public AudioClip[] TienVangClips = [], tienroiClip = [];
    public AudioClip HoiSinhClip, AnMauClip, BVClip, DMClip, scrollClip, enterCpClip;

    public void AnTien(float x, float y)
    {
        PlayAt(TienVang, x, y);
        PlayAny(AudioS, TienVangClips);
    }

    public void RoiTien() => PlayAny(tienRoiAudioSource, tienroiClip);

    public void AnDM(float x, float y)
    {
        PlayAt(DMparticle, x, y);
        PlayClip(AudioSDM, DMClip);
    }

    public void AnMau(float x, float y)
    {
        PlayAt(AnMauParticle, x, y);
        PlayClip(audioSRieng, AnMauClip);
    }

    public void AnScroll(float x, float y)
    {
        PlayAt(LightParticle, x, y);
        PlayClip(AudioSDM, scrollClip);
    }

    public void AnAtf(float x, float y) => AnScroll(x, y);
    public void SumonBat(float x, float y) => PlayAt(LightParticle, x, y);

    public void LevelUp(float x, float y)
    {
        PlayAt(LevelUpParticle, x, y);
        if (LevelUpUI != null)
            LevelUpUI.Active = true;
        PlayClip(audioSRieng, AnMauClip);
    }

    public void HoiSinh(float x, float y)
    {
        PlayAt(HoiSinhParticle, x, y);
        PlayClip(audioSRieng, HoiSinhClip);
    }

    public void EnterCP() => PlayClip(AudioSCP, enterCpClip);

    /// <summary>Protects the hero for so many seconds.</summary>
    public void BV(float t)
    {
        if (vongBaoVe != null)
            vongBaoVe.BV(t);
        PlayClip(audioSRieng, BVClip);
    }

    public void PlayerDie()
    {
        if (vongBaoVe != null)
            vongBaoVe.playerDie();
    }

    public void NoBienHinh() { }
}
