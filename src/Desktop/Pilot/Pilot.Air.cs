using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>Where no jump reaches the next ground, rising air takes him up to its top, and a kite along its way.</summary>
internal sealed partial class Pilot
{
    /// <summary>So many frames after a leap out of rising air he should have left it.</summary>
    private const int Leaving = 40;

    /// <summary>True while something carries him, or lets him go.</summary>
    private bool Rides(MainEventsLog stage)
    {
        if (Array.Exists(Seen.All<MocBay>(), kite => kite.chemed))
        {
            Walk(0);
            _landing = null;
            return true;
        }
        if (!Hero.isInWind || AirAt(Place.X) is not { } air || _landing is { } landing && landing.On != air.Entity && _frame - _leftGround < Leaving)
            return false;
        // Whoever looks for a way down falls through it.
        if (_search > 0 && _dropsDown)
            return false;
        // In an arena he only rises to somebody who flies.
        if (Nearest() is { isAreaMonster: true } enemy && enemy.Transform.Position.Y < Place.Y + OtherFloor)
            return false;
        _landing = null;
        var way = Way(stage);
        if (Place.Y < Top(air) || Hero.myRigid2D.Velocity.Y < 0 || way == 0)
            Walk(MathF.Abs(air.Transform.Position.X - Place.X) < 0.3f ? 0 : MathF.Sign(air.Transform.Position.X - Place.X));
        else
            LeaveAir(way);
        return true;
    }

    /// <summary>He cannot leap while it carries him, but twice as soon as he is out of it.</summary>
    private void LeaveAir(int way)
    {
        Leap(Place.Y - Feet, way);
        _leapsLeft = 2;
    }

    private static Updraft? AirAt(float x) =>
        Array.Find(Seen.All<Updraft>(), air => MathF.Abs(air.Transform.Position.X - x) < air.Size.X / 2 + Feet);

    private static float Top(Updraft air) => air.Transform.Position.Y + air.Size.Y / 2;

    /// <summary>The nearest of these ahead, within a leap.</summary>
    private static Foothold? Air(float feet, int way)
    {
        const float beside = 1.5f;
        const float farthest = 10;
        Foothold? nearest = null;
        var least = farthest;
        foreach (var kite in Seen.All<MocBay>())
            Consider(kite.Entity, kite.Transform.Position.Y - Feet);
        foreach (var whirl in Seen.All<TrapManager>())
        {
            if (whirl.trapType == TrapType.BLACKHOLE)
                Consider(whirl.Entity, whirl.Transform.Position.Y - Feet);
        }
        foreach (var air in Seen.All<Updraft>())
        {
            var foot = Top(air) - air.Size.Y;
            var top = Top(air);
            if (top > feet)
                Consider(air.Entity, Math.Clamp(feet, foot, top - 1));
        }
        return nearest;

        void Consider(Entity thing, float y)
        {
            var ahead = (thing.Transform.Position.X - Place.X) * way;
            var effort = ahead + LessForRise * MathF.Max(0, y - feet);
            if (ahead < beside || effort > least || y > feet + DoubleJump)
                return;
            nearest = Foothold.At(thing, new Vector2(thing.Transform.Position.X, y));
            least = effort;
        }
    }
}
