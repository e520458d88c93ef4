using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>
/// Somebody who reads a boss: he sees him wind up, and each mark a moment after it shows; he thinks less than a second ahead, steps out of its
/// place or leaps over it, and strikes when he is safe.
/// </summary>
internal sealed class BossReader(Hands hands, ArenaBoss boss)
{
    /// <summary>Seconds: until he notices a mark, for which its blow lasts, how far he thinks ahead, and what he needs for a cut.</summary>
    private const float Notice = 0.2f, Lasts = 0.3f, Ahead = 0.9f, Tick = 0.05f, Cut = 0.5f;
    /// <summary>Units: of the hero, how fast he runs, from a wall, a blade's reach beyond a body, and how near small ones may come.</summary>
    private const float HalfBody = 0.6f, BodyHeight = 2.2f, Feet = 1.15f, Pace = 7.3f, FromWall = 0.7f, BladeReach = 1, SmallReach = 2.4f;
    /// <summary>A full jump is held so long: in seconds, and in frames.</summary>
    private const float Lift = 0.2f;
    private const int FullJump = 10;

    /// <summary>A place that hurts for a while, in seconds from now, and how fast it moves.</summary>
    private readonly record struct Danger(Vector2 Min, Vector2 Max, float Speed, float From, float Until)
    {
        public bool Meets(float x, float feet, float t) => t >= From && t <= Until
            && x + HalfBody > Min.X + Speed * t && x - HalfBody < Max.X + Speed * t && feet + BodyHeight > Min.Y && feet < Max.Y;
    }

    private readonly List<Danger> _dangers = [];
    /// <summary>Marks whose blows have just come.</summary>
    private readonly Dictionary<Omen, (Danger Place, float Strikes)> _marks = [];
    private readonly Dictionary<Component, float> _places = [];
    private readonly List<Omen> _over = [];
    /// <summary>Seconds until the boss's movement strikes.</summary>
    private float _windUp;

    private static NinjaMovementScript Hero => NinjaMovementScript.Instance;
    private static Vector2 Place => Hero.Transform.Position.Flat();

    public void Steer()
    {
        _dangers.Clear();
        SeeMarks();
        SeeThings();
        var goal = Goal();
        var across = goal.Centre.X - Place.X;
        var side = across < 0 ? -1 : 1;
        var isNear = MathF.Abs(across) - goal.Size.X / 2 < BladeReach;
        var (way, leaps, until) = (0, false, Safe(0, leaps: false));
        if (until < Ahead)
            for (var other = -1; other <= 1; other++)
            {
                Consider(other, false);
                Consider(other, true);
            }
        else if (!isNear && Safe(side, leaps: false) >= Ahead)
            way = side;
        if (leaps)
            hands.Tap(Keys.A, FullJump);
        if (way == 0 && !leaps && until > Cut && _windUp > Cut && (Hero.PlayerLooksRight == side > 0 || Safe(side, leaps: false) > Cut))
            hands.Strike(side);
        else
            hands.Walk(way);

        // Rather on his feet, and towards the boss.
        void Consider(int other, bool leap)
        {
            const float clearly = 0.12f;
            var safe = Safe(other, leap) - (leap ? clearly : 0) + (other == side ? clearly / 2 : 0);
            if (safe > until)
                (way, leaps, until) = (other, leap, safe);
        }
    }

    /// <summary>The boss; his lantern while he gathers power; but first any small one at hand.</summary>
    private Bounds Goal()
    {
        foreach (var other in Scene.All<EnemyBase>())
            if (other != boss && other.currentHealth > 0 && (other is DamageTrigger || Vector2.Distance(other.Transform.Position.Flat(), Place) < SmallReach))
                return other.GetDown<Collider>()!.Bounds;
        foreach (var flame in Scene.All<OrochiSoul>())
            if (!flame.EnemyDead && Vector2.Distance(flame.Transform.Position.Flat(), Place) < SmallReach)
                return flame.Need<Collider>().Bounds;
        return boss.enemyCollider.Bounds;
    }

    /// <summary>Seconds until something strikes him on that way, as far as he thinks; the longer he would stay in it, the less.</summary>
    private float Safe(int way, bool leaps)
    {
        var floor = boss.boOutL.Y;
        var (x, feet, rise, lift) = (Place.X, Place.Y - Feet, Hero.myRigid2D.Velocity.Y, leaps ? Lift : 0);
        var flies = leaps || !Hero.IsGrounded;
        var (first, within) = (Ahead, 0f);
        for (var t = 0f; t < Ahead; t += Tick)
        {
            foreach (var danger in _dangers)
                if (danger.Meets(x, feet, t))
                {
                    first = Math.Min(first, t);
                    within += Tick;
                    break;
                }
            x = Math.Clamp(x + way * Pace * Tick, boss.boOutL.X + FromWall, boss.boOutR.X - FromWall);
            if (!flies)
                continue;
            rise = lift > 0 ? Hero.JumpForce : rise + Physics.Gravity.Y * Hero.gravityScalef * Tick;
            lift -= Tick;
            feet = Math.Max(floor, feet + rise * Tick);
            flies = feet > floor;
        }
        return first - within;
    }

    // ---- what he sees ----

    private void SeeMarks()
    {
        const float low = 0.3f, narrow = 6.5f, column = 1.5f;
        _windUp = float.PositiveInfinity;
        foreach (var omen in Scene.All<Omen>())
        {
            if (omen is BlowOmen blow && blow.clip == boss.animator.Playing && boss.animator.Until(blow.moment, blow.strike) is >= 0 and var left)
                _windUp = Math.Min(_windUp, left);
            if (omen.Left <= 0 || omen.Left > omen.seconds - Notice || omen.picture.Entity.Get<SpriteRenderer>() is not { } look)
                continue;
            // It is still growing; and what stands on the ground will shoot up from there.
            var place = look.Bounds;
            var half = place.Size / 2 / Math.Clamp(omen.picture.Scale.X, 0.1f, 1);
            var up = omen is not BlowOmen && look.Sprite!.Pivot.Y < low && place.Size.X < narrow ? column : 0;
            _marks[omen] = (new Danger(place.Centre - half, place.Centre + half + new Vector2(0, up), 0, 0, 0), Time.Now + omen.Left);
        }
        foreach (var (omen, (place, strikes)) in _marks)
            if (Time.Now > strikes + Lasts)
                _over.Add(omen);
            else
                _dangers.Add(place with { From = strikes - Time.Now - Tick, Until = strikes - Time.Now + Lasts });
        foreach (var omen in _over)
            _marks.Remove(omen);
        _over.Clear();
    }

    /// <summary>What hurts can be seen, and how it moves.</summary>
    private void SeeThings()
    {
        foreach (var box in Scene.All<EnemyColliderDamage>())
            foreach (var shape in box.Entity.GetAll<Collider>())
                if (shape.Running)
                    See(shape, shape.Bounds);
        foreach (var shot in Scene.All<EnemyShot>())
            See(shot, new Bounds(shot.Transform.Position.Flat() - new Vector2(0.3f), shot.Transform.Position.Flat() + new Vector2(0.3f)));
    }

    private void See(Component thing, Bounds place)
    {
        const float jump = 45;
        var speed = (place.Centre.X - _places.GetValueOrDefault(thing, place.Centre.X)) / Time.StepDelta;
        _places[thing] = place.Centre.X;
        _dangers.Add(new Danger(place.Min, place.Max, MathF.Abs(speed) < jump ? speed : 0, 0, Ahead));
    }
}
