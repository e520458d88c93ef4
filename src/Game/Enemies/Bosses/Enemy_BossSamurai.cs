namespace Duskfable.Game;

/// <summary>
/// The samurai boss. From afar he draws his sword so fast that a wave runs ahead of it, leaps at the hero, or stamps a banner into the
/// ground; up close he cuts three times, and the fourth blow comes out of the ground.
/// </summary>
public class Enemy_BossSamurai : FencingBoss
{
    private const int LastCut = 3;
    private const float LongestLeap = 18;
    private const float Soft = 0.3f;

    /// <summary>Cuts ("chém"), leaps ("nhảy"), and leaps to stamp ("đạp").</summary>
    public BossSkill ComboChem = new("Attack") { turnsAtDashSmall = true }, Nhay = new("Skill"), NhayDap = new("NhayDap");
    public BossSkill Draw = new("Dash");

    public float visionDistance;
    /// <summary>How fast he steps before the blow that comes out of the ground, for as long as he draws.</summary>
    public float dashSpeedJump;
    /// <summary>How fast he leaps, and for how long if it's far.</summary>
    public float dashSpeedNhay, dashDurationNhay;
    public Transform spikeNhayDapPosition, redWavePosition;
    public Entity redWave, redWaveCollider, spikeAttack, spikeJump, chocAttack, spikeNhayDap, colliderNhay;
    public AudioClip[] chemAudio = [];
    public AudioClip skillDapAudio, xoayAudio, dapNoAudio, WaveChocAudio;

    private BossSkill[] _fromAfar = [];
    /// <summary>He has been heard turning in this stamp.</summary>
    private bool _isHeard;

    public Enemy_BossSamurai() => lastLunge = (30, 0.1f);

    protected override void Created()
    {
        base.Created();
        Learn(ComboChem, steps: StepToPlant, strikes: CutOrPlant, opens: Land, sounds: () => Sound(Picker.Any(chemAudio), Soft));
        Learn(Draw,
            begins: () => steadyPace = Draw.dash.Speed, repeats: SetLookTargetBoss,
            strikes: () => LetWaveRun(redWave, redWavePosition, chocAttack), opens: Tread, sounds: () => Sound(WaveChocAudio),
            ends: EndDraw);
        Learn(Nhay, dashes: LeapAtHero, opens: Land, sounds: () => Sound(dapNoAudio), ends: CutAtOnce);
        Learn(NhayDap,
            begins: BeginStamp, dashes: () => colliderNhay.Active = true, opens: Land, strikes: SkillCreatePrefab, sounds: SoundStamp,
            ends: () => steadyPace = null);
        _fromAfar = [Draw, Nhay, NhayDap];
    }

    protected override void Started()
    {
        base.Started();
        // The wave runs by itself, or it would follow him.
        Scene.Add(redWave);
        Arm(redWaveCollider.Need<EnemyColliderDamage>());
        ThrowDown(spikeAttack, spikeNhayDap, spikeJump, chocAttack, redWaveCollider, colliderNhay);
    }

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(visionDistance))
            return;
        KeuAttack();
        Begin(IsHeroUpTo(attackDistance) ? ComboChem : Picker.Any(_fromAfar));
    }

    /// <summary>After his charge he draws where he stands, and only the wave runs.</summary>
    public override void SetTuSkillBossChung()
    {
        base.SetTuSkillBossChung();
        Draw.dash.Speed = 0;
    }

    // ---- his sword ----

    private void StepToPlant()
    {
        if (currentHit == LastCut)
            Lunge(dashSpeedJump, Draw.dash.Seconds);
    }

    private void CutOrPlant()
    {
        if (currentHit < LastCut)
        {
            Cut(attackDistance + 1, knocksDown: true);
            return;
        }
        Tread();
        spikeAttack.Active = true;
        Sound(skillDapAudio, 0.6f);
    }

    private void EndDraw()
    {
        steadyPace = null;
        chocAttack.Active = false;
    }

    // ---- his leaps ----

    private void LeapAtHero()
    {
        var way = Vector2.Distance(Transform.Position.Flat(), Hero.Transform.Position.Flat());
        Lunge(dashSpeedNhay, dashDurationNhay * Math.Min(way, LongestLeap) / LongestLeap);
    }

    private void Land()
    {
        spikeJump.Active = true;
        Tread();
    }

    private static void Tread() => EffectController.Instance.RungDat(Shakes.Light);

    private void CutAtOnce()
    {
        dashTimer = 0;
        Begin(ComboChem);
    }

    private void BeginStamp()
    {
        steadyPace = NhayDap.dash.Speed;
        _isHeard = false;
    }

    /// <summary>The spike of a stamp.</summary>
    public void SkillCreatePrefab()
    {
        if (Present == NhayDap)
            Call(spikeNhayDap, spikeNhayDapPosition.Position).Transform.Angles = Facing;
    }

    private void SoundStamp()
    {
        if (_isHeard)
            Sound(dapNoAudio);
        else
            Sound(xoayAudio, 0.7f);
        _isHeard = true;
    }
}
