using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>Fights one enemy in one way, with the keys. He needs a moment to notice that somebody winds up, and acts when it is time.</summary>
internal sealed class DuelPlayer(Host game, Entity enemy, Way way) : IDisposable
{
    /// <summary>Seconds: until he notices, before a blow at which he jumps or dashes, and before a shot.</summary>
    private const float Notice = 0.2f, LastMoment = 0.16f, ShotMoment = 0.3f;
    /// <summary>Units.</summary>
    private const float BladeReach = 1.9f, BlowReach = 6, OutOfReach = 5.5f, TooNear = 5.5f, Safe = 8, Room = 3, Ram = 4.8f, Level = 1.6f;
    /// <summary>Frames: three cuts, a leap over somebody, and until he throws again.</summary>
    private const int Combo = 50, Passage = 24, Pause = 4;

    private readonly Hands _hands = new(game);
    private readonly Dictionary<Component, Vector2> _places = [];
    private readonly Animator? _moves = enemy.GetDown<Animator>();
    private readonly Component _foe = (Component?)enemy.GetDown<EnemyBase>() ?? (Component?)enemy.GetDown<Marksman>() ?? enemy.GetDown<EnemyStinger>()!;
    private int _frame, _windUp, _cutsUntil, _leavesUntil, _passesUntil, _passes;

    private static NinjaMovementScript Hero => NinjaMovementScript.Instance;
    private static Vector2 Place => Hero.Transform.Position.Flat();

    public bool HasWon => _foe.Alive() switch
    {
        EnemyBase creature => creature.currentHealth <= 0 || !creature.Entity.ActiveInScene,
        Marksman marksman => !marksman.alive,
        EnemyStinger stinger => stinger.EnemyDead,
        _ => true,
    };

    public void Dispose() => _hands.Dispose();

    public void Steer()
    {
        _frame++;
        _hands.Begin();
        var across = _foe.Transform.Position.X - Place.X;
        var (side, distance) = (across < 0 ? -1 : 1, MathF.Abs(across));
        _windUp = _moves is { Entity.ActiveInScene: true } && float.IsFinite(_moves.StrikesIn) ? _windUp + 1 : 0;
        var blow = BlowIn(distance);
        if (Hero.IsGrounded && (IsAbove || way != Way.Stand && ShotComes()))
            _hands.Tap(Keys.A);
        switch (way)
        {
            case Way.Stand: Stand(side, distance); break;
            case Way.KeepAway: KeepAway(side, distance); break;
            case Way.Jump: JumpOver(side, blow); break;
            case Way.CloseIn: GoFor(side, distance); break;
            case Way.AfterMiss: StrikeAfterMiss(side, distance); break;
            case Way.Behind: GetBehind(side, distance, blow); break;
        }
        Remember();
    }

    // ---- what he sees ----

    private bool SeesWindUp => _windUp * Time.StepDelta > Notice;

    private bool IsAbove => _foe.Transform.Position.Y > Place.Y + Level;

    /// <summary>Seconds until a weapon or somebody who runs reaches him.</summary>
    private float BlowIn(float distance)
    {
        if (SeesWindUp && (distance < BlowReach || _foe is Marksman or LinhGacSung))
            return _moves!.StrikesIn;
        return Closing(_foe) is var speed and > Ram ? (distance - 1) / speed : float.PositiveInfinity;
    }

    private bool ShotComes()
    {
        foreach (var shot in Scene.All<EnemyShot>())
            if (Closing(shot) is var speed and > 1 && Vector2.Distance(shot.Transform.Position.Flat(), Place) / speed < ShotMoment)
                return true;
        return false;
    }

    /// <summary>Units a second.</summary>
    private float Closing(Component thing)
    {
        var place = thing.Transform.Position.Flat();
        return _places.TryGetValue(thing, out var last) ? (Vector2.Distance(last, Place) - Vector2.Distance(place, Place)) / Time.StepDelta : 0;
    }

    private void Remember()
    {
        foreach (var shot in Scene.All<EnemyShot>())
            _places[shot] = shot.Transform.Position.Flat();
        if (_foe.Alive() is not null)
            _places[_foe] = _foe.Transform.Position.Flat();
    }

    // ---- ways ----

    private void Stand(int side, float distance)
    {
        if (distance < BladeReach)
            _hands.Strike(side);
        else
            _hands.Walk(0);
    }

    private void KeepAway(int side, float distance)
    {
        if (Passes())
            return;
        if (distance < TooNear)
            _leavesUntil = _frame + 1;
        if (distance > Safe || _frame > _leavesUntil + Pause)
        {
            _hands.Strike(side);
            return;
        }
        StepBack(side);
    }

    /// <summary>With a wall behind him he leaps over his enemy.</summary>
    private void StepBack(int side)
    {
        if (Physics.Ray(Place, new Vector2(-side, 0), Room, GameLayers.Ground).Found)
            Pass(side, Keys.A, 2 * Passage);
        else
            _hands.Walk(-side);
    }

    private void JumpOver(int side, float blow)
    {
        if (blow < LastMoment && Hero.IsGrounded)
            _hands.Tap(Keys.A);
        _hands.Strike(side);
    }

    private void GoFor(int side, float distance)
    {
        if (distance > BladeReach)
            _hands.Walk(side);
        else
            _hands.Strike(side);
    }

    /// <summary>Out of reach as soon as he sees it coming, and back when it is over, for three cuts.</summary>
    private void StrikeAfterMiss(int side, float distance)
    {
        if (Passes())
            return;
        if (SeesWindUp && distance < OutOfReach)
        {
            _cutsUntil = _frame + Combo;
            StepBack(side);
        }
        else if (_frame < _cutsUntil)
            GoFor(side, distance);
        else
            _hands.Strike(side);
    }

    private void GetBehind(int side, float distance, float blow)
    {
        if (Passes())
            return;
        if (blow < LastMoment)
        {
            _cutsUntil = _frame + Passage + Combo;
            Pass(side, Hero.timeToDash <= Time.Now && Hero.PlayerLooksRight == side > 0 ? Keys.D : Keys.A, Passage);
        }
        else if (_frame < _cutsUntil)
            GoFor(side, distance);
        else
            _hands.Strike(side);
    }

    private void Pass(int side, Keys key, int frames)
    {
        (_passes, _passesUntil) = (side, _frame + frames);
        _hands.Walk(side);
        _hands.Tap(key);
    }

    private bool Passes()
    {
        if (_frame >= _passesUntil)
            return false;
        _hands.Walk(_passes);
        return true;
    }
}
