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
        Play(AudioSDM, DMClip);
    }

    public void AnMau(float x, float y)
    {
        PlayAt(AnMauParticle, x, y);
        Play(audioSRieng, AnMauClip);
    }

    public void AnScroll(float x, float y)
    {
        PlayAt(LightParticle, x, y);
        Play(AudioSDM, scrollClip);
    }

    public void AnAtf(float x, float y) => AnScroll(x, y);
    public void SumonBat(float x, float y) => PlayAt(LightParticle, x, y);

    public void LevelUp(float x, float y)
    {
        PlayAt(LevelUpParticle, x, y);
        if (LevelUpUI != null)
            LevelUpUI.Active = true;
        Play(audioSRieng, AnMauClip);
    }

    public void HoiSinh(float x, float y)
    {
        PlayAt(HoiSinhParticle, x, y);
        Play(audioSRieng, HoiSinhClip);
    }

    public void EnterCP() => Play(AudioSCP, enterCpClip);

    /// <summary>Protects the hero for so many seconds.</summary>
    public void BV(float t)
    {
        if (vongBaoVe != null)
            vongBaoVe.BV(t);
        Play(audioSRieng, BVClip);
    }

    public void PlayerDie()
    {
        if (vongBaoVe != null)
            vongBaoVe.playerDie();
    }
}
