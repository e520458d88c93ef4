namespace Duskfable.Game;

/// <summary>What bosses on the ground do: the charge and its break, and a great entrance.</summary>
public partial class EnemyGround
{
    private const float EntranceWay = 3.5f;
    private const float EntrancePace = 0.2f;
    private const float EntrancePause = 2.8f;
    private const float Arrived = 0.1f;

    /// <summary>Gathers power, and strikes the hero down if nobody has broken it.</summary>
    public override IEnumerator<Wait> SkillTuChungCuaBoss()
    {
        isCheckPlayerDieWhileTu = false;
        SetTuSkillBossChung();
        attacking = true;
        anim.Set("isAttack", true);
        anim.Set("ChargeSkillChung");
        for (var left = thoiGianTuSkillCuaBoss; left > 0; left -= Time.Delta)
        {
            isCheckPlayerDieWhileTu |= Hero.currentHp <= 0;
            yield return Wait.Frame;
        }
        SetLookTargetBoss();
        SetSkillTuObjectDeactive();
        CallBackTuSkillBossChung();
        SetTriggerTuSkill();
        yield return Wait.Seconds(thoiGianSkillSauKhiTu);
        SetColliderTuOn();
        EndAttack();
    }

    public override IEnumerator<Wait> BreakTuCoroutine(bool isBackHit)
    {
        Log.Info("break tu", this);
        SetSkillTuObjectDeactive();
        CallBackTuSkillBossChung();
        SetBreakTuDifferent();
        anim.Set(isBackHit ? "KnockSau" : "KnockTruoc");
        attacking = true;
        anim.Set("isAttack", true);
        yield return Wait.Seconds(thoiGianKnockDown);
        anim.Set("BatRa");
        ResetBreakTu();
        yield return Wait.Seconds(isBackHit ? knockBackRecoveryTime : knockFrontRecoveryTime);
        SetColliderTuOn();
        ResetStateAfterTu();
        EndAttack();
    }

    public override void CallBackTuSkillBossChung() => tuTimer = 0;

    public virtual void SetColliderTuOn()
    {
        isTuSkillChung = false;
        Log.Info("is skill tu chung", this);
    }

    public void SetLookTargetBoss() => LookAt(Hero.Transform.Position);

    /// <summary>Comes forward with steps that shake the ground, threatens twice, and speaks.</summary>
    public IEnumerator<Wait> BossStartCouroutine()
    {
        yield return Wait.Frame;
        SetAnimatorSpeed(0.7f);
        var goal = Transform.Position.X - EntranceWay;
        SetLookTargetBoss();
        for (var nextTread = 0f; MathF.Abs(Transform.Position.X - goal) > Arrived; nextTread -= Time.Delta)
        {
            if (nextTread <= 0)
            {
                EffectController.Instance.RungDat(Shakes.Medium);
                nextTread = 1;
            }
            step = speed * EntrancePace * Time.Delta;
            WalkTo(goal);
            yield return Wait.Frame;
        }
        KeuGam();
        anim.Set("isRangeSkill", true);
        for (var i = 0; i < 2; i++)
        {
            anim.Set("Range");
            yield return Wait.Seconds(EntrancePause);
        }
        if (GameManager.Instance?.cutSceneManager.Alive() is not { } talk)
            yield break;
        talk.StartDialogue();
        // Nobody strikes whom he has asked something.
        yield return Wait.Until(() => !talk.Speaks);
    }

    /// <summary>A roar ("gầm"), when he has come forward.</summary>
    protected virtual void KeuGam() { }

    public void Teleport()
    {
        Transform.Position = startPosition;
        FindBoder();
        SetupTarget(Place);
    }
}
