namespace Duskfable.Game;

/// <summary>
/// The elite with the spinning sword ("xoay", to spin). From afar she always goes through the same five skills; up close she cuts, and every
/// third time it is one of the others. Nothing hurts her while she turns.
/// </summary>
public class Enemy_EliteXoay : FencingBoss
{
    private const int Spins = 3;
    private const int Throws = 2;
    private const int CutsBeforeSpecial = 2;
    private const int Specials = 4;
    private const int RangeSkills = 5;
    private const float HitPause = 0.5f;
    private const float Caught = 0.7f;
    private const float LongestRun = 3;
    private const float BeforeCombo = 0.5f;

    private static readonly List<Collider> Touched = [];

    public float skillXoayDuration = 2, xoayKiemBoomerangSkillDuration = 2, meleeRange;
    public Entity kiemBoomerangPrefab;
    public Transform boomerangGunHead;
    /// <summary>The middle of what spins ("xoay kiếm"), and how far it reaches; in a dash it reaches as far as the other.</summary>
    public Transform colliderXoayKiem;
    public float xoayKiemRaidus, dashSkillRadius;
    /// <summary>Seconds until the hero, or a clone, can be hurt again.</summary>
    public float colliderHitTimer, colliderCloneHitTimer;
    public int BossLayer = GameLayers.Sight;
    public bool isKiemBoomerang, isXoay, isDashChem;
    /// <summary>Nothing hurts her ("bất tử", immortal).</summary>
    public bool isBatTu;
    public float originDashSpeed;
    /// <summary>Close combos since the last other skill.</summary>
    public int maxChemGan;
    public AudioClip[] dashAudio = [], chemAudio = [];
    public AudioClip xoayAudio;

    protected override bool FreezesInCharge => true;
    protected override bool IsShut => isBatTu;

    protected override void Started()
    {
        base.Started();
        originDashSpeed = dashSpeed;
    }

    // ---- each frame ----

    protected override void DashEnded() => isXoay = isDash = false;

    protected override void CoolDown(float delta)
    {
        if (isDashChem && dashTimer > 0)
            RunAtHero();
        colliderHitTimer -= delta;
        colliderCloneHitTimer -= delta;
    }

    private void RunAtHero()
    {
        var place = Transform.Position;
        var x = Hero.Transform.Position.X;
        var way = skillDashSpeed * Time.Delta;
        Transform.Position = place with { X = place.X + Math.Clamp(x - place.X, -way, way) };
        if (MathF.Abs(x - Transform.Position.X) > Caught)
            return;
        isDashChem = false;
        dashTimer = 0;
    }

    protected override void PhysicsStep()
    {
        base.PhysicsStep();
        if (dashTimer <= 0 || currentHealth <= 0)
            return;
        if (isXoay)
            HurtAround(xoayKiemRaidus);
        else if (isDash || isDashChem)
            HurtAround(dashSkillRadius);
    }

    private void HurtAround(float radius)
    {
        Touched.Clear();
        Physics.CircleAll(colliderXoayKiem.Position.Flat(), radius, Touched, BossLayer);
        foreach (var collider in Touched)
        {
            if (collider.Tag == GameTags.Player && colliderHitTimer <= 0)
            {
                Harm.Hero(enemyDamage, Transform.Position.Flat(), this, knocksDown: true);
                colliderHitTimer = HitPause;
            }
            else if (collider.Tag == GameTags.PlayerClone && colliderCloneHitTimer <= 0)
            {
                Harm.Clone(collider);
                colliderCloneHitTimer = HitPause;
            }
        }
    }

    // ---- her skills ----

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(attackDistance))
            return;
        KeuAttack();
        if (SquareToHero > meleeRange * meleeRange)
        {
            Begin(Special(currentSkill));
            currentSkill = (currentSkill + 1) % RangeSkills;
            maxChemGan = 0;
        }
        else if (maxChemGan == CutsBeforeSpecial)
        {
            maxChemGan = 0;
            Begin(Special(Rng.Int(0, Specials)));
        }
        else
        {
            Begin(ComboChem());
            maxChemGan++;
        }
    }

    /// <summary>From afar the fifth is the third once more.</summary>
    private IEnumerator<Wait> Special(int skill) => skill switch
    {
        0 => XoayKiem(),
        1 => Dash(),
        3 => DashChem(),
        _ => KiemBoomeRang(),
    };

    private IEnumerator<Wait> XoayKiem() => Series("Skill", Spins, skillXoayDuration, () =>
    {
        colliderHitTimer = 0;
        isXoay = true;
        SetLookTarget();
    });

    private IEnumerator<Wait> Dash()
    {
        isDash = true;
        colliderHitTimer = 0;
        return Attack("Dash", skillDashDuration);
    }

    private IEnumerator<Wait> KiemBoomeRang()
    {
        isKiemBoomerang = true;
        return Series("Boomerang", Often(Throws), xoayKiemBoomerangSkillDuration, SetLookTarget, () => isKiemBoomerang = false);
    }

    /// <summary>Runs until she has reached him, and cuts. She gives up if he gets away, or she would run for ever.</summary>
    private IEnumerator<Wait> DashChem()
    {
        attacking = isDashChem = true;
        anim.Set("isAttack", true);
        anim.Set("Dash");
        colliderHitTimer = 0;
        var end = Time.Now + LongestRun;
        yield return Wait.Until(() => !isDashChem || Time.Now >= end);
        isDashChem = false;
        yield return Wait.Seconds(BeforeCombo);
        Begin(ComboChem());
    }

    // ---- what her movements call ----

    public void Chem() => Cut(meleeRange - 1, knocksDown: false);

    public void QuaiDash()
    {
        if (!isTuSkillChung)
            dashTimer = isDash ? dashDurationSkill : dashDuration;
    }

    public void QuaiDashSmall()
    {
        if (isTuSkillChung)
            return;
        dashTimer = dashDurationSmall;
        SetLookTarget();
    }

    public void SetLookTarget() => SetLookTargetBoss();
    public void SetBatTu() => isBatTu = true;
    public void SetHetBatTu() => isBatTu = false;

    /// <summary>Her parasol flies out and comes home.</summary>
    public void Ban1MuiTen()
    {
        if (EnemyDead || matting)
            return;
        var thrown = Pool.Spawn(kiemBoomerangPrefab, Transform.Position);
        thrown.Transform.Position = boomerangGunHead.Position;
        var box = Arm(thrown.Need<EnemyColliderDamage>());
        box.isGoingRight = !LooksLeft;
        box.PlayAudio();
    }

    public void BatAudioWalk()
    {
        const float soft = 0.3f;
        if (isDash || isDashChem)
            Sound(Picker.Any(dashAudio));
        else if (isCombo)
            Sound(Picker.Any(chemAudio), soft);
        else if (isXoay)
            Sound(xoayAudio);
        else if (isKiemBoomerang)
            Sound(Picker.Any(chemAudio), soft);
    }

    // ---- the charge ----

    protected override void ForgetSkills()
    {
        isDash = isXoay = false;
        colliderXoayKiem.Entity.Active = false;
    }

    public override void CallBackTuSkillBossChung()
    {
        base.CallBackTuSkillBossChung();
        isDash = isXoay = false;
    }

    public override void SetSkillTuObjectActive()
    {
        base.SetSkillTuObjectActive();
        dashTimer = 0;
    }

    public override void ResetBreakTu()
    {
        base.ResetBreakTu();
        dashSpeed = originDashSpeed;
    }
}
