using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>Queen Pulp falls only to whoever lands on her back: he leads her to where he gets above her.</summary>
internal sealed partial class Pilot
{
    /// <summary>From so far away he minds her.</summary>
    private const float Queenly = 17;

    /// <summary>From stone to stone until she stirs; then he lets her come.</summary>
    private bool WakesQueen(Vector2 way)
    {
        const float stirs = 12.5f;
        if (!Hero.IsGrounded && !Hero.Swimming && IsAboveWater && ToStone() is { } side)
            Walk(side);
        else if (Hero.IsGrounded && way.Length() < stirs)
            Walk(0);
        else
            return false;
        return true;
    }

    /// <summary>
    /// She flies straight at him, whatever is between. So he leads her to where he gets above her: below a hole, or behind him to rising air;
    /// else he rises beside her. False while she is shut in.
    /// </summary>
    private bool MeetQueen(Vector2 way, float speed)
    {
        const float upTo = 26;
        var isBelow = way.Y < -Feet - 1 && Physics.Line(Place, Place + way, GameLayers.Ground).Found;
        if (isBelow)
            return LeadsBelow(way);
        if (Array.Find(Seen.All<Updraft>(), air => MathF.Abs(air.Transform.Position.X - Place.X) < upTo && IsFree(air.Transform.Position.X)) is { } air)
            RiseWith(air, way);
        else if (!Hero.IsGrounded)
            ComeDown(way);
        else
            RiseBeside(way, speed);
        return true;

        static bool IsFree(float x) => !Physics.Line(Place, Place with { X = x }, GameLayers.Ground).Found;
    }

    /// <summary>Into the air and up with it; and when she is there, out of it and over her.</summary>
    private void RiseWith(Updraft air, Vector2 way)
    {
        const float near = 4.6f;
        const float middle = 0.3f;
        const float edge = 1;
        const float deep = 1;
        var across = air.Transform.Position.X - Place.X;
        var side = MathF.Abs(across) < middle ? 0 : MathF.Sign(across);
        if (Hero.IsGrounded || way.Length() > near)
        {
            Walk(side);
            if (Hero.IsGrounded && (FloorAt(Place.X + side * edge, Place.Y) is not { } floor || floor < Place.Y - Feet - deep))
                Tap(Keys.A);
        }
        else if (Hero.isInWind)
        {
            Walk(-MathF.Sign(way.X));
            _leapsLeft = 1;
        }
        else
            ComeDown(way);
    }

    /// <summary>He waits at the edge of a hole until she is below him, and leaps over it: she comes up, and he comes down.</summary>
    private bool LeadsBelow(Vector2 way)
    {
        const float near = 1.2f;
        const float lags = 8;
        if (Hole() is not { } hole)
            return false;
        var across = hole - Place.X;
        if (!Hero.IsGrounded)
            Walk(MathF.Sign(across));
        else if (MathF.Abs(across) > near)
            Walk(MathF.Abs(way.X) > lags ? 0 : MathF.Sign(across));
        else if (MathF.Abs(way.X) > near)
            Walk(0);
        else
        {
            Walk(MathF.Sign(across));
            Tap(Keys.A);
        }
        return true;
    }

    /// <summary>The nearest place where the floor is open.</summary>
    private static float? Hole()
    {
        const float farthest = 36;
        const float step = 0.5f;
        const float deep = 3;
        float? nearest = null;
        var least = farthest;
        for (var side = -1; side <= 1; side += 2)
        {
            var wall = Physics.Ray(Place, new Vector2(side, 0), least, GameLayers.Ground) is { Found: true } hit ? hit.Distance : least;
            for (var ahead = step; ahead < wall; ahead += step)
            {
                if (FloorAt(Place.X + side * ahead, Place.Y) is not { } floor || floor > Place.Y - Feet - deep)
                    continue;
                (nearest, least) = (Place.X + side * ahead, ahead);
                break;
            }
        }
        return nearest;
    }

    private void RiseBeside(Vector2 way, float speed)
    {
        // Seconds until she is there.
        var nearest = speed * 0.64f;
        var farthest = speed * 0.92f;
        const float low = 1.5f;
        const float headroom = 5;
        var (side, across) = (MathF.Sign(way.X), MathF.Abs(way.X));
        var isCornered = IsCornered(-side);
        var isHisMoment = across > nearest && across < farthest && way.Y < low && !Physics.Ray(Place, Vector2.UnitY, headroom, GameLayers.Ground).Found;
        Walk(across > farthest && !IsCornered(side) ? side : isHisMoment || isCornered ? 0 : -side);
        if (!isHisMoment && !(isCornered && across < farthest) || _frame - _leftGround < Tapping)
            return;
        _leftGround = _frame;
        _leapsLeft = 1;
        Tap(Keys.A);
    }

    /// <summary>A wall or an edge is behind him.</summary>
    private static bool IsCornered(int way)
    {
        const float room = 3;
        const float step = 1;
        return Sight(Place.Y, way) < room || FloorAt(Place.X + way, Place.Y) is not { } floor || floor < Place.Y - Feet - step;
    }

    private static bool IsAboveWater =>
        Physics.Ray(Place, -Vector2.UnitY, Deepest, 1 << GameLayers.HeroZone) is { Found: true, Collider.Tag: GameTags.Water or GameTags.JumpAble };

    /// <summary>The way to the nearest stone that will carry; 0 above it. Those that he has touched sink.</summary>
    private static int? ToStone()
    {
        const float farthest = 6;
        const float onTop = 0.4f;
        float? nearest = null;
        foreach (var stone in Seen.All<DaTut>())
        {
            var across = stone.Transform.Position.X - Place.X;
            if (stone is { colli.Running: true, tg: false } && MathF.Abs(across) < MathF.Abs(nearest ?? farthest))
                nearest = across;
        }
        return nearest is { } gap ? MathF.Abs(gap) < onTop ? 0 : MathF.Sign(gap) : null;
    }

    private void ComeDown(Vector2 way)
    {
        const float back = 1.2f;
        const float beside = 2.4f;
        const float onTop = 0.2f;
        const float rising = 2;
        const float near = 5.5f;
        var (side, across) = (MathF.Sign(way.X), MathF.Abs(way.X));
        var isAbove = way.Y + back < -Feet;
        // Who swims is hers: he comes down on a stone or on the bank.
        Walk(isAbove ? across < onTop ? 0 : side : IsAboveWater ? way.Length() > near ? ToStone() ?? -side : 0 : across < beside ? -side : 0);
        if (Hero.Swimming)
            Tap(Keys.A);
        if (isAbove || _leapsLeft == 0 || Hero.myRigid2D.Velocity.Y > rising || way.Length() > near)
            return;
        Tap(Keys.A);
        _leapsLeft = 0;
    }
}
