namespace Duskfable.Game;

/// <summary>What happens to things: debris, splashes, smoke and explosions.</summary>
public partial class EffectController
{
    private const float ShardSeconds = 0.02f;
    private const float ShardCopySeconds = 2;
    private const float MuzzleDistance = 7;
    private const float SameDirection = 1e-10f;

    public ParticleSystem DatDa, TiaNuocParticle, ManhGo, ManhSu, ManhThachAnh, ManhThungGo, KhoiTuyet;
    public ParticleSystem BoomNoParticle, BoomNoNhoParticle, BomXanhParticle, BulletSmoke, KhoiDen, XitDocParticle;

    public AudioClip[] DatDaClips = [], ManhGoClips = [], ManhSuClips = [], ManhThachAnhClips = [], KhoiDenClips = [], KhoiTuyetClips = [];
    public AudioClip boomNoClip, boomNoNhoClip, boomXanhClip, boomXiClip, damBayGauClip, ToeNuocClip, LinhLongClip, LongRoiClip, XitDocClip;

    /// <summary>Before this time more shards of a crate come as a copy.</summary>
    public float timeToeGo;
    /// <summary>Before this time more shards of porcelain come as a copy.</summary>
    public float timeToeSu;

    // ---- debris ----

    public void ToeDat(float x, float y)
    {
        PlayAt(DatDa, x, y);
        PlayAny(AudioS, DatDaClips);
    }

    public void ToeGo(float x, float y)
    {
        PlayAt(ManhGo, x, y);
        PlayAny(AudioS, ManhGoClips);
    }

    /// <summary>The shards of a crate. They fly once more where they last stood.</summary>
    public void ToeThungGo(float x, float y)
    {
        Shards(ManhThungGo, x, y, ref timeToeGo);
        if (ManhThungGo != null)
            ManhThungGo.Play();
        PlayOwn(AudioSThungGo);
    }

    public void ToeSu(float x, float y)
    {
        Shards(ManhSu, x, y, ref timeToeSu);
        PlayAny(AudioS3, ManhSuClips);
    }

    public void ToeThachAnh(float x, float y)
    {
        PlayAt(ManhThachAnh, x, y);
        timeToeSu = Time.Now + ShardSeconds;
        if (ManhThachAnhClips.Length > 0)
            PlayTudo(Picker.Any(ManhThachAnhClips));
    }

    public void ToeNuoc(float x, float y)
    {
        PlayAt(TiaNuocParticle, x, y);
        Play(audioSRieng, ToeNuocClip);
    }

    // ---- smoke and spray ----

    public void ToeTuyet(float x, float y)
    {
        PlayAt(KhoiTuyet, x, y);
        PlayAny(AudioS, KhoiTuyetClips);
    }

    public void ToeKhoiDen(float x, float y)
    {
        PlayAt(KhoiDen, x, y);
        PlayAny(AudioS, KhoiDenClips);
    }

    public void XitDoc(float x, float y)
    {
        PlayAt(XitDocParticle, x, y);
        PlayTudo(XitDocClip);
    }

    /// <summary>Smoke before the muzzle of a gun.</summary>
    public void FireInTheGun(Vector2 pos, Vector2 dir)
    {
        var left = (dir - new Vector2(-1, 0)).LengthSquared() < SameDirection;
        PlayAt(BulletSmoke, pos.X + (left ? -MuzzleDistance : MuzzleDistance), pos.Y);
    }

    // ---- explosions ----

    public void BoomNoNho(float x, float y)
    {
        PlayAt(BoomNoNhoParticle, x, y);
        Play(audioSRieng, boomNoNhoClip);
        RungDat(Shakes.Light);
    }

    public void BoomNo(float x, float y)
    {
        PlayAt(BoomNoParticle, x, y);
        Play(audioSRieng, boomNoClip);
        RungDat(Shakes.Strong);
    }

    public void BoomXanhNo(float x, float y)
    {
        PlayAt(BomXanhParticle, x, y);
        Play(audioSRieng, boomXanhClip);
        PlayOwn(atoet);
    }

    public void BoomDoNo() => PlayTudo(boomXanhClip);
    public void BoomXi() => Play(audioSRieng, boomXiClip);

    // ---- traps ----

    public void DamBayGau() => Play(AudioSTrapGau, damBayGauClip);
    public void DamBayLong() => Play(AudioSDM, LinhLongClip);
    public void LongRoi() => Play(AudioSTrapGau, LongRoiClip);
    public void BanTen() => PlayOwn(AudioSBanTen);

    private static void Shards(ParticleSystem effect, float x, float y, ref float until)
    {
        if (Time.Now > until)
            PlayAt(effect, x, y);
        else
            PlayCopy(effect, new Vector3(x, y, 0), ShardCopySeconds);
        until = Time.Now + ShardSeconds;
    }
}
