namespace Duskfable.Game;

/// <summary>The voices of a stage's enemies. They share their timers, so that the stage does not chatter.</summary>
public partial class AudioEnemy : SoundBoard
{
    private const int ShoutChance = 50;
    private const float SecondsAfterStrongAttack = 2;
    private const float SecondsAfterNormalAttack = 1;
    private const float SecondsBetweenDeaths = 0.5f;

    public static AudioEnemy Instance { get => field.Alive()!; private set; }

    /// <summary>Each enemy keeps one of these for all its cries.</summary>
    public AudioSource[] enemyAudioSource = [];
    /// <summary>The same for enemies of the second voice.</summary>
    public AudioSource[] enemyThanKinhAudioSource = [];
    public AudioSource LinhOmBomAudiosource, MonsterAudioSource, SamuraiAudioSource, XuongAudioSource;

    /// <summary>Single shouts.</summary>
    public AudioClip[] ClipKeu1Tieng = [], ClipKeu1TiengMonster = [], ClipKeu1TiengSamurai = [];
    public AudioClip[] ClipAttackThanKinh = [], ClipAttackStrong = [], ClipAttackNormal = [], ClipAttackRanger = [];
    public AudioClip[] ClipAttackLienTuc = [], ClipAttackQuayTay = [], ClipAttackMonster = [], ClipAttackNemBom = [];
    public AudioClip[] ClipAttackSamuraiChem = [], ClipAttackSamuraiDa = [], ClipAttackSamuraiLenKhien = [];
    public AudioClip[] ClipChet = [], ClipChetThanKinh = [], ClipChetDash = [];
    public AudioClip[] ClipChetMonster = [], ClipChetSamurai = [], ClipChetXuongNo = [], ClipChetNemBom = [];
    public AudioClip[] ClipNoBom = [], ClipNoBomMonster = [], ClipNoBomSumurai = [], ClipOmBomChay = [], ClipSamuraiXuatHien = [];

    /// <summary>No enemy shouts at an attack before this time.</summary>
    public float timetotalk;
    /// <summary>No enemy cries at its death before this time.</summary>
    public float timetodie;

    // ---- what was played last: of the sources, and of the sets ----
    private int randTg1, randTg2, randJTg1, randJTg2;
    private int ranab1, ranab2, ranat1, ranat2, randBom, randNormal, ranthuong, randash, ranthankinh;

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        (randTg1, randTg2) = (AnyOf(enemyAudioSource), AnyOf(enemyAudioSource));
        (randJTg1, randJTg2) = (AnyOf(enemyThanKinhAudioSource), AnyOf(enemyThanKinhAudioSource));
        (ranab1, ranab2) = (AnyOf(ClipAttackStrong), AnyOf(ClipAttackStrong));
        (ranat1, ranat2) = (AnyOf(ClipAttackThanKinh), AnyOf(ClipAttackThanKinh));
        randBom = AnyOf(ClipAttackNemBom);
        randNormal = AnyOf(ClipAttackNormal);
        ranthuong = AnyOf(ClipChet);
        randash = AnyOf(ClipChetDash);
        ranthankinh = AnyOf(ClipChetThanKinh);
    }

    // ---- a voice for an enemy ----

    /// <summary>A source that none of the last two enemies got, so that neighbours don't cut each other off.</summary>
    public AudioSource GetAudioSource(bool tk) => tk
        ? enemyThanKinhAudioSource[Picker.AvoidLastTwo(enemyThanKinhAudioSource.Length, ref randJTg1, ref randJTg2)]
        : enemyAudioSource[Picker.AvoidLastTwo(enemyAudioSource.Length, ref randTg1, ref randTg2)];

    public AudioSource GetAudioSourceMonster(bool tk) => MonsterAudioSource;
    public AudioSource GetAudioSourceSamurai(bool tk) => SamuraiAudioSource;
    /// <summary>That of the skeletons ("xương").</summary>
    public AudioSource GetAudioSourceXuong() => XuongAudioSource;

    // ---- shouts ----

    public void Keu1Tieng(AudioSource au, bool tk)
    {
        if (Chance(ShoutChance))
            PlayAny(au, ClipKeu1Tieng);
    }

    public void Keu1TiengMonster(AudioSource au, bool tk) => PlayAny(au, ClipKeu1TiengMonster);
    public void Keu1TiengSamurai(AudioSource au, bool tk) => PlayAny(au, ClipKeu1TiengSamurai);

    // ---- attacks ----

    public void KeuAttStrong(AudioSource au, bool tk)
    {
        if (!MayTalk(SecondsAfterStrongAttack))
            return;
        if (tk)
            PlayOther(au, ClipAttackThanKinh, ref ranat1, ref ranat2);
        else
            PlayOther(au, ClipAttackStrong, ref ranab1, ref ranab2);
    }

    public void KeuAttNormal(AudioSource au, bool tk)
    {
        if (MayTalk(SecondsAfterNormalAttack))
            PlayOther(au, ClipAttackNormal, ref randNormal);
    }

    public void KeuAttRanger(AudioSource au, bool tk) => PlayAny(au, ClipAttackRanger);
    public void KeuAttLienTuc(AudioSource au, bool tk) => PlayAny(au, ClipAttackLienTuc);
    public void KeuAttQuayTay(AudioSource au, bool tk) => PlayAny(au, ClipAttackQuayTay);
    public void KeuAttMonster(AudioSource au, bool tk) => PlayAny(au, ClipAttackMonster);
    public void KeuAttSamuraiChem(AudioSource au, bool tk) => PlayAny(au, ClipAttackSamuraiChem);
    public void KeuAttSamuraiDa(AudioSource au, bool tk) => PlayAny(au, ClipAttackSamuraiDa);
    public void KeuAttSamuraiLenKhien(AudioSource au, bool tk) => PlayAny(au, ClipAttackSamuraiLenKhien);
    public void KeuAttNemBom(AudioSource au, bool tk) => PlayOther(au, ClipAttackNemBom, ref randBom);

    // ---- deaths ----

    /// <summary>A death cry; who falls to the hero's dash often has no time for one.</summary>
    public void KeuGiayChet(AudioSource au, bool tk, bool chetdash)
    {
        if (Time.Now <= timetodie)
            return;
        timetodie = Time.Now + SecondsBetweenDeaths;

        if (chetdash)
        {
            if (Chance(MainEventsLog.Instance?.DashChetRateKeu ?? 100))
                PlayOther(au, ClipChetDash, ref randash);
        }
        else if (tk)
        {
            PlayOther(au, ClipChetThanKinh, ref ranthankinh);
        }
        else
        {
            PlayOther(au, ClipChet, ref ranthuong);
        }
    }

    public void KeuGiayChetNemBom(AudioSource au, bool tk) => PlayAny(au, ClipChetNemBom);
    public void KeuGiayChetMonster(AudioSource au, bool tk) => PlayAny(au, ClipChetMonster);
    public void KeuGiayChetSamurai(AudioSource au, bool tk) => PlayAny(au, ClipChetSamurai);
    public void KeuGiayChetXuong() => PlayAny(XuongAudioSource, ClipChetXuongNo);
    public void KeuNoBom(AudioSource au, bool tk) => PlayAny(au, ClipNoBom);
    public void KeuNoBomMonster(AudioSource au, bool tk) => PlayAny(au, ClipNoBomMonster);
    public void KeuNoBomSamurai(AudioSource au, bool tk) => PlayAny(au, ClipNoBomSumurai);

    // ---- entrances and bombs ----

    public void OmBomChay() => PlayAny(LinhOmBomAudiosource, ClipOmBomChay);

    public void SamuraiXuatHien(AudioSource au)
    {
        if (ClipSamuraiXuatHien.Length > 0)
            Play(au, ClipSamuraiXuatHien[0]);
    }

    private bool MayTalk(float silenceAfter)
    {
        if (Time.Now <= timetotalk)
            return false;
        timetotalk = Time.Now + silenceAfter;
        return true;
    }
}
