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
        foreach (var insect in Seen.All<EnemyStinger>())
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
        const float level = 0.9f;
        const float near = 3;
        const float atHand = 2.6f;
        var side = MathF.Sign(way.X);
        var isLevel = MathF.Abs(way.Y) < level;
        // In the air he only strikes about him.
        var isInAir = !Hero.IsGrounded && way.Length() < atHand;
        if (!isInAir && !isLevel && MathF.Abs(way.X) < near)
            Walk(-side);
        else
            Walk(side > 0 != Hero.PlayerLooksRight ? side : 0);
        if (isInAir || isLevel)
            Tap(Keys.S);
    }

    /// <summary>He draws her down to his own height, rises beside her, and comes down on her back.</summary>
    private void LandOn(Vector2 way)
    {
        // Below his own plank she would wait for ever: he leaves it.
        if (way.Y < -Feet && Physics.Line(Place, Place + way, GameLayers.Ground).Found)
            Walk(Hero.PlayerLooksRight ? 1 : -1);
        else if (Hero.IsGrounded)
            RiseBeside(way);
        else
            ComeDown(way);
    }

    private void RiseBeside(Vector2 way)
    {
        const float nearest = 3.2f;
        const float farthest = 4.6f;
        const float low = 1.5f;
        const float headroom = 5;
        var (side, across) = (MathF.Sign(way.X), MathF.Abs(way.X));
        var isCornered = IsCornered(-side);
        var isHisMoment = across is > nearest and < farthest && way.Y < low && !Physics.Ray(Place, Vector2.UnitY, headroom, GameLayers.Ground).Found;
        Walk(across > farthest ? side : isHisMoment || isCornered ? 0 : -side);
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

    private void ComeDown(Vector2 way)
    {
        const float back = 1.2f;
        const float beside = 2.4f;
        const float onTop = 0.2f;
        const float rising = 2;
        var (side, across) = (MathF.Sign(way.X), MathF.Abs(way.X));
        var isAbove = way.Y + back < -Feet;
        // Who swims is hers: he comes down on the bank.
        Walk(isAbove ? across < onTop ? 0 : side : across < beside || IsAboveWater ? -side : 0);
        if (Hero.Swimming)
            Tap(Keys.A);
        if (isAbove || _leapsLeft == 0 || Hero.myRigid2D.Velocity.Y > rising)
            return;
        Tap(Keys.A);
        _leapsLeft = 0;
    }
}
