namespace Duskfable.Game;

/// <summary>
/// The giant ("khổng lồ"): three steps that shake the ground, and from the last one rocks march away, each larger than the one before. Then he
/// breathes fire, and begins again.
/// </summary>
public class Enemy_BossKhongLo : ArenaBoss
{
    public enum BossKhongLoSkill { Skill1, Skill2 }

    private const int LastStomp = 2;
    private const int Rocks = 3;
    private const int BreathShare = 10;
    private const int MostTilt = 30;
    private const float RockDepth = 2;
    private const float FirstRock = 1.5f;
    private const float RocksGrow = 0.25f;
    private const float BetweenRocks = 0.1f;

    public float skill1Duration = 3, skill1DashTime = 0.35f, skill1DashSpeed = 14, skill2Duration = 3;
    /// <summary>The steps, or the fire, are under way.</summary>
    public bool isSkill1, isSkill2;
    /// <summary>What a step throws up, and what marches; both come from where their templates stand.</summary>
    public Entity rockVfx, darkRockVfx;
    /// <summary>What a step hurts, and the last one, which is larger.</summary>
    public Entity ColliderSkill1Dmg, ColliderSkill1DmgTo;
    public float distanceRock = 3;
    /// <summary>Breathes fire ("phun lửa").</summary>
    public Entity phunLua, luaCollider;
    public float attackRange = 12;

    protected override float StopMargin => 4;
    protected override bool FreezesInCharge => true;
    protected override bool OpenWhenBroken => true;

    protected override void Started()
    {
        base.Started();
        luaCollider.Need<EnemyColliderDamage>().damage = enemyDamage / BreathShare;
    }

    // ---- his skills ----

    public override void ChargeToAttack()
    {
        if (IsHeroWithin(attackRange))
            Begin((BossKhongLoSkill)currentSkill == BossKhongLoSkill.Skill1 ? Steps() : Fire());
    }

    private IEnumerator<Wait> Steps() => Skill("Combo2", skill1Duration, on => isSkill1 = on, () => currentSkill = (int)BossKhongLoSkill.Skill2);

    private IEnumerator<Wait> Fire() => Skill("Combo3", skill2Duration, on => isSkill2 = on, () => currentSkill = (int)BossKhongLoSkill.Skill1);

    // ---- what his movements call ----

    public void Attack()
    {
        if (isSkill1)
            Stomp();
        else if (isSkill2)
            phunLua.Active = luaCollider.Active = true;
    }

    /// <summary>Half beaten, he sends rocks off with each step.</summary>
    private void Stomp()
    {
        if (currentHit == LastStomp || IsHalfBeaten)
            SummonRock();
        if (currentHit == LastStomp)
            ColliderSkill1DmgTo.Active = true;
        else
        {
            ColliderSkill1Dmg.Active = true;
            Pool.Spawn(rockVfx, rockVfx.Transform.Position, rockVfx.Transform.Rotation);
        }
        currentHit++;
    }

    public void Dash()
    {
        if (isSkill1)
            Lunge(skill1DashSpeed, skill1DashTime);
    }

    public void SetLookTarget() => SetLookTargetBoss();

    /// <summary>They march away from him.</summary>
    public void SummonRock() => Run(SummonRockCour());

    private IEnumerator<Wait> SummonRockCour()
    {
        var place = darkRockVfx.Transform.Position with { Z = RockDepth };
        for (var i = 0; i < Rocks; i++)
        {
            place.X += LooksLeft ? -distanceRock : distanceRock;
            var rock = Call(darkRockVfx, place);
            rock.Transform.Scale = new Vector3(FirstRock + RocksGrow * i);
            // No two are alike: one is mirrored, one leans.
            rock.Child(0).Transform.LocalAngles = Rng.Int(0, 2) == 1 ? new Vector3(0, 180, 0) : new Vector3(0, 0, Rng.Int(0, MostTilt));
            EffectController.Instance.RungDat(Shakes.Light);
            yield return Wait.Seconds(BetweenRocks);
            Log.Info("spam", this);
        }
    }

    // ---- the charge ----

    protected override void ForgetSkills()
    {
        isSkill1 = isSkill2 = false;
        luaCollider.Active = ColliderSkill1Dmg.Active = ColliderSkill1DmgTo.Active = false;
    }
}
