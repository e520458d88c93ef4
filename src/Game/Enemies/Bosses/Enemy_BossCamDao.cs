namespace Duskfable.Game;

/// <summary>
/// The blade boss ("cầm đao", with a blade in his hand): a combo with a gust in it, a row of explosions, a combo with three gusts, and copies
/// of himself that run the hero through. He goes through them in this order.
/// </summary>
public class Enemy_BossCamDao : ArenaBoss
{
    private const int GustBlow = 2;

    private const float BetweenClones = 0.75f;
    private const float FromWall = 2;
    private const int NearestClone = 4;
    private const int FarthestClone = 9;
    private const int CloneMovesBy = 2;
    private const int MostOnOneSide = 2;

    private const float BehindHero = 7.5f;
    private const int Rings = 3;

    /// <summary>How each blow of the two combos is turned, and the gusts of each.</summary>
    private static readonly float[] Cuts = [-10, -10, 0, 10], WideCuts = [-15, 15, 0, 0], OneGust = [0], Fan = [0, 15, -15];

    /// <summary>A copy of the boss that knows only the two combos.</summary>
    public bool isBossClone;

    public BossSkill Gust = new("Combo1") { stopsAtHero = true };
    public BossSkill Bursts = new("Skill2");
    public BossSkill Gusts = new("Combo2") { stopsAtHero = true };
    public BossSkill Dolls = new("Skill1");

    /// <summary>What his blade hurts.</summary>
    public Entity slash;
    /// <summary>The gust of wind ("gió"), and from where it comes.</summary>
    public Entity projectileGio;
    public Transform GunHead;
    /// <summary>The copies: so many in one skill, never more than two in a row on one side.</summary>
    public Entity bossDaoClone;
    public int totalBossClone = 4;
    internal int randomLeftX, randomRightX, totalLeftClone, totalRightClone;
    public Entity explosionSkill;
    public Transform summonExplosionPoint;
    /// <summary>Explosions ("nổ"): their pace, how many make a row, and how far apart they are.</summary>
    public float timePerExplosion = 0.3f, distanceNo = 2.5f;
    public int totalExplosion = 5;

    protected override void Created()
    {
        base.Created();
        Learn(Gust, strikes: () => CutOrBlow(Cuts, OneGust));
        Learn(Bursts, strikes: Explode);
        Learn(Gusts, strikes: () => CutOrBlow(WideCuts, Fan));
        Learn(Dolls, strikes: () => Run(Clones()));
    }

    protected override bool Gathers => !isBossClone;
    protected override bool FreezesInCharge => true;
    protected override bool StrikesAfterCharge => false;

    public override void ChargeToAttack()
    {
        if (isBossClone)
            BeginNext(Gust, Gusts);
        else
            BeginNext(Gust, Bursts, Gusts, Dolls);
    }

    public override void BatDay() => Push();

    // ---- his blade ----

    private void CutOrBlow(float[] cuts, float[] gusts)
    {
        if (currentHit != GustBlow)
        {
            slash.Transform.LocalAngles = new Vector3(0, 0, cuts[currentHit]);
            slash.Active = true;
            return;
        }
        foreach (var slant in gusts)
            Call(projectileGio, GunHead.Position).Transform.LocalAngles = Facing with { Z = slant };
    }

    /// <summary>His small steps lead past whoever stands at his feet, too.</summary>
    public override void DashSmall()
    {
        if (Present is { dashSmall: var (speed, seconds) })
            Lunge(speed, seconds);
    }

    // ---- his copies ----

    private IEnumerator<Wait> Clones()
    {
        for (var left = totalBossClone; left > 0; left--)
        {
            SummonClone(IsNextOnRight());
            yield return Wait.Seconds(BetweenClones);
        }
    }

    private bool IsNextOnRight() =>
        totalLeftClone == MostOnOneSide || totalRightClone != MostOnOneSide && Rng.Int(0, 2) == 1;

    private void SummonClone(bool onRight)
    {
        var hero = Hero.Transform.Position;
        var x = onRight ? hero.X + Offset(ref randomRightX) : hero.X - Offset(ref randomLeftX);
        var place = new Vector3(Inside(x, FromWall), Transform.Position.Y, hero.Z);
        var clone = Call(bossDaoClone, place).Need<BossDaoCloneAttack>();
        clone.Transform.LocalAngles = new Vector3(0, onRight ? 180 : 0, 0);
        clone.PlayAudioXuatHien();
        Log.Info($"Spawn {(onRight ? "Right" : "Left")} : {place} , {hero}", this);
        totalRightClone = onRight ? totalRightClone + 1 : 0;
        totalLeftClone = onRight ? 0 : totalLeftClone + 1;
    }

    /// <summary>Not where the last one on that side stood.</summary>
    private static int Offset(ref int last)
    {
        var offset = Rng.Int(NearestClone, FarthestClone + 1);
        if (offset == last || offset == last - 1)
            offset -= CloneMovesBy;
        return last = offset;
    }

    // ---- explosions ----

    private void Explode()
    {
        var hero = Hero.Transform.Position.X;
        Run(Rng.Int(0, 3) switch
        {
            0 => Row(summonExplosionPoint.Position.X, dir.X),
            1 => Row(hero + BehindHero * dir.X, -dir.X),
            _ => Spread(hero),
        });
    }

    /// <summary>One after the other: away from him, or from behind the hero towards him.</summary>
    private IEnumerator<Wait> Row(float x, float way)
    {
        for (var i = 0; i < totalExplosion; i++)
        {
            ExplodeAt(x + way * distanceNo * i);
            yield return NextExplosion();
        }
    }

    /// <summary>Strikes to both sides of where the hero stood.</summary>
    private IEnumerator<Wait> Spread(float x)
    {
        for (var i = 0; i < Rings; i++)
        {
            // At first both are in one place, and share one blow.
            var share = i == 0 ? 2 : 1;
            ExplodeAt(x - distanceNo * i).damage /= share;
            ExplodeAt(x + distanceNo * i).damage /= share;
            yield return NextExplosion();
        }
    }

    private EnemyColliderDamage ExplodeAt(float x) =>
        Call(explosionSkill, summonExplosionPoint.Position with { X = x }).GetDown<EnemyColliderDamage>(withInactive: true)!;

    private Wait NextExplosion()
    {
        EffectController.Instance.RungDat(Shakes.Medium);
        return Wait.Seconds(timePerExplosion);
    }
}
