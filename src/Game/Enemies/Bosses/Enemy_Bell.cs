namespace Duskfable.Game;

/// <summary>
/// The bell boss: five skills that always follow each other. He leaps and calls bells out of the ground, pounds it, shuts himself in while
/// bells rain, rams three times, and bursts open.
/// </summary>
public class Enemy_Bell : ArenaBoss
{
    public enum BellSkill { DashSmash, PunchGround, HoaChuong, GreatPunch, Explode }

    private const float PoundSeconds = 5;
    private const float RainHeight = 15;
    private const float BurstScale = 1.5f;
    private const float BurstGrowth = 0.25f;
    private const int Bursts = 3;
    private const int Punches = 3;
    private const int Salvos = 5;

    public float dashSpeed = 14, dashDuration = 0.35f, dashSmallSpeed = 8, dashSmallDuration = 0.2f, laoVaoSpeed = 8, laoVaoDuration = 0.2f;
    public float greatPunchDashSpeed = 14, greatPunchDashDuration = 0.35f;
    public float timeWaitChuong = 0.3f, dashSmashDuration = 2, greatPunchDuration = 1.2f, explodeDuration = 2;
    public Entity danHoaChuong, chuongParticle, ChongMoc, ChongMocX5, chuongDo, danBanChuong, smokeDark;
    public EnemyColliderDamage colliderGreatPunch;
    public Transform chuongDoSummon;
    public Transform[] bellSummonTransform = [];
    public int currentChuongDo;
    public bool isSummonChuongDo, isDash, isGreatPunch, isHoaChuong;

    private Vector3 Place => Transform.Position;

    protected override void Started()
    {
        base.Started();
        colliderGreatPunch.isNgaNgua = true;
    }

    // ---- his five skills ----

    public override void ChargeToAttack()
    {
        if (currentHealth <= 0 || !IsHeroWithin(attackDistance))
            return;
        switch ((BellSkill)currentSkill)
        {
            case BellSkill.DashSmash: Begin(DashSmash()); break;
            case BellSkill.PunchGround: Begin(PunchGround()); break;
            case BellSkill.HoaChuong: Begin(HoaChuong()); break;
            case BellSkill.GreatPunch: Begin(GreatPunch()); break;
            case BellSkill.Explode: Begin(Explode()); break;
        }
    }

    private void GoOnWith(BellSkill next) => currentSkill = (int)next;

    private IEnumerator<Wait> DashSmash()
    {
        isDash = true;
        return Attack("Dash", dashSmashDuration, () =>
        {
            GoOnWith(BellSkill.PunchGround);
            isDash = false;
        });
    }

    private IEnumerator<Wait> PunchGround()
    {
        currentChuongDo = 0;
        isSummonChuongDo |= IsHalfBeaten;
        return Attack("Smash", PoundSeconds, () => GoOnWith(BellSkill.HoaChuong));
    }

    private IEnumerator<Wait> HoaChuong()
    {
        attackDistance = 50;
        attacking = true;
        isHoaChuong = true;
        anim.Set("Chuong");
        anim.Set("isAttack", true);
        anim.Set("isChuong", true);
        yield return Wait.Seconds(1);
        SummonDanBell();
        yield return Wait.Seconds(2.5f);
        isHoaChuong = false;
        EndAttack();
        GoOnWith(BellSkill.GreatPunch);
    }

    private IEnumerator<Wait> GreatPunch()
    {
        attackDistance = 10;
        isGreatPunch = true;
        return Series("GPunch", Punches, greatPunchDuration, SetLookTarget, () =>
        {
            GoOnWith(BellSkill.Explode);
            isGreatPunch = false;
            colliderGreatPunch.SetDisable();
        });
    }

    private IEnumerator<Wait> Explode() => Attack("Explode", explodeDuration, () => GoOnWith(BellSkill.DashSmash));

    // ---- bells from above ----

    public void SummonDanBell() => Run(Volley());

    private IEnumerator<Wait> Volley()
    {
        for (var i = 0; i < Salvos; i++)
        {
            var aim = Hero.Transform.Position;
            if (aim.X < boOutL.X || aim.X > boOutR.X)
                yield break;
            Drop(aim, 0);
            yield return Wait.Seconds(0.4f);
            Drop(aim, Rng.Float(3, 15));
            yield return Wait.Seconds(0.4f);
            Drop(aim, Rng.Float(-15, -3));
            yield return Wait.Seconds(1.2f);
        }
    }

    private void Drop(Vector3 aim, float beside) =>
        Pool.Spawn(danHoaChuong, aim + new Vector3(beside, RainHeight, 0)).Need<DanBell>().enemyDamage = enemyDamage;

    // ---- what his movements call ----

    public void Dash()
    {
        if (isDash)
            Lunge(dashSpeed, dashDuration);
        else if (isGreatPunch)
            Lunge(greatPunchDashSpeed, greatPunchDashDuration);
        else
            Lunge(laoVaoSpeed, laoVaoDuration);
    }

    public void DashSmall()
    {
        if (isDash)
            Lunge(dashSmallSpeed, dashSmallDuration);
    }

    public void Attack() => StrikeAhead(attackDistance, knocksDown: true);
    public void NgaNgua() => Recoil();
    public void NgaNguaSau() => RecoilForwards();
    public void BatDay() => Push();
    public void SetLookTarget() => SetLookTargetBoss();
    public void SwapCollider() => bossCollider.Layer = GameLayers.EnemyVoDich;
    public void SwapBackCollider() => bossCollider.Layer = GameLayers.EnemyXuyen;
    public void OnColliderDamage() => colliderGreatPunch.Entity.Active |= isGreatPunch;
    public void OffColliderDamage() => colliderGreatPunch.Entity.Active &= !isGreatPunch;

    public void SummonChong()
    {
        if (currentHealth <= 0)
            return;
        switch ((BellSkill)currentSkill)
        {
            case BellSkill.Explode:
                Roll(1);
                Roll(-1);
                smokeDark.Active = true;
                EffectController.Instance.RungDat(Shakes.Strong);
                break;
            case BellSkill.GreatPunch:
                // Armed like the others: it would otherwise hurt with what its last use left.
                Call(chuongParticle, bellSummonTransform[0].Position).Transform.Scale = new Vector3(BurstScale);
                EffectController.Instance.RungDat(Shakes.Strong);
                break;
            default:
                if (isSummonChuongDo)
                    SummonChuongDo();
                else
                    Call(ChongMoc, UnderHero).Transform.Scale = new Vector3(Rng.Float(0.8f, 1.2f) * AnySide, Rng.Float(0.8f, 1.2f), 1);
                break;
        }
    }

    public void SummonChongX5()
    {
        if (currentHealth <= 0)
            return;
        if (currentSkill == (int)BellSkill.DashSmash)
            Run(BurstsAhead());
        else if (!isSummonChuongDo)
            Call(ChongMocX5, UnderHero);
        else
        {
            SummonChuongDo();
            if (currentChuongDo == 3)
                CallLater(nameof(SummonChuongDo), 0.3f);
        }
    }

    public void SummonChuongDo()
    {
        var isRight = currentChuongDo is 0 or 3;
        var place = new Vector3(Hero.Transform.Position.X + (isRight ? 2 : -2), chuongDoSummon.Position.Y, 0);
        Call(chuongDo, place).Transform.Angles = new Vector3(0, isRight ? -180 : 0, 0);
        currentChuongDo++;
    }

    private Vector3 UnderHero => new(Hero.Transform.Position.X, Place.Y - 1, 0);

    private IEnumerator<Wait> BurstsAhead()
    {
        for (var i = 0; i < Bursts; i++)
        {
            Call(chuongParticle, bellSummonTransform[i].Position).Transform.Scale = new Vector3(BurstScale + BurstGrowth * i);
            EffectController.Instance.RungDat(Shakes.Light);
            yield return Wait.Seconds(timeWaitChuong);
        }
    }

    private void Roll(int side)
    {
        var bell = Pool.Spawn(danBanChuong, Place - new Vector3(0, 0.8f, 0)).Need<DanBell>();
        Arm(bell.colliderDamage!);
        bell.direction = new Vector2(side, 0);
    }

    // ---- shut in his bell nothing hurts him ----

    protected override bool IsShut => isHoaChuong;

    /// <summary>Not even what the other bosses feel: a perfect hit, or one at the head.</summary>
    public override void TakeDamage(int damage)
    {
        if (!Deflects())
            base.TakeDamage(damage);
    }

    // ---- charge and death ----

    protected override void ForgetSkills()
    {
        colliderGreatPunch.SetDisable();
        SwapBackCollider();
    }

    public override void SetSkillTuObjectActive()
    {
        Log.Info("skill tu", this);
        base.SetSkillTuObjectActive();
    }

    public override void DieDifferent()
    {
        base.DieDifferent();
        SwapBackCollider();
    }
}
