using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>What stings is deadly: the small ones he meets with a knife, and on their queen he lands.</summary>
internal sealed partial class Pilot
{
    private bool MeetStings()
    {
        const float tooNear = 4;
        EnemyStinger? nearest = null;
        var least = ThrowReach;
        foreach (var insect in Scene.All<EnemyStinger>())
        {
            var distance = Vector2.Distance(insect.Transform.Position.Flat(), Place);
            if (insect.EnemyDead || distance > least || !insect.EnemyAwake && (distance > tooNear || Hero.IsGrounded))
                continue;
            nearest = insect;
            least = distance;
        }
        if (nearest is null || Hero.isInWind)
            return false;
        var way = nearest.Transform.Position.Flat() - Place;
        if (nearest is Enemy_FlyBoss)
            LandOn(way);
        else
            Swat(way);
        return true;
    }

    private void Swat(Vector2 way)
    {
        const float level = 0.9f, near = 3, atHand = 2.6f;
        var side = MathF.Sign(way.X);
        // In the air he only strikes about him.
        if (!Hero.IsGrounded && way.Length() < atHand)
        {
            Walk(side > 0 != Hero.PlayerLooksRight ? side : 0);
            Tap(Keys.S);
        }
        else if (MathF.Abs(way.Y) > level && MathF.Abs(way.X) < near)
            Walk(-side);
        else if (side > 0 != Hero.PlayerLooksRight)
            Walk(side);
        else
        {
            Walk(0);
            if (MathF.Abs(way.Y) < level)
                Tap(Keys.S);
        }
    }

    /// <summary>He draws her down to his own height, rises beside her, and comes down on her back.</summary>
    private void LandOn(Vector2 way)
    {
        const float back = 1.2f, beside = 2.4f, nearest = 3.2f, farthest = 4.6f, low = 1.5f, room = 3, headroom = 5;
        var side = MathF.Sign(way.X);
        var across = MathF.Abs(way.X);
        // Below his own plank she would wait for ever: he leaves it.
        if (way.Y < -Feet && Physics.Line(Place, Place + way, GameLayers.Ground).Found)
        {
            Walk(Hero.PlayerLooksRight ? 1 : -1);
            return;
        }
        if (Hero.IsGrounded)
        {
            var isCornered = Sight(Place.Y, -side) < room || FloorAt(Place.X - side, Place.Y) is not { } floor || floor < Place.Y - Feet - 1;
            var isFree = !Physics.Ray(Place, Vector2.UnitY, headroom, GameLayers.Ground).Found;
            var isInReach = across is > nearest and < farthest && way.Y < low && isFree;
            Walk(across > farthest ? side : isInReach || isCornered ? 0 : -side);
            if (!isInReach && !(isCornered && across < farthest) || _frame - _leftGround < Tapping)
                return;
            (_leftGround, _leapsLeft) = (_frame, 1);
            Tap(Keys.A);
            return;
        }
        var isAbove = way.Y + back < -Feet;
        Walk(isAbove ? across < 0.2f ? 0 : side : across < beside ? -side : 0);
        if (Hero.Swimming)
            Tap(Keys.A);
        if (isAbove || _leapsLeft == 0 || Hero.myRigid2D.Velocity.Y > 2)
            return;
        Tap(Keys.A);
        _leapsLeft = 0;
    }
}
