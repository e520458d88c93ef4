using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>What stings is deadly: the small ones he meets with a knife, and on their queen he lands.</summary>
internal sealed partial class Pilot
{
    /// <summary>Out of a corner, below what stings, until this frame.</summary>
    private int _ducks, _ducksUntil;

    private bool MeetStings()
    {
        const float tooNear = 4;
        EnemyStinger? nearest = null;
        var least = Queenly;
        foreach (var insect in Seen.All<EnemyStinger>())
        {
            var distance = Vector2.Distance(insect.Transform.Position.Flat(), Place);
            if (insect.EnemyDead || distance > least)
                continue;
            var isAsleep = !insect.EnemyAwake && (distance > tooNear || Hero.IsGrounded);
            if (insect is not Enemy_FlyBoss && (distance > ThrowReach || isAsleep || IsShutIn(insect)))
                continue;
            nearest = insect;
            least = distance;
        }
        if (nearest is null)
            return false;
        var way = nearest.Transform.Position.Flat() - Place;
        if (nearest is Enemy_FlyBoss)
            return nearest.EnemyAwake ? MeetQueen(way, nearest.speed) : WakesQueen(way);
        if (FleesBrood())
            return true;
        if (Hero.isInWind)
            return false;
        Swat(way);
        return true;
    }

    /// <summary>Some of the brood hatch in the earth, and stay there.</summary>
    private static bool IsShutIn(EnemyStinger insect) => Physics.Line(Place, insect.Transform.Position.Flat(), GameLayers.Ground).Found;

    /// <summary>Her brood hatches round him: in the air he is out of it with a dash.</summary>
    private bool FleesBrood()
    {
        const float near = 3.4f;
        const float room = 5;
        if (Hero.IsGrounded || Seen.All<Enemy_FlyA>().Count(insect => !insect.EnemyDead && Vector2.Distance(insect.Transform.Position.Flat(), Place) < near) < 3)
            return false;
        var way = Sight(Place.Y, 1) > room ? 1 : -1;
        Walk(way);
        if (Hero.PlayerLooksRight == way > 0)
            Tap(Keys.D);
        return true;
    }

    private void Swat(Vector2 way)
    {
        const float level = 0.9f;
        const float near = 3;
        const float atHand = 2.6f;
        const float corner = 1;
        const int past = 30;
        var side = MathF.Sign(way.X);
        var isLevel = MathF.Abs(way.Y) < level;
        // In the air he only strikes about him.
        var isInAir = !Hero.IsGrounded && way.Length() < atHand;
        // Out from below it; out of a corner through below it.
        if (!isInAir && !isLevel && MathF.Abs(way.X) < near)
        {
            if (Hero.IsGrounded && Sight(Place.Y, -side) < corner)
                (_ducks, _ducksUntil) = (side, _frame + past);
            Walk(_frame < _ducksUntil ? _ducks : -side);
        }
        else
            Walk(side > 0 != Hero.PlayerLooksRight ? side : 0);
        if (isInAir || isLevel)
            Tap(Keys.S);
    }
}
