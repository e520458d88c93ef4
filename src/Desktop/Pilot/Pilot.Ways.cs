using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>How he gets on: over steps and gaps, up walls, from one moving thing to the next.</summary>
internal sealed partial class Pilot
{
    /// <summary>From the hero's middle to his feet.</summary>
    private const float Feet = 1.15f;
    /// <summary>The hero clears this height at a jump.</summary>
    private const float Jump = 3.1f;
    private const float DoubleJump = 6.3f;
    /// <summary>The hero jumps so far on level ground.</summary>
    private const float Farthest = 12;
    /// <summary>For each unit that he must rise, a jump is so much shorter.</summary>
    private const float LessForRise = 0.7f;
    /// <summary>The pilot sees ground no farther down than this.</summary>
    private const float Deepest = 14;
    /// <summary>Any deeper the pilot falls only if there is no better way.</summary>
    private const float Comfortable = 3.5f;

    private bool _warmsUp;
    private int _atFires;

    private void Run(int way)
    {
        _way = way;
        if (way == 0 || _flight == 0 && WarmsUp() || BladeSwings(way) || StamperFalls(way) || BrazierBreathes(way))
        {
            Walk(0);
            return;
        }
        if (Shelter(way) is { } aside)
        {
            Walk(aside);
            return;
        }
        if (PassesHazards(way))
            return;
        if (_pushes || _dropsDown)
        {
            Walk(way);
            if (_dropsDown && StandsOnMat())
                Tap(Keys.D);
            return;
        }
        if (BlindHangs(way))
            Tap(Keys.D);
        var feet = Place.Y - Feet;
        for (var ahead = 0.6f; ahead <= 1.5f; ahead += 0.3f)
        {
            var x = Place.X + way * ahead;
            if (FloorAt(x, feet + 1.1f) is { } floor && floor > feet - 1.6f && !Hurts(x, floor))
                continue;
            if (FallsIn(feet, way))
                Walk(way);
            else
                Leap(feet, way, ahead);
            return;
        }
        if (IsStep(feet, way))
            Leap(feet, way);
        else
            Walk(way);
    }

    /// <summary>Too low to be a wall, and too high to be walked over.</summary>
    private static bool IsStep(float feet, int way)
    {
        const float knee = 0.4f;
        const float near = 1;
        const float steep = 0.5f;
        return Physics.Ray(new Vector2(Place.X, feet + knee), new Vector2(way, 0), near, GameLayers.Ground) is { Found: true } hit && hit.Normal.Y < steep;
    }

    /// <summary>Only a dash gets through.</summary>
    private static bool BlindHangs(int way, float near = 3) =>
        Physics.Ray(Place, new Vector2(way, 0), near, GameLayers.Ground) is { Found: true } hit && hit.Entity!.Get<LonQua>() is not null;

    /// <summary>A dash falls through it.</summary>
    private static bool StandsOnMat() => Floor(Place.X, Place.Y) is { } ground && ground.Entity!.Get<LonQua>() is not null;

    /// <summary>He goes by under an axe while it is at his side of its swing.</summary>
    private static bool BladeSwings(int way)
    {
        const float nearest = 2.4f;
        const float farthest = 5;
        const float aside = 3.2f;
        foreach (var axe in Seen.All<RiuNgang>())
        {
            var ahead = (axe.Transform.Position.X - Place.X) * way;
            if (ahead is > nearest and < farthest && (axe.GetDown<BoxCollider>()!.Transform.Position.X - axe.Transform.Position.X) * way > -aside)
                return true;
        }
        return false;
    }

    /// <summary>He goes by under a stamper while it is up, and stays so for long enough.</summary>
    private static bool StamperFalls(int way)
    {
        const float nearest = 1.2f;
        const float farthest = 2.4f;
        const float headroom = 2.5f;
        const float inTime = 0.5f;
        foreach (var stamper in Seen.All<Trap7>())
        {
            var gap = stamper.Transform.Position.Flat() - Place;
            if (gap.X * way is < nearest or > farthest || gap.Y is > 0 or < -OtherFloor)
                continue;
            if (stamper.Entity.Find("ram")!.Transform.LocalPosition.Y < headroom || stamper.Need<Animator>().Until(nameof(Trap7.Trap7PlaySound)) is >= 0 and < inTime)
                return true;
        }
        return false;
    }

    /// <summary>At a fire he stays until he is warm enough for the next stretch.</summary>
    private bool WarmsUp()
    {
        const float tooCold = 0.5f;
        const float warm = 0.9f;
        if (MainEventsLog.Instance is not { freezzLevel: true, freezzing: false } stage)
            return _warmsUp = false;
        _warmsUp = stage.freezzControl < stage.freezzTimeTo * (_warmsUp ? warm : tooCold);
        if (_warmsUp)
            _atFires++;
        return _warmsUp;
    }

    /// <summary>Behind a ball of snow that goes up he keeps his distance; from one that comes he hides in a hole, or runs.</summary>
    private static int? Shelter(int way)
    {
        const float sight = 16;
        const float behind = 8;
        const float deep = 2;
        var feet = Place.Y - Feet;
        foreach (var snow in Seen.All<Snowball>())
        {
            var gap = snow.Transform.Position.Flat() - Place;
            if (!snow.rollsBack || MathF.Abs(gap.X) > sight || MathF.Abs(gap.Y) > sight / 2)
                continue;
            if (snow.Way * gap.X > 0)
            {
                if (gap.X * way is > 0 and < behind)
                    return 0;
                continue;
            }
            if (IsHole(0, feet + deep))
                return 0;
            for (var far = 0.5f; far < behind; far += 0.5f)
                foreach (var side in (ReadOnlySpan<int>)[1, -1])
                    if (IsHole(side * far, feet))
                        return side;
            return -MathF.Sign(gap.X);
        }
        return null;

        static bool IsHole(float across, float brim) => FloorAt(Place.X + across, brim + 1) < brim - deep + 0.5f
            && FloorAt(Place.X + across - 4, brim + 1) > brim - deep && FloorAt(Place.X + across + 4, brim + 1) > brim - deep;
    }

    /// <summary>He goes by beside a brazier when it has just breathed.</summary>
    private static bool BrazierBreathes(int way)
    {
        const float nearest = 3.6f;
        const float farthest = 5;
        const float inTime = 1.2f;
        const float stillBurns = 2.2f;
        foreach (var brazier in Seen.All<Trap6>())
        {
            var gap = brazier.Transform.Position.Flat() - Place;
            if (gap.X * way is > nearest and < farthest && gap.Y is < 0 and > -OtherFloor
                && brazier.Need<Animator>().Until(nameof(Trap6.Trap6PlaySound)) is < inTime or > stillBurns)
                return true;
        }
        return false;
    }

    /// <summary>Jumps to the nearest floor ahead, or at the wall that bars the way. Over an abyss he waits for something to stand on.</summary>
    private void Leap(float feet, int way, float gap = 0)
    {
        if ((Landing(feet, way, feet - Comfortable, gap) ?? Landing(feet, way, feet - Deepest, gap) ?? Perch(feet, way) ?? Air(feet, way) ?? Wall(feet, way)) is { } landing
            && (CanFlyTo(landing.Place) || Board is null && !IsFree(Place.X, feet) || ++_waitsAtHazard > Patience))
            LeapTo(landing);
        else
            KeepToTheMiddle();
    }

    private void LeapTo(Foothold landing)
    {
        if (!Tap(Keys.A))
            return;
        _landing = landing;
        _leapsLeft = 1;
        _leftGround = _frame;
    }

    /// <summary>Up, across and down to a place, with nothing in between.</summary>
    private static bool IsOneLeapAway(Vector2 place, float from, float feet)
    {
        const float headroom = 1.6f;
        const float beside = 2.2f;
        const float farthest = 9;
        const float deepest = 8;
        float rise = place.Y - feet, across = place.X - from, height = MathF.Max(place.Y, feet) + headroom;
        if (rise is < -deepest or > DoubleJump - 0.5f || MathF.Abs(rise) < 1
            || MathF.Abs(across) < beside || MathF.Abs(across) + LessForRise * MathF.Max(0, rise) > farthest)
            return false;
        var above = new Vector2(from, height);
        return !Physics.Line(new Vector2(from, feet + Feet), above, GameLayers.Ground).Found
            && !Physics.Line(above, new Vector2(place.X, height), GameLayers.Ground).Found
            && FloorAt(place.X, height) is { } floor && MathF.Abs(floor - place.Y) < 0.1f;
    }

    /// <param name="gap">The ground on which he stands ends so far ahead.</param>
    private Foothold? Landing(float feet, int way, float lowest, float gap)
    {
        const float beside = 1.2f;
        var sight = MathF.Max(Sight(feet + Jump, way), Sight(feet + DoubleJump, way));
        for (var ahead = MathF.Max(1.2f, gap); ahead < sight; ahead += 0.4f)
        {
            var x = Place.X + way * ahead;
            foreach (var rise in (ReadOnlySpan<float>)[Jump, DoubleJump])
            {
                if (Floor(x, feet + rise) is not { } ground || ground.Point.Y < lowest || !Stands(x, ground.Point.Y, ground.Entity!))
                    continue;
                if (ahead + LessForRise * MathF.Max(0, ground.Point.Y - feet) > Farthest || IsUnderneath(ground))
                    continue;
                var on = x + way * 0.9f;
                if (Floor(on, ground.Point.Y + 0.5f) is { } next && Stands(on, next.Point.Y, next.Entity!))
                    return Foothold.At(ground.Entity!, new Vector2(x + way * 0.7f, ground.Point.Y));
            }
        }
        return null;

        // Through a plank nobody leaps, nor through what he has over his head.
        static bool IsUnderneath(Hit ground) => ground.Point.Y > Place.Y
            && Physics.Ray(Place, Vector2.UnitY, ground.Point.Y - Place.Y, GameLayers.Ground) is { Found: true } roof
            && (ground.Entity!.Layer == GameLayers.Platform || roof.Entity!.Name == nameof(Face.Ceiling));

        // What rises over light ends it.
        bool Stands(float x, float floor, Entity on) =>
            !Hurts(x, floor) && !IsDeadly(x, floor + Feet, floor)
            && (floor > feet - 1 && on.Get<MovingPlatform>() is not null || IsFree(x - beside, floor) && IsFree(x + beside, floor))
            && !Physics.Ray(new Vector2(x, floor + 0.1f), Vector2.UnitY, 2.2f, GameLayers.Ground).Found;
    }

    /// <summary>Something to sit on or to hang from, where no jump reaches the next ground.</summary>
    private static Foothold? Perch(float feet, int way)
    {
        const float beside = 1.5f;
        const float farthest = 9;
        MocNgoi? nearest = null;
        var least = farthest;
        foreach (var perch in Seen.All<MocNgoi>())
        {
            var place = perch.NgoiVaoDay.Position;
            var ahead = (place.X - Place.X) * way;
            if (ahead < beside || ahead + LessForRise * MathF.Max(0, place.Y - feet) > least || place.Y < feet - Comfortable || place.Y > feet + DoubleJump - 1)
                continue;
            nearest = perch;
            least = ahead;
        }
        return nearest is null ? null : new Foothold(null, nearest.NgoiVaoDay.Position.Flat());
    }

    private static Foothold? Wall(float feet, int way)
    {
        var distance = Sight(feet + 1, way);
        return distance < Farthest && !IsDoor(feet, way) ? new Foothold(null, new Vector2(Place.X + way * (distance + 1), feet + 30)) : null;
    }

    /// <summary>What bars the way at his feet can't be climbed, though the wall above it can: it wants to be opened.</summary>
    private static bool IsDoor(float feet, int way)
    {
        const float lintel = 5;
        return Physics.Ray(new Vector2(Place.X, feet + 1), new Vector2(way, 0), Farthest, GameLayers.Ground) is { Found: true, Entity.Tag: GameTags.TuongReu }
            && Physics.Ray(new Vector2(Place.X, feet + lintel), new Vector2(way, 0), Farthest, GameLayers.Ground) is { Found: true } wall
            && wall.Entity!.Tag != GameTags.TuongReu;
    }

    /// <summary>How far he sees at a height until a wall ends it.</summary>
    private static float Sight(float y, int way) =>
        Physics.Ray(new Vector2(Place.X, y), new Vector2(way, 0), Farthest, GameLayers.Ground) is { Found: true } wall ? wall.Distance : Farthest;

    private void FlyTo(Foothold landing)
    {
        const float beside = 2.4f;
        float across = landing.Place.X - Place.X, above = Place.Y - Feet - landing.Place.Y, speed = Hero.myRigid2D.Velocity.Y;
        // A plank would meet his head: he rises beside it first.
        var mustRise = above < 0 && MathF.Abs(across) < beside && landing.On?.Layer == GameLayers.Platform;
        Walk(MathF.Abs(across) > 0.4f && !mustRise ? MathF.Sign(across) : 0);
        if (Hero.WallTouch)
        {
            Tap(Keys.A);
            _leapsLeft = 1;
        }
        else if (_leapsLeft > 0 && !IsHeld && !Hero.isInWind && speed < 2 && (above < (MathF.Abs(across) < 0.6f ? 0 : 0.3f) || MathF.Abs(across) > 1 + above * 0.5f && speed < 0)
            && Tap(Keys.A))
            _leapsLeft--;
    }

    /// <summary>He has walked off an edge, has jumped at somebody or swims: on as before, and up whatever he meets.</summary>
    private void FallOn()
    {
        // Out of the water he goes on to the bank.
        if (Hero.Swimming)
            _way = Way(MainEventsLog.Instance) < 0 ? -1 : 1;
        // Whoever leans on a wall slides down it slowly: he pushes off.
        Walk(Hero.WallTouch && _dropsDown ? -_way : _way);
        if (Hero.WallTouch && !_dropsDown || Hero.Swimming)
            Tap(Keys.A);
    }

    /// <summary>A wall that ends at a ceiling leads nowhere, nor does one above a door: he lets himself down to the ground.</summary>
    private void MeetCeiling()
    {
        const float headroom = 1.6f;
        const float beside = 1;
        if (Hero.IsGrounded || Sight(Place.Y, _way) > beside || !Physics.Ray(Place, Vector2.UnitY, headroom, GameLayers.Ground).Found
            && !(FloorAt(Place.X, Place.Y) is { } floor && IsDoor(floor, _way)))
            return;
        _landing = null;
        _dropsDown = true;
    }

    /// <summary>Whoever stands still for long steps back and takes a run.</summary>
    private void GetUnstuck()
    {
        if (Vector2.DistanceSquared(Place, _stuckAt) > 1)
        {
            _stuckAt = Place;
            _stuckSince = _frame;
            return;
        }
        var still = _frame - _stuckSince;
        if (still < 250)
            return;
        Walk(still < 290 ? -1 : 1);
        if (still > 290)
            Tap(Keys.A);
        if (still > 330)
            _stuckSince = _frame;
    }

    private static float? FloorAt(float x, float from) => Floor(x, from)?.Point.Y;

    /// <summary>The highest floor below a place; none inside the ground.</summary>
    private static Hit? Floor(float x, float from)
    {
        var hit = Physics.Ray(new Vector2(x, from), -Vector2.UnitY, Deepest, GameLayers.Ground);
        return hit.Found && hit.Distance > 0.01f && hit.Normal.Y > 0.5f && hit.Entity!.Name != nameof(Face.Ceiling) ? hit : null;
    }

    private static bool Hurts(float x, float floor) =>
        Physics.Ray(new Vector2(x, floor + 1.5f), -Vector2.UnitY, 1.6f, 1 << GameLayers.Trap) is { Found: true } trap && trap.Entity!.GetUp<RiuNgang>() is null
        && trap.Entity.GetUp<MovingPlatform>() is null;

    /// <summary>A place on something that may be moving.</summary>
    private readonly record struct Foothold(Entity? On, Vector2 Offset)
    {
        public static Foothold At(Entity on, Vector2 place) => new(on, place - on.Transform.Position.Flat());
        public Vector2 Place => On is null ? Offset : On.Transform.Position.Flat() + Offset;
    }
}
