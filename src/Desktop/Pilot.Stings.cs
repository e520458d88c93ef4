using Duskfable.Game;

namespace Duskfable.Desktop;

/// <summary>What stings is deadly: the small ones he meets with a knife, and on their queen he lands.</summary>
internal sealed partial class Pilot
{
    private bool MeetStings()
    {
        EnemyStinger? nearest = null;
        var least = ThrowReach;
        foreach (var insect in Scene.All<EnemyStinger>())
        {
            var distance = Vector2.Distance(insect.Transform.Position.Flat(), Place);
            if (insect.EnemyDead || !insect.EnemyAwake || distance > least)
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
        const float level = 0.9f, near = 3;
        var side = MathF.Sign(way.X);
        if (MathF.Abs(way.Y) > level && MathF.Abs(way.X) < near)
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

    /// <summary>He rises beside her, and comes down on her back.</summary>
    private void LandOn(Vector2 way)
    {
        const float back = 1.2f, beside = 2.4f, within = 4.2f;
        var side = MathF.Sign(way.X);
        var across = MathF.Abs(way.X);
        if (Hero.IsGrounded)
        {
            Walk(across < beside ? -side : across > within ? side : 0);
            if (across < beside || across > within || _frame - _leftGround < Tapping)
                return;
            (_leftGround, _leapsLeft) = (_frame, 1);
            Tap(Keys.A);
            return;
        }
        var isAbove = Place.Y - Feet > Place.Y + way.Y + back;
        Walk(isAbove ? across < 0.2f ? 0 : side : across < beside ? -side : 0);
        if (isAbove || _leapsLeft == 0 || Hero.myRigid2D.Velocity.Y > 2)
            return;
        Tap(Keys.A);
        _leapsLeft = 0;
    }
}
