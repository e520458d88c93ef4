using Duskfable.Engine.Maps;
using Duskfable.Game;
using Keys = Duskfable.Engine.Hosting.Key;

namespace Duskfable.Desktop;

/// <summary>
/// Plays a stage by itself, from the curtain to the gate. It sees what a player sees (hero, ground, thorns, enemies, boards) and has
/// nothing but the keys and buttons.
/// </summary>
internal sealed class Pilot(Host host)
{
    /// <summary>From the hero's middle to his feet; what he clears at a jump and at a double one; how far he looks for a landing.</summary>
    private const float Feet = 1.15f, Jump = 3.1f, DoubleJump = 6.3f, Farthest = 13, Deepest = 14;
    /// <summary>Enemies nearer than this are fought, and those nearer than the second are let come.</summary>
    private const float ThrowReach = 11, GuardReach = 7;
    /// <summary>Frames between two presses of a key.</summary>
    private const int Tapping = 8;

    /// <summary>What a player clicks when a board asks him, in this order.</summary>
    private static readonly string[] Answers = ["card 1", "Decline", "level up", "Resume"];

    private readonly Dictionary<Keys, int> _taps = [];
    private readonly HashSet<Keys> _held = [];
    private Vector2? _landing;
    private int _frame, _leftGround, _stuckSince;
    private bool _doubled;
    private Vector2 _stuckAt;

    /// <summary>The gate is reached and its board is there.</summary>
    public static bool Done => MainEventsLog.Instance.Alive() is { } stage && stage.FinishCavas.Active;

    private static NinjaMovementScript Hero => NinjaMovementScript.Instance;
    private static Vector2 Place => Hero.Transform.Position.Flat();

    /// <summary>Called before each frame.</summary>
    public void Steer()
    {
        _frame++;
        LetTapsGo();
        if (MainEventsLog.Instance.Alive() is not { } stage || Hero.Alive() is null || Done) return;
        if (_frame % 20 == 0) AnswerBoards();
        if (!stage.HasControl)
        {
            Walk(0);
            _landing = null;
            return;
        }

        bool fights = Fight();
        if (Hero.IsGrounded && _frame - _leftGround > Tapping) _landing = null;
        if (_landing is { } landing) FlyTo(landing);
        else if (Hero.IsGrounded) Run(fights);
        else FallOn();
        GetUnstuck();
    }

    // ---- boards ----

    private void AnswerBoards()
    {
        foreach (string name in Answers)
        {
            var button = Array.Find(Scene.All<Button>(), button => button.Name == name && button.Answers);
            if (button is null) continue;
            host.Click(name);
            return;
        }
    }

    // ---- fights ----

    /// <summary>Strikes at the nearest enemy ahead; true while it is better to wait for it.</summary>
    private bool Fight()
    {
        var enemy = Nearest();
        if (enemy is null) return false;
        var way = enemy.Transform.Position.Flat() - Place;
        if (MathF.Abs(way.X) > ThrowReach || MathF.Abs(way.Y) > 1.8f) return false;
        if (Hero.IsGrounded && way.X > 0 != Hero.PlayerLooksRight) Walk(MathF.Sign(way.X));
        else Tap(Keys.S);
        return MathF.Abs(way.X) < GuardReach;
    }

    private static EnemyBase? Nearest()
    {
        EnemyBase? nearest = null;
        foreach (var enemy in Scene.All<EnemyBase>())
        {
            if (enemy.isAlreadyDie || enemy.currentHealth <= 0) continue;
            if (nearest is null || Distance(enemy) < Distance(nearest)) nearest = enemy;
        }
        return nearest;

        static float Distance(EnemyBase enemy) => Vector2.DistanceSquared(enemy.Transform.Position.Flat(), Place);
    }

    // ---- the way ----

    private void Run(bool waits)
    {
        if (waits)
        {
            Walk(0);
            return;
        }
        float feet = Place.Y - Feet;
        bool goesOn = true;
        for (float ahead = 0.6f; ahead <= 1.5f && goesOn; ahead += 0.3f)
            goesOn = Floor(Place.X + ahead, feet + 1.1f) is { } floor && floor > feet - 1.6f && !Hurts(Place.X + ahead, floor);
        Walk(1);
        if (!goesOn) Leap(feet);
    }

    /// <summary>Jumps to the nearest floor ahead, or at the wall that bars the way.</summary>
    private void Leap(float feet)
    {
        _landing = Landing(feet) ?? new Vector2(Place.X + 4, feet + 30);
        _doubled = false;
        _leftGround = _frame;
        Tap(Keys.A);
    }

    private static Vector2? Landing(float feet)
    {
        for (float ahead = 1.2f; ahead < Farthest; ahead += 0.4f)
        {
            float x = Place.X + ahead;
            foreach (float rise in (ReadOnlySpan<float>)[Jump, DoubleJump])
            {
                if (Floor(x, feet + rise) is { } floor && Stands(x, floor) && Floor(x + 0.9f, floor + 0.5f) is { } next && Stands(x + 0.9f, next))
                    return new Vector2(x + 0.7f, floor);
            }
        }
        return null;

        static bool Stands(float x, float floor) => !Hurts(x, floor) && !Physics.Ray(new Vector2(x, floor + 0.1f), Vector2.UnitY, 2.2f, GameLayers.Ground).Found;
    }

    private void FlyTo(Vector2 landing)
    {
        float across = landing.X - Place.X, above = Place.Y - Feet - landing.Y, speed = Hero.myRigid2D.Velocity.Y;
        Walk(MathF.Abs(across) > 0.4f ? MathF.Sign(across) : 0);
        if (Hero.WallTouch && above < 0.2f)
        {
            Tap(Keys.A);
            _doubled = false;
        }
        else if (!_doubled && speed < 2 && (above < 0.3f || across > 1 + above * 0.5f && speed < 0))
        {
            Tap(Keys.A);
            _doubled = true;
        }
    }

    /// <summary>He has walked off an edge or was thrown: on, and up whatever he meets.</summary>
    private void FallOn()
    {
        Walk(1);
        if (Hero.WallTouch) Tap(Keys.A);
    }

    /// <summary>Whoever stands still for long steps back and takes a run.</summary>
    private void GetUnstuck()
    {
        if (Vector2.DistanceSquared(Place, _stuckAt) > 1)
        {
            (_stuckAt, _stuckSince) = (Place, _frame);
            return;
        }
        int still = _frame - _stuckSince;
        if (still < 250) return;
        Walk(still < 290 ? -1 : 1);
        if (still > 290) Tap(Keys.A);
        if (still > 330) _stuckSince = _frame;
    }

    /// <summary>The height of the highest floor below a place; none when the place itself is inside the ground: its underside is met first.</summary>
    private static float? Floor(float x, float from)
    {
        var hit = Physics.Ray(new Vector2(x, from), -Vector2.UnitY, Deepest, GameLayers.Ground);
        return hit.Found && hit.Distance > 0.01f && hit.Normal.Y > 0.5f && hit.Entity!.Name != nameof(Face.Ceiling) ? hit.Point.Y : null;
    }

    private static bool Hurts(float x, float floor) => Physics.Ray(new Vector2(x, floor + 1.5f), -Vector2.UnitY, 1.6f, 1 << GameLayers.Trap).Found;

    // ---- keys ----

    private void Walk(int way)
    {
        Hold(Keys.Right, way > 0);
        Hold(Keys.Left, way < 0);
    }

    private void Hold(Keys key, bool held)
    {
        if (held && _held.Add(key)) host.Press(key);
        else if (!held && _held.Remove(key)) host.Release(key);
    }

    private void Tap(Keys key)
    {
        if (_taps.TryGetValue(key, out int last) && _frame - last < Tapping) return;
        _taps[key] = _frame;
        host.Press(key);
    }

    private void LetTapsGo()
    {
        foreach (var (key, pressed) in _taps)
        {
            if (_frame - pressed == 2) host.Release(key);
        }
    }
}
