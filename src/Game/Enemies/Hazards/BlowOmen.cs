namespace Duskfable.Game;

/// <summary>
/// Announces a blow of the body: it looks ahead in the figure's movement to the moment that strikes, so that both always agree, also when
/// ice holds him up.
/// </summary>
public class BlowOmen : Omen
{
    /// <summary>Before his fight begins he only threatens: nothing is announced then.</summary>
    public ArenaBoss boss;
    public Animator animator;
    /// <summary>The movement, and what it calls when it strikes.</summary>
    public string clip = "", moment = "Attack";
    /// <summary>Which of its strikes, counted from 0; -1 announces them all.</summary>
    public int strike = -1;
    /// <summary>He leaps or lunges, and strikes where that ends, not where he is.</summary>
    public bool leaps;
    /// <summary>He turns to the hero only when he strikes: his mark has turned before.</summary>
    public bool turns;
    /// <summary>Strikes up, but only when somebody hangs over him.</summary>
    public bool isAbove;
    /// <summary>A box that strikes when this is over, for what the movement doesn't arm by itself.</summary>
    public Entity? blow;
    /// <summary>How fast and how long he lunges first.</summary>
    public (float Speed, float Seconds) lunge;
    /// <summary>He leaps as far as the hero is away.</summary>
    public bool leapsAtHero;

    private const float LastMoment = 0.03f;
    /// <summary>Who comes over his head later than so many seconds before the blow couldn't leave any more: he is let go.</summary>
    private const float TooLate = 0.35f;

    private static readonly string[] Lunges = ["Dash", "DashSmall"];

    /// <summary>So far before him it begins.</summary>
    private float? _ahead;

    protected override float Begin() => 0;

    protected override void Frame()
    {
        var before = Left;
        base.Frame();
        // Its time was up; whoever was interrupted had some left.
        if (blow is not null && before > 0 && before <= LastMoment && (Left == 0 || Left > before))
            blow.Active = true;
    }

    /// <summary>By now he has turned, if he does so in this frame.</summary>
    protected override void LateFrame()
    {
        if (Left > 0)
            Turn(turns || animator.Until(nameof(boss.SetLookTarget)) is > 0 and var turn && turn < animator.Until(moment, strike));
    }

    protected override float Remaining()
    {
        if (boss.isEnemyWaitUpdate || animator.Playing != clip || animator.Until(moment, strike) is not (> 0 and var left) || left > seconds)
            return 0;
        if (Left == 0 && isAbove && (left < TooLate || !boss.IsHeroOverhead))
            return 0;
        if (leaps)
            picture.LocalPosition = new Vector3(WayBefore(left), -Math.Max(0, boss.HeightOverGround), 0);
        return left;
    }

    /// <summary>Whoever will still turn before he strikes is marked on the hero's side, not on that where he looks now.</summary>
    private void Turn(bool toHero)
    {
        _ahead ??= Transform.LocalPosition.X;
        var isBehind = toHero && boss.IsHeroOnLeft == boss.LooksRight;
        Transform.LocalPosition = Transform.LocalPosition with { X = isBehind ? -_ahead.Value : _ahead.Value };
        Transform.LocalAngles = Transform.LocalAngles with { Y = isBehind ? 180 : 0 };
    }

    /// <summary>The lunge is still to come, or under way.</summary>
    private float WayBefore(float blow)
    {
        foreach (var moment in Lunges)
        {
            if (animator.Until(moment) is > 0 and var start && start < blow)
                return WayToCome(blow - start);
        }
        return boss.WayWithin(blow);
    }

    private float WayToCome(float time)
    {
        if (leapsAtHero)
            return boss.WayToHero;
        var way = lunge.Speed * Math.Min(lunge.Seconds, time);
        return boss.Present is { stopsAtHero: true } ? way * boss.LungeSide : way;
    }
}
