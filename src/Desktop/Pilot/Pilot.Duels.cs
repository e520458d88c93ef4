using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>
/// Against a boss he thinks less than a second ahead: he steps out of each marked place or leaps over it, and strikes when he is safe.
/// </summary>
internal sealed partial class Pilot
{
    /// <summary>Seconds: how far he thinks ahead, and what a cut and a turn take.</summary>
    private const float Ahead = 0.9f, ForACut = 0.5f, ATurn = 0.1f;
    private const float Tick = 0.04f;
    private const float Pace = 7.3f;
    /// <summary>Seconds for which a leap lifts him.</summary>
    private const float Lift = 0.2f;
    private const float HalfBody = 0.5f;
    private const float BodyHeight = 2.2f;
    /// <summary>Beyond somebody's body.</summary>
    private const float ArmsLength = 1;

    /// <summary>How many seconds late he notices a mark, and for how many frames he sticks to a way out.</summary>
    public (float Notice, int Resolve) Reflexes { get; set; } = (0.2f, 6);

    private int _decidesAt, _wayOut;
    /// <summary>The way off a plank.</summary>
    private int _down;
    /// <summary>Frames before a boss who is awake.</summary>
    private int _duel;

    private bool Duel()
    {
        const float inside = 1;
        if (Array.Find(Seen.All<ArenaBoss>(), boss => boss is { isAlreadyDie: false, isEnemyWaitUpdate: false }) is not { } boss
            || Place.X < boss.boOutL.X + inside)
            return false;
        _duel++;
        See(boss);
        var inwards = Place.X < (boss.boOutL.X + boss.boOutR.X) / 2 ? 1 : -1;
        // At a wall he would only hang; and from a plank he reaches nobody: he leaves it on the side of the middle.
        if (Hero.WallTouch && !Hero.IsGrounded)
            Walk(inwards);
        else if (Hero.IsGrounded && Place.Y - Feet > boss.boOutL.Y + Jump)
            Walk(_down = _down == 0 ? inwards : _down);
        else
        {
            _down = 0;
            if (_frame < _decidesAt)
                Walk(_wayOut);
            else
                Decide(boss);
        }
        return true;
    }

    private void Decide(ArenaBoss boss)
    {
        if (CutsFlame())
            return;
        var goal = Prey(boss);
        var across = goal.Centre.X - Place.X;
        var side = across < 0 ? -1 : 1;
        var (way, leaps, safe) = (0, false, Safe(boss, 0, leaps: false));
        if (safe < Ahead)
        {
            for (var other = -1; other <= 1; other++)
            {
                Consider(other, leap: false);
                Consider(other, leap: true);
            }
            _decidesAt = _frame + Reflexes.Resolve;
        }
        else if (MathF.Abs(across) - goal.Size.X / 2 > ArmsLength && Safe(boss, side, leaps: false) >= Ahead)
            way = side;
        _wayOut = way;
        if (leaps)
            Tap(Keys.A);
        // In the air he would hang over the boss, and there it is dangerous.
        if (way != 0 || leaps || !Hero.IsGrounded || Math.Min(safe, _windUp) < ForACut)
            Walk(way);
        // Whoever stands in its middle strikes it either way, and would only tread on the spot.
        else if (Hero.PlayerLooksRight == side > 0 || MathF.Abs(across) < Math.Min(HalfBody, goal.Size.X / 4))
        {
            Walk(0);
            Tap(Keys.S);
        }
        else if (boss.isTuSkillChung)
            // What feeds a charge must fall, also where it hangs among thorns: he makes room for the step that turns him.
            Walk(Array.Find([side, -side], to => Safe(boss, to, leaps: false, Tick) >= ForACut));
        else
            Walk(Safe(boss, side, leaps: false) > ATurn ? side : 0);

        // Rather on his feet, towards the boss, and not into a corner.
        void Consider(int other, bool leap)
        {
            const float effort = 0.12f;
            const float corner = 4;
            var room = other < 0 ? Place.X - boss.boOutL.X : boss.boOutR.X - Place.X;
            var time = Safe(boss, other, leap) + (other == side ? effort / 2 : 0) - (leap ? effort : 0) - (other != 0 && room < corner ? effort / 4 : 0);
            if (time > safe)
                (way, leaps, safe) = (other, leap, time);
        }
    }

    /// <summary>Its touch is his end, and whoever runs from it has it at his back: one cut sends a stolen flame home.</summary>
    private bool CutsFlame()
    {
        const float blade = 1;
        const float reach = 1.7f;
        foreach (var flame in Seen.All<OrochiSoul>())
        {
            var way = flame.Transform.Position.Flat() - Place;
            var side = way.X < 0 ? -1 : 1;
            if (flame.EnemyDead || Vector2.Distance(way, new Vector2(side * blade, 0)) > reach)
                continue;
            if (Hero.PlayerLooksRight != side > 0)
                Walk(side);
            else
            {
                Walk(0);
                Tap(Keys.S);
            }
            return true;
        }
        return false;
    }

    /// <summary>The boss, or his lantern while he gathers power; but first any small one at hand.</summary>
    private static Bounds Prey(ArenaBoss boss)
    {
        const float atHand = 2.4f;
        foreach (var other in Seen.All<EnemyBase>())
        {
            if (other != boss && other.currentHealth > 0 && (other is DamageTrigger || IsNear(other)))
                return other.GetDown<Collider>()!.Bounds;
        }
        return boss.enemyCollider.Bounds;

        static bool IsNear(Component thing) => Vector2.Distance(thing.Transform.Position.Flat(), Place) < atHand;
    }

    /// <summary>Seconds until something strikes him who walks that way for so long, as far as he thinks; the longer he would stay in it, the less.</summary>
    private float Safe(ArenaBoss boss, int way, bool leaps, float walks = Ahead)
    {
        const float fromWall = 0.7f;
        var (x, feet) = (Place.X, Place.Y - Feet);
        var arc = new Arc(Hero.myRigid2D.Velocity.Y, !Hero.IsGrounded);
        if (leaps)
            arc.Leap();
        var (first, within) = (Ahead, 0f);
        for (var t = 0f; t < Ahead; t += Tick)
        {
            if (_dangers.Exists(danger => danger.Meets(x, feet, t)))
            {
                first = Math.Min(first, t);
                within += Tick;
            }
            if (t < walks)
                x = Math.Clamp(x + way * Pace * Tick, boss.boOutL.X + fromWall, boss.boOutR.X - fromWall);
            if (arc.Flies)
                feet = arc.Go(feet, boss.boOutL.Y);
        }
        return first - within;
    }
}
