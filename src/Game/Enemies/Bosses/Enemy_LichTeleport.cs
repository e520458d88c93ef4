namespace Duskfable.Game;

/// <summary>
/// The lich, who sinks into the ground and comes up under the hero. Between that he dashes three times, calls hooks and chains out of the
/// floor, and his shadow runs by itself.
/// </summary>
public class Enemy_LichTeleport : TalkingBoss
{
    public enum BossTeleportSkill { Teleport, Dash, GoiSpike, GoiChain }

    private const float DashReach = 12;
    private const float CallReach = 9;
    private const float AfterDashes = 0.1f;
    private const float FromWall = 1;
    private const int DashesInSeries = 3;
    private const float BlastDeep = -0.5f;
    private const float SpikeDeep = -2.3f;
    private const float SpikeAhead = 1.5f;
    private const float SpikeDepth = 2;
    private const float ShadowLooksAgain = 1.2f;
    private const float ShadowFromWall = 2;
    private const int NearestShadow = 4;
    private const int FarthestShadow = 9;

    /// <summary>He chooses nothing while the hero is farther away.</summary>
    public float attackRange;
    /// <summary>His skills, in this order at first, then shuffled after each pass.</summary>
    public List<BossTeleportSkill> skillList = [];
    /// <summary>He digs himself down ("chui xuống") and up ("chui lên"): how long each takes, and what is left of it.</summary>
    public float chuiXuongTime = 0.8f, chuiXuongTimer, chuiLenTime = 0.8f, chuiLenTimer;
    public float teleportCoolDown = 10, teleportTimer;
    /// <summary>Where he has left ("biến mất"), and what bursts where he comes up.</summary>
    public Entity effectBienMat, noDocDoVFX;
    public Vector2 targetPos;
    public bool isTele;
    public float SkillDuration = 2, DashSpeed = 14, DashDuration = 0.35f;
    public Entity colliderDash;
    public bool isDashSkill;
    public float spikeSkillDuration = 2;
    public Entity spikeDoc;
    public bool isSummonSpike;
    public float chainSkillDuration = 2;
    /// <summary>The chains come up where their template hangs.</summary>
    public Entity chainManager;
    public bool isSummonChain;
    public Entity bossClone;
    public float cloneCooldown = 10, cloneTimer;
    /// <summary>Shown while he dashes, and while he charges.</summary>
    public Entity trailNguoi, effectTu;
    public float rotateSpeed = 360;
    public Material deadMaterial;
    public AudioClip teleportAudio, teleportXuongAudio, goiChong;
    public AudioClip[] dashBoss = [], xichAudio = [], xichAudioImpact = [];
    public bool isGoiChainAudio;

    private float _turned, _weight;

    protected override float CryPitch => 1;
    protected override bool FreezesInCharge => true;

    private bool IsHeroHere => Hero.Transform.Position.X >= boOutL.X && Hero.Transform.Position.X <= boOutR.X;

    protected override void Started()
    {
        base.Started();
        cloneTimer = cloneCooldown;
        teleportTimer = teleportCoolDown;
    }

    // ---- each frame ----

    protected override void Frame()
    {
        base.Frame();
        if (isTuSkillChung && tuTimer > 0)
            TurnOver();
    }

    /// <summary>While he charges one sees now one side of the paper, now the other.</summary>
    private void TurnOver()
    {
        _turned = (_turned + rotateSpeed * Time.Delta) % 360;
        MySpriteOBJ.Transform.Angles = _turned < 180 ? RightEulerAngles : LeftEulerAngles;
    }

    protected override void CoolDown(float delta)
    {
        if (chuiXuongTimer > 0)
        {
            if (MyUtilities.RunsOut(ref chuiXuongTimer))
                ComeUp();
        }
        else if (MyUtilities.RunsOut(ref chuiLenTimer))
            EndAttack();
        teleportTimer -= delta;
        if (!MyUtilities.RunsOut(ref cloneTimer))
            return;
        if (IsHeroHere)
            SummonClone();
        cloneTimer = Pause(cloneCooldown);
    }

    // ---- his skills ----

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(attackRange))
            return;
        KeuAttack();
        ShuffleAtEnd(skillList);
        if (teleportTimer > 0)
            TryNext(skillList[currentSkill]);
        else if (IsHeroHere)
            Sink();
        else
            teleportTimer = teleportCoolDown;
    }

    /// <summary>An entry for which the hero is too far away waits for him; some bring him nearer meanwhile.</summary>
    private void TryNext(BossTeleportSkill skill)
    {
        if (skill == BossTeleportSkill.Dash && !IsHeroWithin(DashReach))
            return;
        if (skill is BossTeleportSkill.GoiSpike or BossTeleportSkill.GoiChain && !IsHeroWithin(CallReach))
        {
            Begin(DashTowards(1));
            return;
        }
        currentSkill++;
        switch (skill)
        {
            case BossTeleportSkill.Teleport: Sink(); break;
            case BossTeleportSkill.Dash: Begin(DashTowards(DashesInSeries)); break;
            case BossTeleportSkill.GoiSpike: Begin(GoiSpike()); break;
            case BossTeleportSkill.GoiChain: Begin(GoiChain()); break;
        }
    }

    /// <summary>Ice holds him up.</summary>
    private IEnumerator<Wait> DashTowards(int times)
    {
        attacking = isDashSkill = true;
        anim.Set("isAttack", true);
        for (var i = 0; i < times; i++)
        {
            anim.Set("Dash");
            for (var left = SkillDuration; left > 0; left -= isFreeze ? 0 : Time.Delta)
                yield return Wait.Frame;
            SetLookTargetBoss();
        }
        yield return Wait.Seconds(AfterDashes);
        EndAttack();
        isDashSkill = false;
    }

    private IEnumerator<Wait> GoiSpike() => Skill("Spike", spikeSkillDuration, on => isSummonSpike = on);

    private IEnumerator<Wait> GoiChain()
    {
        chainManager.Active = isGoiChainAudio = false;
        return Skill("Chain", chainSkillDuration, on => isSummonChain = on);
    }

    // ---- down and up again ----

    /// <summary>He sinks; the rest happens in its time.</summary>
    private void Sink()
    {
        Log.Info("teleport", this);
        attacking = isTele = true;
        anim.Set("Attack");
        anim.Set("attacking", true);
        chuiXuongTimer = chuiXuongTime;
        teleportTimer = Pause(teleportCoolDown);
        effectBienMat.Active = true;
    }

    private void ComeUp()
    {
        anim.Set("ChuiLen");
        targetPos = new Vector2(Inside(Hero.Transform.Position.X, FromWall), Transform.Position.Y);
        Transform.Position = targetPos.Deep(Transform.Position.Z);
        chuiLenTimer = chuiLenTime;
    }

    /// <summary>Under the ground nothing touches him, and he doesn't fall.</summary>
    private void ShowAbove(bool above)
    {
        enemyCollider.Running = above;
        if (above)
            myRigid!.GravityFactor = _weight;
        else
        {
            _weight = myRigid!.GravityFactor;
            myRigid.GravityFactor = 0;
            myRigid.Velocity = Vector2.Zero;
        }
        if (rectHud != null)
            rectHud.Entity.Active = above;
    }

    // ---- what his movements call ----

    public void Chem()
    {
        if (isTele)
            Call(noDocDoVFX, Transform.Position + new Vector3(0, BlastDeep, 0));
        else if (isSummonSpike)
            Call(spikeDoc, Ahead(SpikeAhead, SpikeDeep) with { Z = SpikeDepth }).Transform.Angles = Facing;
        else if (isSummonChain && currentHit == 0)
            Pool.Spawn(chainManager, chainManager.Transform.Position, chainManager.Transform.Rotation).Need<ChainManager>().SetDamage(this);
        currentHit++;
    }

    public void QuaiDash()
    {
        if (!isDashSkill)
            return;
        Lunge(DashSpeed, DashDuration);
        trailNguoi.Active = true;
    }

    public void EnableCollider()
    {
        if (isTele)
        {
            ShowAbove(true);
            isTele = false;
        }
        else if (isDashSkill)
            SetStrike(true);
    }

    public void DisableCollider()
    {
        if (isTele)
            ShowAbove(false);
        else if (isDashSkill)
            SetStrike(false);
    }

    private void SetStrike(bool on)
    {
        colliderDash.Active = on;
        trailNguoi.Active = on;
    }

    public void BatAudioWalk()
    {
        const float quiet = 0.5f;
        if (isTele)
            Sound(chuiXuongTimer > 0 ? teleportXuongAudio : teleportAudio);
        else if (isDashSkill)
            Sound(Picker.Any(dashBoss), quiet);
        else if (isSummonChain)
        {
            Sound(Picker.Any(isGoiChainAudio ? xichAudioImpact : xichAudio));
            isGoiChainAudio = true;
        }
        else if (isSummonSpike)
            Sound(goiChong);
    }

    // ---- his shadow ----

    private void SummonClone()
    {
        var hero = Hero.Transform.Position;
        var away = Rng.Int(NearestShadow, FarthestShadow + 1);
        var x = Inside(Rng.Int(0, 2) == 1 ? hero.X + away : hero.X - away, ShadowFromWall);
        var shadow = Call(bossClone, new Vector3(x, Transform.Position.Y, hero.Z)).Need<BossDaoCloneAttack>();
        shadow.Transform.LocalAngles = Vector3.Zero;
        shadow.SetLookTarget();
        shadow.PlayAudioXuatHien();
        shadow.bossEnemyBase = this;
        shadow.InvokeSetTarget(ShadowLooksAgain);
    }

    // ---- the charge ----

    public override void SetTuSkillBossChung()
    {
        base.SetTuSkillBossChung();
        anim.Reset("Execute");
        effectTu.Active = true;
    }

    protected override void ForgetSkills()
    {
        // Below nobody could break his charge.
        if (!enemyCollider.Running)
            ShowAbove(true);
        isTele = isDashSkill = isSummonChain = isSummonSpike = false;
        chuiLenTimer = chuiXuongTimer = 0;
        SetStrike(false);
    }

    public override void CallBackTuSkillBossChung()
    {
        base.CallBackTuSkillBossChung();
        effectTu.Active = false;
        teleportTimer = teleportCoolDown;
    }

    public override void ResetBreakTu()
    {
        base.ResetBreakTu();
        SetLookTargetBoss();
    }

    // ---- his end ----

    /// <summary>He leaves no bag, and doesn't come back.</summary>
    public override void iDied()
    {
        Die();
        canSeePlayer = attacking = false;
        LeaveBody(leavesBag: false);
        anim.Set("Die");
        Entity.Tag = GameTags.Thit;
        renderer.Material = deadMaterial;
    }
}
