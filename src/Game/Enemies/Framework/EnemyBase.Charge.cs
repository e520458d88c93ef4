namespace Duskfable.Game;

/// <summary>A boss's charge ("tụ"): he gathers power for a deadly strike until the hero breaks what feeds it.</summary>
public abstract partial class EnemyBase
{
    /// <summary>Seconds for which he gathers, and from his strike until he goes on.</summary>
    public float thoiGianTuSkillCuaBoss = 10, thoiGianSkillSauKhiTu = 0.6f;
    /// <summary>Seconds for which he lies when it is broken, and then needs to get up: struck from behind, and from before.</summary>
    public float thoiGianKnockDown = 1.5f, knockBackRecoveryTime = 2, knockFrontRecoveryTime = 1.1f;
    internal float phanTramTuSkill = 0.1f, startThreadHold = 1;
    /// <summary>While he charges nothing hurts him.</summary>
    public bool isTuSkillChung { get; internal set; }
    internal float tuTimer;
    internal bool isCheckPlayerDieWhileTu;
    public Entity? skillTuObjects;

    public virtual IEnumerator<Wait> SkillTuChungCuaBoss() { yield return Wait.Frame; }
    public virtual IEnumerator<Wait> BreakTuCoroutine(bool isBackHit) { yield return Wait.Frame; }

    public virtual void SetTuSkillBossChung()
    {
        isTuSkillChung = true;
        tuTimer = thoiGianTuSkillCuaBoss;
    }

    public virtual void SetSkillTuObjectActive() => ShowBreakPoints(true);
    public virtual void SetSkillTuObjectDeactive() => ShowBreakPoints(false);

    private void ShowBreakPoints(bool shown)
    {
        if (skillTuObjects != null)
            skillTuObjects.Active = shown;
        SetAnimatorSpeed(shown ? 0 : 1);
    }

    /// <summary>The charge is broken.</summary>
    public virtual void BreakTu(bool isBackHit)
    {
        StopAll();
        Run(BreakTuCoroutine(isBackHit));
    }

    /// <summary>The strike at the end of an unbroken charge.</summary>
    public void AttackOneShotDie()
    {
        if (!isCheckPlayerDieWhileTu)
            Hero.NinjaTakeDamageOneHit();
    }

    /// <summary>Fills a boss's great bar and then lets him act.</summary>
    public IEnumerator<Wait> TangThanhMauCoroutine(Image imageFill, float speed, Action? callback)
    {
        for (imageFill.Fill = 0; imageFill.Fill < 1; imageFill.Fill += speed)
            yield return Wait.Seconds(0.02f);
        yield return Wait.Frame;
        callback?.Invoke();
    }

    // ---- moments that bosses use ----

    public virtual void CallBackTuSkillBossChung() { }
    public virtual void SetTriggerTuSkill() { }
    public virtual void SetBreakTuDifferent() { }
    public virtual void ResetBreakTu() { }
    public virtual void ResetStateAfterTu() { }
    public virtual void HitWallInSkill() { }
}
