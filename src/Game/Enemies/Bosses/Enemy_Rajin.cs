namespace Duskfable.Game;

/// <summary>
/// The thunder boss: five or three axe blows from up close or in a run, blades that spin in the air, and a fall that splits the ground.
/// After a skill from afar he needs four seconds for the next.
/// </summary>
public class Enemy_Rajin : TalkingBoss
{
    public enum RajinSkill { Combo2, Combo3, Combo5, Skill2 }

    private const float Closeness = 1;
    private const float KickReach = 4.8f;
    private const float AfterKick = 6.6f;
    private const float FarCoolDown = 4;
    private const float SplitAhead = 2;
    private const int WaysOfCombo5 = 3;

    public float combo2Duration = 2, combo2DashTime = 0.35f, combo2DashSpeed = 14, combo2DashSmallTime = 0.2f, combo2DashSmallSpeed = 8;
    public float combo3Duration = 2, combo3DashTime = 0.35f, combo3DashSpeed = 14;
    public float combo5Duration = 2, combo5DashTime = 0.35f, combo5DashSpeed = 14, combo5DashSmallTime = 0.2f, combo5DashSmallSpeed = 8;
    public float skill2Duration = 2, skill2DashTime = 0.35f, skill2DashSpeed = 14;
    public Entity[] XoayParticle = [];
    /// <summary>Boxes of his blows, and how each blow turns and places them.</summary>
    public Entity[] slash = [];
    public Vector3[] angles = [], positions = [];
    /// <summary>Splits the ground; its height in the scene is the split's.</summary>
    public Entity spikes2;
    /// <summary>Follows this point of his while he whirls in the air.</summary>
    public Entity rootx, attackCircle;
    public float attackRange, dashCooldownTimer;
    public bool isCombo2, isCombo3, isCombo5, isSkill2, isChongChuyAudio;
    public AudioClip xoayRiuAudio, danhVaoDat, xoaytrenKhong, danhVaoDat2, chongChuy, kickAudio;
    public AudioClip[] audioCombo2 = [];

    protected override void CoolDown(float delta) => dashCooldownTimer -= delta;

    protected override void Frame()
    {
        base.Frame();
        attackCircle.Transform.Position = rootx.Transform.Position;
    }

    // ---- his skills ----

    public override void ChargeToAttack()
    {
        if (IsHeroWithin(attackRange + Closeness))
            Choose(RajinSkill.Combo2);
        else if (IsHeroWithin(attackDistance) && dashCooldownTimer <= 0)
            Choose(RajinSkill.Combo5);
    }

    /// <summary>One of a pair.</summary>
    private void Choose(RajinSkill first)
    {
        KeuAttack();
        currentSkill = (int)first + Rng.Int(0, 2);
        Begin((RajinSkill)currentSkill switch
        {
            RajinSkill.Combo2 => Combo2(),
            RajinSkill.Combo3 => Combo3(),
            RajinSkill.Combo5 => Combo5(),
            _ => Skill2(),
        });
    }

    private IEnumerator<Wait> Combo2() => Skill("Combo2", combo2Duration, on => isCombo2 = on);

    private IEnumerator<Wait> Combo3() => Skill("Combo3", combo3Duration, on => isCombo3 = on);

    private IEnumerator<Wait> Combo5()
    {
        isCombo5 = true;
        isChongChuyAudio = false;
        return Attack("Combo5", combo5Duration, () =>
        {
            isCombo5 = false;
            dashCooldownTimer = Pause(FarCoolDown);
        });
    }

    private IEnumerator<Wait> Skill2() => Skill("Skill2", skill2Duration, on => isSkill2 = on, () => dashCooldownTimer = Pause(FarCoolDown));

    // ---- what his movements call ----

    public void Attack()
    {
        if (isCombo2 && currentHit == 0)
            Kick();
        else if (isCombo2)
            Slash(currentHit - 1, currentHit - 1);
        else if (isCombo5)
            Slash(currentHit, currentHit + WaysOfCombo5);
        else if (isSkill2 && currentHit > 0)
        {
            Split();
            return;
        }
        else if (isSkill2)
            attackCircle.Active = true;
        else if (isCombo3)
            XoayParticle[currentHit].Active = true;
        else
            return;
        currentHit++;
    }

    private void Kick()
    {
        attackRange = KickReach;
        StrikeAhead(attackRange, knocksDown: false);
        attackRange = AfterKick;
    }

    private void Slash(int box, int way)
    {
        slash[box].Transform.LocalPosition = positions[way];
        slash[box].Transform.LocalAngles = angles[way];
        slash[box].Active = true;
    }

    private void Split()
    {
        attackCircle.Active = false;
        Call(spikes2, Ahead(SplitAhead, 0) with { Y = spikes2.Transform.Position.Y });
    }

    public void Dash()
    {
        if (isCombo2)
            SetLookTarget();
        DashAs(
            (isCombo2, combo2DashSpeed, combo2DashTime),
            (isCombo3, combo3DashSpeed, combo3DashTime),
            (isCombo5, combo5DashSpeed, combo5DashTime),
            (isSkill2, skill2DashSpeed, skill2DashTime));
    }

    public void DashSmall()
    {
        if (isCombo5)
            SetLookTarget();
        DashAs((isCombo2, combo2DashSmallSpeed, combo2DashSmallTime), (isCombo5, combo5DashSmallSpeed, combo5DashSmallTime));
    }

    public void OnColliderDamage() { }
    public void NgaNgua() => Recoil();
    public void NgaNguaSau() => RecoilForwards();
    public void BatDay() => Push();
    public void SetLookTarget() => SetLookTargetBoss();
    public void SwapCollider() => bossCollider.Layer = GameLayers.EnemyVoDich;
    public void SwapBackCollider() => bossCollider.Layer = GameLayers.EnemyXuyen;

    /// <summary>Sounds each blow as it falls.</summary>
    public void BatAudioAnim()
    {
        const float deep = 0.65f;
        if (isCombo3)
            Sound(xoayRiuAudio, 0.7f);
        else if (isCombo2)
        {
            Log.Info(currentHit.ToString(), this);
            if (currentHit == 0)
                Sound(kickAudio);
            else if (currentHit == 4)
                Sound(danhVaoDat, pitch: deep);
            else
                Sound(Picker.Any(audioCombo2), 0.4f);
        }
        else if (isCombo5 && currentHit > 0)
            Sound(Picker.Any(audioCombo2), 0.6f);
        else if (isCombo5 && isChongChuyAudio)
            Sound(danhVaoDat, pitch: deep);
        else if (isCombo5)
        {
            Sound(chongChuy);
            isChongChuyAudio = true;
        }
        else if (isSkill2 && currentHit == 0)
            Sound(xoaytrenKhong);
        else if (isSkill2)
            Sound(danhVaoDat2, pitch: deep);
    }

    // ---- the charge ----

    protected override void ForgetSkills()
    {
        isCombo2 = isCombo3 = isCombo5 = isSkill2 = false;
        SwapBackCollider();
    }
}
