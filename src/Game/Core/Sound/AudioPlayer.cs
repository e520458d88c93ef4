namespace Duskfable.Game;

/// <summary>The hero's sounds. Movement is always heard; the voice only now and then.</summary>
public partial class AudioPlayer : SoundBoard
{
    private const int JumpVoiceChance = 40;
    private const int SlashVoiceChance = 50;
    private const int SingleKillVoiceChance = 25;
    private const int CheckpointVoiceChance = 30;
    private const float SecondsAfterSlashVoice = 3;
    private const float SecondsAfterKillVoice = 4;
    private const float SecondsAfterKillsVoice = 6;
    private const float SecondsAfterCheckpointVoice = 5;
    private const float SecondsBetweenPains = 0.6f;
    /// <summary>However quickly his legs go.</summary>
    private const float SecondsBetweenSteps = 0.1f;
    private const float HookFlightSeconds = 0.2f;
    /// <summary>Who was off the ground for less has only stepped over a bump.</summary>
    private const float JumpSeconds = 0.25f;

    public static AudioPlayer Instance { get => field.Alive()!; private set; }

    public AudioSource AudioSource_Jump, AudioSource_Voice_Jump, AudioSource_Dash, AudioSource_Eff_Chem, AudioSource_FootStep;
    public AudioSource AudioSource_DashOk, AudioSource_baygau2, AudioSource_Checkpoint, AudioSource_Death, AudioSource_NhayXuongNuoc;
    public AudioSource AudioSource_PhiMoc, AudioSource_DashQuayVe, AudioSource_Voice_Chem, AudioSource_SitDown;
    /// <summary>Feet that come down after a jump.</summary>
    public AudioSource AudioSource_Land;
    /// <summary>Blows that he takes.</summary>
    public AudioSource AudioSource_Hurt;

    public AudioClip[] AudioClip_Voice_Jump = [], AudioClip_FootStep = [], AudioClip_DashOk = [], AudioClip_DinhBayGau = [];
    public AudioClip[] AudioClip_CheckpointVoice = [], AudioClip_Chem = [], AudioClip_Hurt = [];
    public AudioClip[] AudioClip_Death = [], AudioClip_DeathDoc = [], AudioClip_DeathChay = [], AudioClip_DeathKillZone = [];
    public AudioClip AudioClip_NgaNgua, AudioClip_NhayXuongNuoc, AudioClip_NhayLenNuoc, AudioClip_PhiMoc, AudioClip_MocDinh;
    public AudioClip AudioClip_Voice_TiepDat, AudioClip_DashQuayVe;

    /// <summary>The hero keeps silent before this time.</summary>
    public float timeToTalk;
    /// <summary>Seconds of silence after a voice at a jump.</summary>
    public float TalkTimeDelay = 8;

    // ---- the last two voices: at checkpoints, jumps, slashes and kills ----
    private int rand1, rand2, ra1, ra2, ran1, ran2, randok1, randok2;
    private float _offGround, _painUntil, _nextStep;

    protected override void Created() => Instance = this;

    protected override void Started()
    {
        (rand1, rand2) = (AnyOf(AudioClip_CheckpointVoice), AnyOf(AudioClip_CheckpointVoice));
        (ra1, ra2) = (AnyOf(AudioClip_Voice_Jump), AnyOf(AudioClip_Voice_Jump));
        (ran1, ran2) = (AnyOf(AudioClip_Chem), AnyOf(AudioClip_Chem));
        (randok1, randok2) = (AnyOf(AudioClip_DashOk), AnyOf(AudioClip_DashOk));
    }

    protected override void Frame()
    {
        if (NinjaMovementScript.Instance is { IsGrounded: false })
        {
            _offGround += Time.Delta;
            return;
        }
        if (_offGround > JumpSeconds)
            PlayOwn(AudioSource_Land);
        _offGround = 0;
    }

    // ---- movement ----

    public void JumpPlay()
    {
        PlayOwn(AudioSource_Jump);
        if (Time.Now <= timeToTalk || !Chance(JumpVoiceChance))
            return;
        PlayOther(AudioSource_Voice_Jump, AudioClip_Voice_Jump, ref ra1, ref ra2);
        timeToTalk = Time.Now + TalkTimeDelay;
    }

    public void DashPlay() => PlayOwn(AudioSource_Dash);

    /// <summary>The hero returns to its shadow.</summary>
    public void PlayerDashQuayVe()
    {
        var source = AudioSource_DashQuayVe != null ? AudioSource_DashQuayVe : AudioSource_Dash;
        if (source != null)
            source.PlayOnce(AudioClip_DashQuayVe);
    }

    public void Step()
    {
        if (Time.Now < _nextStep)
            return;
        _nextStep = Time.Now + SecondsBetweenSteps;
        PlayAny(AudioSource_FootStep, AudioClip_FootStep);
    }

    public void PlayerNgoiXuong() => PlayOwn(AudioSource_SitDown);
    public void playerNhayXuongNuoc() => Play(AudioSource_NhayXuongNuoc, AudioClip_NhayXuongNuoc);
    public void playerNhayNuocLen() => Play(AudioSource_NhayXuongNuoc, AudioClip_NhayLenNuoc);

    // ---- hook and rope ----

    public void PlayerPhiMoc()
    {
        Play(AudioSource_PhiMoc, AudioClip_PhiMoc);
        CallLater(nameof(MocDinh), HookFlightSeconds);
    }

    public void MocDinh() => Play(AudioSource_PhiMoc, AudioClip_MocDinh);
    public void PlayerDuDay() => PlayOther(AudioSource_Voice_Jump, AudioClip_Voice_Jump, ref ra1, ref ra2);
    public void PlayerDuDayXong() => Play(AudioSource_Checkpoint, AudioClip_Voice_TiepDat);

    // ---- fight ----

    public void ChemPlay()
    {
        if (Time.Now > timeToTalk && Chance(SlashVoiceChance))
        {
            PlayOther(AudioSource_Voice_Chem, AudioClip_Chem, ref ran1, ref ran2);
            timeToTalk = Time.Now + SecondsAfterSlashVoice;
        }
        PlayOwn(AudioSource_Eff_Chem);
    }

    /// <summary>The hero's dash has killed so many enemies.</summary>
    public void playerDashOk(int enemynumber)
    {
        var hero = NinjaMovementScript.Instance;
        if (hero != null && (hero.isHurt || hero.isDieing))
            return;

        var single = enemynumber == 1;
        if (single && !Chance(SingleKillVoiceChance))
            return;
        timeToTalk = Time.Now + (single ? SecondsAfterKillVoice : SecondsAfterKillsVoice);
        PlayOther(AudioSource_DashOk, AudioClip_DashOk, ref randok1, ref randok2);
    }

    public void playerDinhBayGau()
    {
        PlayOwn(AudioSource_baygau2);
        PlayAny(AudioSource_DashOk, AudioClip_DinhBayGau);
    }

    /// <summary>He is hurt: a dull blow and his own voice, unlike anything that he strikes.</summary>
    public void PlayPain()
    {
        PlayAny(AudioSource_Hurt, AudioClip_Hurt);
        if (Time.Now < _painUntil)
            return;
        _painUntil = Time.Now + SecondsBetweenPains;
        PlayAny(AudioSource_Voice_Chem, AudioClip_DinhBayGau);
    }

    /// <summary>Beside whatever this source plays: the blow that throws him down may have killed him, and his death is heard to its end.</summary>
    public void NgaNguaAudioPlay() => AudioSource_Death.Alive()?.PlayOnce(AudioClip_NgaNgua);

    // ---- death and return ----

    public void PlayerDie(string s)
    {
        StopOwn(AudioSource_Voice_Jump);
        StopOwn(AudioSource_DashOk);
        StopOwn(AudioSource_baygau2);
        StopOwn(AudioSource_Checkpoint);
        StopOwn(AudioSource_Voice_Chem);
        StopOwn(AudioSource_PhiMoc);
        PlayAny(AudioSource_Death, s switch
        {
            "KillZone" => AudioClip_DeathKillZone,
            "Doc" => AudioClip_DeathDoc,
            "Chay" => AudioClip_DeathChay,
            _ => AudioClip_Death,
        });
    }

    public void ComebackCP()
    {
        if (!Chance(CheckpointVoiceChance))
            return;
        StopOwn(AudioSource_Death);
        PlayOther(AudioSource_Checkpoint, AudioClip_CheckpointVoice, ref rand1, ref rand2);
        timeToTalk = Time.Now + SecondsAfterCheckpointVoice;
    }
}
