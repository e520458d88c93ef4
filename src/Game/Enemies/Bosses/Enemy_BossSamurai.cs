namespace Duskfable.Game;

/// <summary>
/// The samurai boss. From afar he draws his sword so fast that a wave runs ahead of it, leaps at the hero, or stamps a banner into the
/// ground; up close he cuts three times, and the fourth blow comes out of the ground.
/// </summary>
public class Enemy_BossSamurai : FencingBoss
{
    private const int Moves = 3;
    private const int LastCut = 3;
    private const float LongestLeap = 18;
    private const float Soft = 0.3f;

    public float skillNhayDuration = 2, skillNhayDapDuration = 2;
    public float dashDurationNhay, dashSmallDurationNhay, dashSpeedJump, dashSpeedSmall, dashSpeedNhay, dashSpeedSmallNhay;
    public float skillNhayDapSpeed, dashNhayDapDuration;
    public Transform spikeNhayDapPosition, redWavePosition;
    public bool isNhay, isNhayDap;
    public Entity redWave, spikeAttack, spikeJump, chocAttack, redWaveCollider, spikeNhayDap, colliderNhay;
    public float visionDistance;
    public AudioClip[] chemAudio = [];
    public AudioClip skillDapAudio, xoayAudio, dapNoAudio, WaveChocAudio;
    /// <summary>He has been heard turning in this stomp.</summary>
    public bool isXoayAudio;

    protected override float DashPace => !isDash && !isNhay && isNhayDap ? skillNhayDapSpeed : base.DashPace;

    protected override void Started()
    {
        base.Started();
        // The wave runs by itself, or it would follow him.
        Scene.Add(redWave);
        ReadOnlySpan<Entity> boxes = [spikeAttack, spikeNhayDap, spikeJump, chocAttack, redWaveCollider, colliderNhay];
        foreach (var box in boxes)
            Arm(box.Need<EnemyColliderDamage>()).isNgaNgua = true;
    }

    // ---- his skills ----

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(visionDistance))
            return;
        KeuAttack();
        if (SquareToHero <= attackDistance * attackDistance)
            Begin(ComboChem());
        else
            Begin(Rng.Int(0, Moves) switch
            {
                0 => Dash(),
                1 => Nhay(),
                _ => NhayDap(),
            });
    }

    private IEnumerator<Wait> Dash()
    {
        isDash = true;
        return Series("Dash", Often(1), skillDashDuration, SetLookTargetBoss, () => isDash = chocAttack.Active = false);
    }

    /// <summary>The leap ("nhảy") ends in a combo.</summary>
    private IEnumerator<Wait> Nhay()
    {
        isNhay = true;
        return Attack("Skill", skillNhayDuration, () =>
        {
            isNhay = false;
            dashTimer = 0;
            Begin(ComboChem());
        });
    }

    /// <summary>Leaps and stamps ("đạp").</summary>
    private IEnumerator<Wait> NhayDap()
    {
        isXoayAudio = false;
        isNhayDap = true;
        return Attack("NhayDap", skillNhayDapDuration, () => isNhayDap = false);
    }

    // ---- what his movements call ----

    public void Chem()
    {
        if (isDash)
            LetWaveRun(redWave, redWavePosition, chocAttack);
        else if (hitCombo < LastCut)
            Cut(attackDistance + 1, knocksDown: true);
        else
        {
            EffectController.Instance.RungDat(Shakes.Light);
            spikeAttack.Active = true;
            Sound(skillDapAudio, 0.6f);
        }
    }

    public void QuaiDash()
    {
        if (isTuSkillChung)
            return;
        if (isDash)
            Lunge(skillDashSpeed, dashDurationSkill);
        else
            dashTimer = dashDuration;
        if (isNhay)
        {
            var way = Vector2.Distance(Transform.Position.Flat(), Hero.Transform.Position.Flat());
            Lunge(dashSpeedNhay, dashDurationNhay * Math.Min(way, LongestLeap) / LongestLeap);
        }
        if (isNhayDap)
        {
            dashTimer = dashNhayDapDuration;
            colliderNhay.Active = true;
        }
    }

    public void QuaiDashSmall()
    {
        if (isTuSkillChung)
            return;
        if (isNhay)
        {
            Lunge(dashSpeedSmallNhay, dashSmallDurationNhay);
            return;
        }
        if (hitCombo == LastCut)
            Lunge(dashSpeedJump, dashDurationSkill);
        else
            Lunge(dashSpeedSmall, dashDurationSmall);
        SetLookTargetBoss();
    }

    public void EnableCollider()
    {
        if (!isDash)
            spikeJump.Active = true;
        EffectController.Instance.RungDat(Shakes.Light);
    }

    public void SkillCreatePrefab()
    {
        if (isNhayDap)
            Pool.Spawn(spikeNhayDap, spikeNhayDapPosition.Position).Transform.Angles = Facing;
    }

    public void SkillTuDash() => Lunge(30, 0.1f);

    public void BatAudioWalk()
    {
        if (isCombo)
            Sound(Picker.Any(chemAudio), Soft);
        else if (isNhayDap && !isXoayAudio)
        {
            isXoayAudio = true;
            Sound(xoayAudio, 0.7f);
        }
        else if (isDash)
            Sound(WaveChocAudio);
        else if (isNhay || isNhayDap)
            Sound(dapNoAudio);
    }

    // ---- the charge ----

    /// <summary>Nothing gives him back the speed of his drawing dash: from then on only the wave runs.</summary>
    protected override void ForgetSkills()
    {
        dashSpeed = skillDashSpeed = 0;
        isDash = isNhay = isCombo = false;
        spikeAttack.Active = spikeJump.Active = chocAttack.Active = false;
    }
}
