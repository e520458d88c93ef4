namespace Duskfable.Game;

/// <summary>
/// The giant ("khổng lồ"): three steps that shake the ground, and from the last one rocks march away, each larger than the one before. Then he
/// breathes fire, and begins again.
/// </summary>
public class Enemy_BossKhongLo : ArenaBoss
{
    private const int LastStomp = 2;
    private const int Rocks = 3;
    private const int MostTilt = 30;
    private const float RockDepth = 2;
    private const float FirstRock = 1.5f;
    private const float RocksGrow = 0.25f;
    private const float BetweenRocks = 0.1f;
    /// <summary>What his fire takes each time, as a share of a step.</summary>
    private const float FireForce = 0.1f;

    public BossSkill Skill1 = new("Combo2"), Skill2 = new("Combo3");

    /// <summary>What a step throws up, and what marches; both come from where their templates stand.</summary>
    public Entity rockVfx, darkRockVfx;
    /// <summary>What a step hurts, and the last one, which is larger.</summary>
    public Entity ColliderSkill1Dmg, ColliderSkill1DmgTo;
    public float distanceRock = 3;
    /// <summary>Breathes fire ("phun lửa").</summary>
    public Entity phunLua, luaCollider;

    protected override void Created()
    {
        base.Created();
        Learn(Skill1, strikes: Stomp);
        Learn(Skill2, strikes: () => phunLua.Active = luaCollider.Active = true);
        luaCollider.Need<EnemyColliderDamage>().force = FireForce;
    }

    protected override float StopMargin => 4;
    protected override bool FreezesInCharge => true;
    protected override bool OpenWhenBroken => true;

    /// <summary>Nothing takes his body away.</summary>
    public override void SwapCollider() { }

    public override void ChargeToAttack() => BeginNext(Skill1, Skill2);

    private void Stomp()
    {
        if (currentHit == LastStomp)
        {
            ColliderSkill1DmgTo.Active = true;
            SummonRock();
            return;
        }
        ColliderSkill1Dmg.Active = true;
        Pool.Spawn(rockVfx, rockVfx.Transform.Position, rockVfx.Transform.Rotation);
    }

    /// <summary>Rocks march away from him.</summary>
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
}
