using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>Somebody in a boss's arena who has one idea of how to fight, and doesn't dodge.</summary>
internal sealed class BossPlayer(Host game, ArenaBoss boss, BossWay way) : IDisposable
{
    /// <summary>Units: of the hero, and from a wall.</summary>
    private const float HalfBody = 0.6f, FromWall = 0.7f, ArmsLength = 0.5f;
    /// <summary>Frames for which a full jump is held.</summary>
    private const int FullJump = 10;

    private readonly Hands _hands = new(game);

    private static NinjaMovementScript Hero => NinjaMovementScript.Instance;
    private static Vector2 Place => Hero.Transform.Position.Flat();

    public void Dispose() => _hands.Dispose();

    public void Steer()
    {
        _hands.Begin();
        var across = boss.Transform.Position.X - Place.X;
        var side = across < 0 ? -1 : 1;
        switch (way)
        {
            case BossWay.Above: HangAbove(across); break;
            case BossWay.Before when MathF.Abs(across) > boss.enemyCollider.Bounds.Size.X / 2 + HalfBody + ArmsLength: _hands.Walk(side); break;
            case BossWay.AtWall when boss.boOutR.X - FromWall - Place.X > HalfBody: _hands.Walk(1); break;
            case BossWay.InDoorway when Place.X - boss.boOutL.X > HalfBody: _hands.Walk(-1); break;
            default: _hands.Strike(side); break;
        }
    }

    private void HangAbove(float across)
    {
        _hands.Walk(MathF.Abs(across) < HalfBody ? 0 : MathF.Sign(across));
        if (Hero.IsGrounded || Hero.myRigid2D.Velocity.Y < 0)
            _hands.Tap(Keys.A, FullJump);
        if (MathF.Abs(across) < 2 * HalfBody)
            _hands.Tap(Keys.S);
    }
}
