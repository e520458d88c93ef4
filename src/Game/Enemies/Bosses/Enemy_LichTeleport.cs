namespace Duskfable.Game;

/// <summary>
/// The lich, who sinks into the ground and comes up under the hero. Between that he dashes three times, calls hooks and chains out of the
/// floor, and his shadow runs by itself.
/// </summary>
public class Enemy_LichTeleport : ArenaBoss
{
    /// <summary>Entries of the list from which he draws.</summary>
    public enum BossTeleportSkill { Teleport, Dash, GoiSpike, GoiChain }

    private const float AfterDashes = 0.1f;
    private const float FromWall = 1;
    private const int DashesInSeries = 3;
    private const float BlastDeep = -0.5f;
    private const float SpikeDeep = -2.3f;
    private const float SpikeAhead = 1.5f;
    private const float SpikeDepth = 2;
    private const float Soft = 0.5f;
    private const float ShadowLooksAgain = 1.2f;
    private const float ShadowFromWall = 2;
    private const int NearestShadow = 4;
    private const int FarthestShadow = 9;

    public BossSkill Sink = new("Attack"), Glide = new("Dash") { reach = 12 }, GoiSpike = new("Spike") { reach = 9 }, GoiChain = new("Chain") { reach = 9 };

    /// <summary>In this order at first, then shuffled after each pass.</summary>
    public List<BossTeleportSkill> skillList = [];
    /// <summary>He chooses something as soon as the hero is so near.</summary>
    public float attackRange;

    /// <summary>He digs himself down ("chui xuống") and up ("chui lên"): how long each takes.</summary>
    public float chuiXuongTime = 0.8f, chuiLenTime = 0.8f;
    /// <summary>From one time that he sinks to the next.</summary>
    public float teleportCoolDown = 10;
    /// <summary>Where he has left ("biến mất"), and what bursts where he comes up.</summary>
    public Entity effectBienMat, noDocDoVFX;
    /// <summary>What he draws behind him as he dashes ("người", his body), and what is seen while he charges.</summary>
    public Entity trailNguoi, effectTu;
    public Entity spikeDoc;
    /// <summary>The chains come up where their template hangs.</summary>
    public Entity chainManager;
    public Entity bossClone;
    public float cloneCooldown = 10;
    internal float cloneTimer;
    public float rotateSpeed = 360;
    public Material deadMaterial;
    public AudioClip teleportAudio, teleportXuongAudio, goiChong;
    public AudioClip[] dashBoss = [], xichAudio = [], xichAudioImpact = [];

    private float _turned, _weight;

    protected override void Created()
    {
        base.Created();
        Learn(Sink,
            begins: Rest, course: SinkAndRise, closes: () => ShowAbove(false), opens: () => ShowAbove(true), strikes: Erupt,
            sounds: SoundSink);
        Learn(Glide, course: GlideAtHero, dashes: () => trailNguoi.Active = true, closes: () => trailNguoi.Active = false, sounds: () => Sound(Picker.Any(dashBoss), Soft));
        Learn(GoiSpike, strikes: RaiseHooks, sounds: () => Sound(goiChong));
        Learn(GoiChain, begins: () => chainManager.Active = false, strikes: RaiseChains, sounds: SoundChains);
        voice?.cryPitch = 1;
    }

    protected override bool FreezesInCharge => true;

    private bool IsHeroHere => Hero.Transform.Position.X >= boOutL.X && Hero.Transform.Position.X <= boOutR.X;

    protected override void Started()
    {
        base.Started();
        cloneTimer = cloneCooldown;
        Sink.wait = teleportCoolDown;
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
        base.CoolDown(delta);
        if (!MyUtilities.RunsOut(ref cloneTimer))
            return;
        if (IsHeroHere)
            SummonClone();
        cloneTimer = Pause(cloneCooldown);
    }

    // ---- the choice ----

    public override void ChargeToAttack()
    {
        if (!IsHeroWithin(attackRange))
            return;
        KeuAttack();
        ShuffleAtEnd(skillList);
        if (Sink.wait <= 0 && IsHeroHere)
            Begin(Sink);
        else if (Sink.wait <= 0)
            Rest();
        else if (skillList.Count > 0)
            BeginListed(Meant(skillList[currentSkill]));
    }

    private BossSkill Meant(BossTeleportSkill entry) => entry switch
    {
        BossTeleportSkill.Teleport => Sink,
        BossTeleportSkill.Dash => Glide,
        BossTeleportSkill.GoiSpike => GoiSpike,
        _ => GoiChain,
    };

    private void BeginListed(BossSkill next)
    {
        if (IsHeroWithin(next.reach))
        {
            currentSkill++;
            Glide.times = DashesInSeries;
            Begin(next);
        }
        else if (next != Glide)
        {
            // He brings himself nearer meanwhile.
            Glide.times = 1;
            Begin(Glide);
        }
    }

    // ---- down and up again ----

    private void Rest() => Sink.wait = Pause(teleportCoolDown);

    private IEnumerator<Wait> SinkAndRise()
    {
        Log.Info("teleport", this);
        anim.Set(Sink.movement);
        anim.Set("attacking", true);
        effectBienMat.Active = true;
        for (var steps = Thaw(chuiXuongTime); steps.MoveNext();)
            yield return steps.Current;
        anim.Set("ChuiLen");
        Transform.Position = Transform.Position with { X = Inside(Hero.Transform.Position.X, FromWall) };
        for (var steps = Thaw(chuiLenTime); steps.MoveNext();)
            yield return steps.Current;
        anim.Set("attacking", false);
    }

    /// <summary>Ice holds him up.</summary>
    private IEnumerator<Wait> Thaw(float seconds)
    {
        for (; seconds > 0; seconds -= isFreeze ? 0 : Time.Delta)
            yield return Wait.Frame;
    }

    /// <summary>Under the ground nothing touches him, and he doesn't fall.</summary>
    private void ShowAbove(bool above)
    {
        if (enemyCollider.Running == above)
            return;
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

    private void Erupt() => Call(noDocDoVFX, Transform.Position + new Vector3(0, BlastDeep, 0));
    private void SoundSink() => Sound(enemyCollider.Running ? teleportXuongAudio : teleportAudio);

    // ---- at the hero, and out of the floor ----

    private IEnumerator<Wait> GlideAtHero()
    {
        for (var left = Glide.times; left > 0; left--)
        {
            anim.Set(Glide.movement);
            for (var steps = Thaw(Glide.seconds); steps.MoveNext();)
                yield return steps.Current;
            SetLookTarget();
        }
        yield return Wait.Seconds(AfterDashes);
    }

    private void RaiseHooks() => Call(spikeDoc, Ahead(SpikeAhead, SpikeDeep) with { Z = SpikeDepth }).Transform.Angles = Facing;

    private void RaiseChains()
    {
        if (currentHit == 0)
            Pool.Spawn(chainManager, chainManager.Transform.Position, chainManager.Transform.Rotation).Need<ChainManager>().SetDamage(this);
    }

    /// <summary>They rattle, and then they strike.</summary>
    private void SoundChains() => Sound(Picker.Any(currentHit == 0 ? xichAudio : xichAudioImpact));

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

    protected override void DropAttack()
    {
        base.DropAttack();
        animator.Set("attacking", false);
        trailNguoi.Active = false;
    }

    // ---- the charge ----

    /// <summary>Below nobody could break it.</summary>
    public override void SetTuSkillBossChung()
    {
        base.SetTuSkillBossChung();
        ShowAbove(true);
        effectTu.Active = true;
    }

    public override void CallBackTuSkillBossChung()
    {
        base.CallBackTuSkillBossChung();
        Sink.wait = teleportCoolDown;
        effectTu.Active = false;
    }

    public override void ResetBreakTu()
    {
        base.ResetBreakTu();
        SetLookTarget();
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
