using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>
/// Against a boss he plays each of his next moves through in his head, for a good second, takes the one that costs him least, and strikes
/// when nothing comes.
/// </summary>
internal sealed partial class Pilot
{
    private enum Move { Go, Leap, LeapTwice, LeapAgain, LeapLater, LeapTwiceLater, Dash, Cut }

    private const float Ahead = 1.16f;
    private const float Tick = 0.04f;
    private const float Pace = 7.3f;
    private const float Lift = 0.2f;
    /// <summary>Seconds between two leaps, and until one that can wait.</summary>
    private const float SecondLeap = 0.28f;
    private const float HalfBody = 0.5f;
    private const float BodyHeight = 2.2f;
    private const float ArmsLength = 1.2f;
    /// <summary>Nobody begins a cut when he is about to be struck.</summary>
    private const float BeforeBlow = 0.5f;
    /// <summary>Frames for which a jump is held.</summary>
    private const int Held = 10;

    private int _busyUntil, _leapUntil, _secondLeapAt, _leaps, _step;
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
        // At a wall he would only hang.
        if (Hero.WallTouch && !Hero.IsGrounded)
        {
            Hold(Keys.A, false);
            _leapUntil = _secondLeapAt = _busyUntil = 0;
            Walk(Place.X < (boss.boOutL.X + boss.boOutR.X) / 2 ? 1 : -1);
            return true;
        }
        See(boss);
        GoOnLeaping();
        // From a plank he reaches nobody: he leaves it on the side of the middle.
        if (Hero.IsGrounded && Place.Y - Feet > boss.boOutL.Y + Jump)
        {
            if (_down == 0)
                _down = Place.X < (boss.boOutL.X + boss.boOutR.X) / 2 ? 1 : -1;
            Walk(_down);
            return true;
        }
        _down = 0;
        if (_frame < _busyUntil)
            Walk(_step);
        else if (!CutsSmallOnes(boss))
            Decide(boss);
        return true;
    }

    private void GoOnLeaping()
    {
        if (Hero.IsGrounded)
            _leaps = 2;
        // A key that was pressed in vain must be let go first.
        if (Hero.IsGrounded && _leapUntil - _frame is > 0 and < Held - 3)
            _leapUntil = _secondLeapAt = _busyUntil = 0;
        Hold(Keys.A, _frame < _leapUntil);
        if (_secondLeapAt == 0 || _frame < _secondLeapAt)
            return;
        _secondLeapAt = 0;
        Leap(0);
    }

    private void Leap(int leapsLeft)
    {
        _leaps = leapsLeft;
        _leapUntil = _frame + Held;
        Hold(Keys.A, true);
    }

    /// <summary>Who comes near is cut down, and a stolen flame sent home; but not what bursts.</summary>
    private bool CutsSmallOnes(ArenaBoss boss)
    {
        const float near = 2.6f;
        const float deadly = 3.4f;
        const float level = 1.5f;
        Vector2? way = null;
        foreach (var other in Seen.All<EnemyBase>())
        {
            if (other != boss && other.currentHealth > 0 && other is not (DamageTrigger or Enemy_DemonDog) && _windUp > BeforeBlow)
                Consider(other.Transform, near);
        }
        foreach (var flame in Seen.All<OrochiSoul>())
        {
            if (!flame.EnemyDead)
                Consider(flame.Transform, deadly);
        }
        if (way is not { } there)
            return false;
        var side = MathF.Sign(there.X);
        Walk(Hero.PlayerLooksRight == side > 0 ? 0 : side);
        if (Hero.PlayerLooksRight == side > 0)
            Tap(Keys.S);
        return true;

        void Consider(Transform thing, float reach)
        {
            var gap = thing.Position.Flat() - Place;
            if (MathF.Abs(gap.X) < reach && MathF.Abs(gap.Y) < Math.Max(level, reach - 1))
                way = gap;
        }
    }

    // ---- the choice ----

    private void Decide(ArenaBoss boss)
    {
        const float bearable = 20;
        // While he gathers power only his lantern can be struck.
        var goal = boss.isTuSkillChung && Scene.First<DamageTrigger>() is { } lantern ? lantern.Need<Collider>().Bounds : boss.enemyCollider.Bounds;
        var side = goal.Centre.X < Place.X ? -1 : 1;
        var gap = MathF.Abs(goal.Centre.X - Place.X) - goal.Size.X / 2;
        var looks = Hero.PlayerLooksRight == side > 0;
        var (best, least) = ((Way: 0, Move: Move.Go), Cost(boss, goal, 0, Move.Go));
        if (looks && gap < ArmsLength && _windUp > BeforeBlow)
            Try(0, Move.Cut, -9);
        if (Hero.IsGrounded)
        {
            Try(0, Move.LeapLater, 2.5f);
            Try(0, Move.LeapTwiceLater, 4.5f);
        }
        for (var way = -1; way <= 1; way++)
        {
            if (way != 0)
                Try(way, Move.Go, 0.4f);
            if (Hero.IsGrounded)
            {
                Try(way, Move.Leap, 3);
                Try(way, Move.LeapTwice, 5);
            }
            else if (_leaps > 0)
                Try(way, Move.LeapAgain, 2);
            if (way != 0 && Hero.timeToDash <= Time.Now)
                Try(way, Move.Dash, 10);
        }
        Do(best.Way, best.Move);
        if (best.Way != 0 || best.Move is not (Move.Go or Move.LeapLater or Move.LeapTwiceLater) || gap > ThrowReach)
            return;
        if (looks && Hero.IsGrounded && gap > ArmsLength)
            Tap(Keys.S);
        else if (!looks && best.Move == Move.Go && Cost(boss, goal, side, Move.Go) < least + bearable)
            Walk(side);

        void Try(int way, Move move, float price)
        {
            var cost = price + Cost(boss, goal, way, move);
            if (cost < least)
                (best, least) = ((way, move), cost);
        }
    }

    private void Do(int way, Move move)
    {
        const int briefly = 4;
        const int cut = 15;
        const int dash = 12;
        const int second = 14;
        _step = way;
        Walk(way);
        _busyUntil = _frame + 2;
        switch (move)
        {
            case Move.Leap or Move.LeapAgain:
                Leap(move == Move.Leap ? 1 : 0);
                _busyUntil = _frame + briefly;
                break;
            case Move.LeapTwice:
                Leap(1);
                _secondLeapAt = _frame + second;
                _busyUntil = _secondLeapAt + 1;
                break;
            case Move.Dash when Hero.PlayerLooksRight == way > 0:
                Tap(Keys.D);
                _busyUntil = _frame + dash;
                break;
            case Move.Cut:
                Tap(Keys.S);
                _busyUntil = _frame + cut;
                // It gives him a new leap.
                _leaps = Math.Max(_leaps, 1);
                break;
        }
    }

    /// <summary>What would strike him on that way, and how far it would bring him from whom he is after.</summary>
    private float Cost(ArenaBoss boss, Bounds goal, int way, Move move)
    {
        const float outOfDanger = 0.7f;
        const float longer = 2;
        const float corner = 3.5f;
        const float farthest = 12;
        const float never = float.PositiveInfinity;
        const float perUnit = 1.6f;
        var floor = boss.boOutL.Y;
        var (x, y) = (Place.X, Place.Y - Feet);
        var arc = new Arc(Hero.myRigid2D.Velocity.Y, !Hero.IsGrounded);
        var (first, second) = move switch
        {
            Move.Leap or Move.LeapAgain => (0, never),
            Move.LeapTwice => (0, SecondLeap),
            Move.LeapLater => (SecondLeap, never),
            Move.LeapTwiceLater => (SecondLeap, 2 * SecondLeap),
            _ => (never, never),
        };
        var dashes = move == Move.Dash ? Hero.dashTime : 0;
        var cuts = move == Move.Cut ? Hero.chemTime : 0;
        var cost = 0f;
        Span<bool> struck = stackalloc bool[_dangers.Count];
        for (var t = 0f; t < Ahead; t += Tick)
        {
            if (dashes > 0)
            {
                dashes -= Tick;
                x += way * Hero.dashSpeed * Tick;
                continue;
            }
            if (cuts > 0)
                cuts -= Tick;
            else if (t < outOfDanger || arc.Flies)
                x += way * Pace * Tick;
            if (t >= first)
            {
                arc.Leap();
                (first, second) = (second, never);
            }
            if (arc.Flies && cuts <= 0)
                y = arc.Go(y, floor);
            x = Math.Clamp(x, boss.boOutL.X + HalfBody, boss.boOutR.X - HalfBody);
            for (var i = 0; i < _dangers.Count; i++)
            {
                if (!_dangers[i].Meets(x, y, t))
                    continue;
                // Once in it, the sooner out of it the better.
                cost += struck[i] ? longer : _dangers[i].Weight;
                struck[i] = true;
            }
        }
        var cornered = Math.Max(0, corner - Math.Min(x - boss.boOutL.X, boss.boOutR.X - x));
        var away = Math.Max(0, MathF.Abs(goal.Centre.X - x) - goal.Size.X / 2 - HalfBody);
        return cost + 2 * cornered + perUnit * Math.Min(away, farthest);
    }
}
