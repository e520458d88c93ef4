namespace Duskfable.Game;

/// <summary>What hits do: blood, sparks, flesh and bones.</summary>
public partial class EffectController
{
    /// <summary>Blood sounds keep this distance, and stay silent after a critical hit.</summary>
    private const float SecondsBetweenHitSounds = 0.1f;
    private const float SecondsBetweenSlashes = 0.5f;
    /// <summary>Blood so near his middle is his own, and flies behind him.</summary>
    private const float OnHimself = 0.5f;
    private const float BurstCopySeconds = 5;
    private const float SpraySeconds = 7;
    private const float StuckSwordSeconds = 5;
    private const float SwordSparkSeconds = 3;

    public ParticleSystem MauFiteu, MauXanh, TiaLua, TiaLuaNhoL, TiaLuaNhoR;
    public ParticleSystem FiDaoLParticle, FiDaoRParticle;
    public ParticleSystem ThitParticle, ThitDongParticle, XuongParticle, ManhXuongParticle;
    /// <summary>Blood of a slash, and the spray that stays with who was hit.</summary>
    public ParticleSystem MauChemPhaiParticle, MauChemTraiParticle, MauPhunParticle;
    /// <summary>A skeleton that collapses, and its skull.</summary>
    public ParticleSystem XuongXupPhaiParticle, XuongXupTraiParticle, XuongDauXupPhaiParticle, XuongDauXupTraiParticle;
    /// <summary>A skeleton that shatters, and its skull.</summary>
    public ParticleSystem XuongToePhaiParticle, XuongToeTraiParticle, XuongDauToePhaiParticle, XuongDauToeTraiParticle;
    /// <summary>A sword stuck in its target, and its sparks.</summary>
    public ParticleSystem KiemCamPhaiParticle, KiemCamTraiParticle, KiemToePhaiParticle, KiemToeTraiParticle;

    public AudioClip[] MauFiteuClips = [], CritClips = [], MauXanhClips = [], TiaLuaClips = [];
    public AudioClip CritXClips, ToeThitClip, ToeThitDongClip, NoXuongClip, ToeManhXuongClip, XuongXupClip, XuongToeClip;

    /// <summary>Blood makes no sound before this time.</summary>
    public float timeToPlaySound;
    /// <summary>The time when a slash last drew blood.</summary>
    public float timeToeMauChem;
    /// <summary>The time when flesh or a skeleton last burst.</summary>
    public float timeToeThit;
    /// <summary>The time when a skeleton last shattered.</summary>
    public float timeToeXuongChem;

    private static bool HeroLooksRight => NinjaMovementScript.Instance == null || NinjaMovementScript.Instance.PlayerLooksRight;

    // ---- blood and sparks ----

    /// <summary>A splash of blood ("toé máu"), thrown away from the hero.</summary>
    public void ToeMau(float x, float y)
    {
        var side = NinjaMovementScript.Instance is { } hero && MathF.Abs(x - hero.Transform.Position.X) > OnHimself
            ? MathF.Sign(x - hero.Transform.Position.X) : -HeroFacing;
        PlayTowards(MauFiteu, x, y, side);
        if (Time.Now < timeToPlaySound)
            return;
        PlayAny(AudioS2, MauFiteuClips);
        HushBlood();
    }

    public void ToeMauXanh(float x, float y)
    {
        PlayAt(MauXanh, x, y);
        if (Time.Now >= timeToPlaySound)
            PlayAny(AudioS2, MauXanhClips);
    }

    /// <summary>Blood of a slash: it flies the way the hero looks, and a spray stays with <paramref name="p"/>.</summary>
    public void ToeMauChem(Transform p)
    {
        if (Time.Now <= timeToeMauChem + SecondsBetweenSlashes)
            return;

        PlayAt(HeroLooksRight ? MauChemPhaiParticle : MauChemTraiParticle, p.Position);
        PlayCopy(MauPhunParticle, p.Position, SpraySeconds)?.Transform.Attach(p);
        timeToeMauChem = Time.Now;
        PlayBladeBlood();
    }

    /// <summary>Blood of a thrown blade.</summary>
    public void ToeMauFiDao(Transform p)
    {
        PlayAt(HeroLooksRight ? FiDaoRParticle : FiDaoLParticle, p.Position);
        PlayBladeBlood();
    }

    public void ToeLua(float x, float y)
    {
        PlayAt(TiaLua, x, y);
        PlayAny(AudioS3, TiaLuaClips);
    }

    /// <summary>A few sparks to the right ("nhỏ": small), without a sound.</summary>
    public void ToeLuaNhoR(float x, float y) => PlayAt(TiaLuaNhoR, x, y);

    /// <summary>The same to the left.</summary>
    public void ToeLuaNhoL(float x, float y) => PlayAt(TiaLuaNhoL, x, y);

    /// <summary>A critical hit; the blood of the same hit stays silent.</summary>
    public void Crit()
    {
        PlayAny(AudioS2, CritClips);
        HushBlood();
    }

    public void CritX()
    {
        Play(AudioS, CritXClips);
        HushBlood();
    }

    /// <summary>Something else is heard of this hit.</summary>
    public void HushBlood() => timeToPlaySound = Time.Now + SecondsBetweenHitSounds;

    // ---- flesh and bones ----

    public void ToeThit(float x, float y)
    {
        Burst(ThitParticle, x, y);
        Play(AudioSCP, ToeThitClip);
    }

    /// <summary>A frozen body that bursts.</summary>
    public void ToeThitDong(float x, float y)
    {
        Burst(ThitDongParticle, x, y);
        Play(AudioSCP, ToeThitDongClip);
    }

    public void ToeXuong(float x, float y)
    {
        PlayAt(XuongParticle, x, y);
        Play(AudioSCP, NoXuongClip);
    }

    public void ToeManhXuong(float x, float y)
    {
        PlayAt(ManhXuongParticle, x, y);
        Play(audioSRieng, ToeManhXuongClip);
    }

    public void XuongXupPhai(float x, float y) => Collapse(XuongXupPhaiParticle, x, y);
    public void XuongXupTrai(float x, float y) => Collapse(XuongXupTraiParticle, x, y);
    public void XuongDauXupPhai(float x, float y) => Burst(XuongDauXupPhaiParticle, x, y);
    public void XuongDauXupTrai(float x, float y) => Burst(XuongDauXupTraiParticle, x, y);
    public void XuongToePhai(float x, float y) => Shatter(XuongToePhaiParticle, x, y);
    public void XuongToeTrai(float x, float y) => Shatter(XuongToeTraiParticle, x, y);
    public void XuongDauToePhai(float x, float y) => Burst(XuongDauToePhaiParticle, x, y);
    public void XuongDauToeTrai(float x, float y) => Burst(XuongDauToeTraiParticle, x, y);

    // ---- swords ----

    /// <summary>A sword stays in its target for a while.</summary>
    public void KiemCam(Transform p) =>
        PlayCopy(HeroIsLeftOf(p) ? KiemCamPhaiParticle : KiemCamTraiParticle, p.Position, StuckSwordSeconds)?.Transform.Attach(p);

    public void KiemToe(Transform p) =>
        PlayCopy(HeroIsLeftOf(p) ? KiemToePhaiParticle : KiemToeTraiParticle, p.Position, SwordSparkSeconds);

    private static bool HeroIsLeftOf(Transform p) =>
        NinjaMovementScript.Instance == null || NinjaMovementScript.Instance.Transform.Position.X < p.Position.X;

    private void PlayBladeBlood()
    {
        if (timeToPlaySound <= Time.Now)
            PlayAny(AudioSDM, MauFiteuClips);
    }

    private void Collapse(ParticleSystem skeleton, float x, float y)
    {
        Burst(skeleton, x, y);
        Play(AudioSCP, XuongXupClip);
    }

    private void Shatter(ParticleSystem skeleton, float x, float y)
    {
        Burst(skeleton, x, y);
        timeToeXuongChem = Time.Now;
        Play(AudioSCP, XuongToeClip);
    }

    /// <summary>The first burst of a moment moves the effect that is there; the others get copies.</summary>
    private void Burst(ParticleSystem effect, float x, float y)
    {
        if (Time.Now > timeToeThit)
        {
            PlayAt(effect, x, y);
            timeToeThit = Time.Now;
        }
        else
        {
            PlayCopy(effect, new Vector3(x, y, 0), BurstCopySeconds);
        }
    }
}
