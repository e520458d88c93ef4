namespace Duskfable.Game;

/// <summary>
/// The blade boss ("cầm đao", with a blade in his hand): a combo with a gust in it, a row of explosions, a combo with three gusts, and copies
/// of himself that run the hero through. He goes through them in this order.
/// </summary>
public class Enemy_BossCamDao : ArenaBoss
{
    private const int GustBlow = 2;
    private const int LastBlow = 3;
    private const float FromAbove = -10;
    private const float FromBelow = 10;
    private const float FanAngle = 15;

    private const float BetweenClones = 0.75f;
    private const float FromWall = 2;
    private const int NearestClone = 4;
    private const int FarthestClone = 9;
    private const int CloneMovesBy = 2;
    private const int MostOnOneSide = 2;

    private const float BehindHero = 7.5f;
    private const int Rings = 3;

    /// <summary>A copy of the boss that knows only the two combos.</summary>
    public bool isBossClone;

    public BossSkill Combo1 = new("Combo1") { turnsAtDash = true };
    public BossSkill Skill2 = new("Skill2");
    public BossSkill Combo2 = new("Combo2");
    public BossSkill Skill1 = new("Skill1");

    /// <summary>What his blade hurts, facing right and left, and how each blow of the second combo turns it.</summary>
    public EnemyColliderDamage comboSlashRight, comboSlashLeft;
    public Vector3[] anglesCombo2Right = [], anglesCombo2Left = [];
    /// <summary>The leap with which a dash of the second combo follows its second blow.</summary>
    public float combo2DashSpeedJump = 14, combo2DashSpeedJumpDuration = 0.35f;
    /// <summary>How far a blow outside his skills reaches.</summary>
    public float meleeDistance = 4;
    /// <summary>The gust of wind ("gió"), and from where each combo sends it.</summary>
    public Entity projectileGio;
    public Transform GunHead, GunHead2;
    /// <summary>The copies: so many in one skill, never more than two in a row on one side.</summary>
    public Entity bossDaoClone;
    public int totalBossClone = 4;
    internal int randomLeftX, randomRightX, totalLeftClone, totalRightClone;
    public Entity explosionSkill;
    public Transform summonExplosionPoint;
    /// <summary>Explosions ("nổ"): their pace, how many make a row, and how far apart they are.</summary>
    public float timePerExplosion = 0.3f, distanceNo = 2.5f;
    public int totalExplosion = 5;
    /// <summary>Those that spread from the hero begin as two in one place: the share of his damage that each of them has.</summary>
    public float firstPairForce = 1;

    protected override void Created()
    {
        base.Created();
        Learn(Combo1, strikes: CutOrBlow);
        Learn(Skill2, strikes: Explode);
        Learn(Combo2, strikes: CutOrBlow, dashes: LeapAfterCuts);
        Learn(Skill1, strikes: () => Run(Clones()));
    }

    protected override bool Gathers => !isBossClone;
    protected override bool FreezesInCharge => true;
    protected override bool StrikesAfterCharge => false;

    public override void ChargeToAttack()
    {
        if (isBossClone)
            BeginNext(Combo1, Combo2);
        else
            BeginNext(Combo1, Skill2, Combo2, Skill1);
    }

    public override void BatDay() => Push();

    /// <summary>After its third blow he goes on as he stands.</summary>
    protected override bool TurnsNow => currentHit != LastBlow;

    // ---- his blade ----

    protected override void StrikePlainly() => StrikeAhead(meleeDistance, knocksDown: false);

    private void CutOrBlow()
    {
        if (currentHit == GustBlow)
            FireBullet();
        else if (Present == Combo2)
            Cut((LooksLeft ? anglesCombo2Left : anglesCombo2Right)[Math.Min(currentHit, GustBlow)]);
        else
            Cut(new Vector3(0, 0, currentHit == LastBlow ? FromBelow : FromAbove));
    }

    private void Cut(Vector3 turned)
    {
        var slash = LooksLeft ? comboSlashLeft : comboSlashRight;
        slash.Transform.LocalAngles = turned;
        slash.SetActive();
    }

    /// <summary>One gust, or a fan of them.</summary>
    public void FireBullet()
    {
        if (Present == Combo2)
            Blow(GunHead2, 0, FanAngle, -FanAngle);
        else if (Present == Combo1)
            Blow(GunHead, 0);
    }

    private void Blow(Transform from, params ReadOnlySpan<float> slants)
    {
        foreach (var slant in slants)
            Call(projectileGio, from.Position).Transform.LocalAngles = Facing with { Z = slant };
    }

    private void LeapAfterCuts()
    {
        if (currentHit == GustBlow)
            Lunge(combo2DashSpeedJump, combo2DashSpeedJumpDuration);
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
            var force = i == 0 ? firstPairForce : 1;
            ExplodeAt(x - distanceNo * i, force);
            ExplodeAt(x + distanceNo * i, force);
            yield return NextExplosion();
        }
    }

    private void ExplodeAt(float x, float force = 1)
    {
        var explosion = Call(explosionSkill, summonExplosionPoint.Position with { X = x }).GetDown<EnemyColliderDamage>(withInactive: true)!;
        explosion.damage = (int)(force * explosion.damage);
    }

    private Wait NextExplosion()
    {
        EffectController.Instance.RungDat(Shakes.Medium);
        return Wait.Seconds(timePerExplosion);
    }
}
