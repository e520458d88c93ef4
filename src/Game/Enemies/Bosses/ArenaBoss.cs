namespace Duskfable.Game;

/// <summary>
/// What the arena bosses share: the great bar that fills before they wake, dashes that end at the arena's border, one skill at a time, and
/// the hooks of the charge. Which messages of its movements a boss answers it says itself: whoever doesn't know one must not react to it.
/// </summary>
public abstract class ArenaBoss : EnemyGround
{
    private const float BarStep = 0.04f, RecoilSpeed = 15, RecoilSeconds = 0.4f, PushSpeed = 5, PushSeconds = 0.25f;

    public float dashTimer, currentSpeed;
    /// <summary>Which skill comes next; what the numbers mean is the boss's own.</summary>
    public int currentSkill;
    public Transform attackPoint;
    public int bossMask = GameLayers.Sight;
    public Entity bossCollider;
    public Image skillChargeBar, thanhMauToBoss;
    public Entity SkillChargeBarObject;
    /// <summary>Before the bar begins to fill: he comes in, and his name is read.</summary>
    public float entranceSeconds;

    /// <summary>So far from the border his dashes end.</summary>
    protected virtual float Margin => 1.5f;

    protected bool IsInReach => MyUtilities.DistanceVector2(Transform.Position.Flat(), player.Position.Flat()) < attackDistance * attackDistance;

    protected override void Started()
    {
        base.Started();
        SetLookTargetBoss();
        Run(ComeIn());
    }

    private IEnumerator<Wait> ComeIn()
    {
        // Every enemy stands frozen for a moment after it has appeared; he has an entrance to play.
        SetAnimatorSpeed(1);
        anim.Set("Appear");
        yield return Wait.Seconds(entranceSeconds);
        yield return Wait.For(Run(TangThanhMauCoroutine(thanhMauToBoss, BarStep, () => isEnemyWaitUpdate = false)));
    }

    // ---- each frame ----

    protected override void Frame()
    {
        base.Frame();
        if (isTuSkillChung)
        {
            tuTimer -= Time.Delta;
            skillChargeBar.Fill = 1 - tuTimer / thoiGianTuSkillCuaBoss;
        }
        if (currentHealth > 0 && freezeTimer <= 0 && timeAfterFreeze <= 0 && dashTimer > 0)
            Dashes();
    }

    private void Dashes()
    {
        var (place, border) = (Transform.Position.Flat(), LooksLeft ? boOutL : boOutR);
        if (MyUtilities.DistanceVector2(place, border) >= Margin * Margin)
            Transform.Position = (place + dir * Math.Min(1, currentSpeed * Time.Delta)).Deep();
        dashTimer -= Time.Delta;
    }

    protected void StartDash(float speed, float seconds) => (currentSpeed, dashTimer) = (speed, seconds);
    protected void Recoil() => StartDash(-RecoilSpeed, RecoilSeconds);
    protected void Lunge() => StartDash(RecoilSpeed, RecoilSeconds);
    protected void Push() => StartDash(PushSpeed, PushSeconds);

    // ---- skills ----

    /// <summary>A skill lasts its time; what it does in between, its movement calls.</summary>
    protected IEnumerator<Wait> Skill(string trigger, float seconds, int next, Action? end = null)
    {
        attacking = true;
        anim.Set("isAttack", true);
        anim.Set(trigger);
        yield return Wait.Seconds(seconds);
        EndAttack();
        currentSkill = next;
        end?.Invoke();
    }

    /// <summary>Hurts whoever stands ahead, as far as he reaches.</summary>
    protected void StrikeAhead()
    {
        hit = Physics.Ray(attackPoint.Position.Flat(), dir, attackDistance, bossMask);
        if (hit.Collider is { Tag: GameTags.Player })
            Harm.Hero(enemyDamage, Transform.Position.Flat(), this, knocksDown: true);
        else if (hit.Collider is { Tag: GameTags.PlayerClone } clone)
            Harm.Clone(clone);
    }

    /// <summary>Calls something out of the pool that hurts in his name.</summary>
    protected EnemyColliderDamage Call(Entity template, Vector3 place)
    {
        var box = Pool.Spawn(template, place).Need<EnemyColliderDamage>();
        (box.damage, box.enemyBase) = (enemyDamage, this);
        return box;
    }

    // ---- the great bar ----

    public override void TakeDamage(int damage)
    {
        base.TakeDamage(damage);
        ShowHealth();
    }

    public override void TakeDamageEffect(int damage, HudStyle style)
    {
        base.TakeDamageEffect(damage, style);
        ShowHealth();
    }

    private void ShowHealth() => thanhMauToBoss.Fill = (float)currentHealth / maxHealth;

    // ---- the charge ----

    public override void SetTuSkillBossChung()
    {
        base.SetTuSkillBossChung();
        (dashTimer, currentSpeed) = (0, 0);
        SkillChargeBarObject.Active = true;
    }

    public override void CallBackTuSkillBossChung()
    {
        base.CallBackTuSkillBossChung();
        dashTimer = 0;
        SkillChargeBarObject.Active = false;
    }
}
