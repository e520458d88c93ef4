using Duskfable.Engine.Maps;
using Duskfable.Game;
using Keys = Duskfable.Engine.Hosting.Key;

namespace Duskfable.Desktop;

/// <summary>
/// Plays by itself, from wherever it starts to the next gate. It sees what a player sees (hero, ground, thorns, enemies, boards) and has
/// nothing but the keys and buttons.
/// </summary>
internal sealed class Pilot(Host host)
{
    /// <summary>From the hero's middle to his feet; what he clears at a jump and at a double one; how far he jumps, less for each unit that he must rise.</summary>
    private const float Feet = 1.15f, Jump = 3.1f, DoubleJump = 6.3f, Farthest = 12, LessForRise = 0.7f;
    /// <summary>How far down he sees the ground, and how far he falls only if there is no better way.</summary>
    private const float Deepest = 14, Comfortable = 3.5f;
    /// <summary>Enemies nearer than this are fought, and those nearer than the second are let come.</summary>
    private const float ThrowReach = 11, GuardReach = 7;
    /// <summary>Frames between two presses of a key.</summary>
    private const int Tapping = 8;

    /// <summary>What a player clicks on his way to a stage, and when a board asks him, in this order.</summary>
    private static readonly string[] Doors = ["TapToPlay", "Skip", "Play"];
    private static readonly string[] Answers = ["card 1", "Decline", "BuffButton", "LevelUpButtonHuongDan", "level up", "Resume"];

    private readonly Dictionary<Keys, int> _taps = [];
    private readonly HashSet<Keys> _held = [];
    private Foothold? _landing;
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
        bool looks = _frame % 20 == 0;
        if (MainEventsLog.Instance.Alive() is not { } stage || Hero.Alive() is null)
        {
            if (looks) ClickFirst(Doors);
            return;
        }
        if (Done) return;
        if (looks) ClickFirst(Answers);
        if (!stage.HasControl)
        {
            Walk(0);
            _landing = null;
            return;
        }

        bool waits = Fight() || Use(stage);
        if (Hero.IsGrounded && _frame - _leftGround > Tapping || Hero.Swimming) _landing = null;
        if (_landing is { } landing) FlyTo(landing.Place);
        else if (Hero.IsGrounded) Run(waits ? 0 : Way(stage));
        else FallOn();
        GetUnstuck();
    }

    // ---- errands ----

    /// <summary>Levers, hooks and doors take the place of the attack; true while he is busy with one.</summary>
    private bool Use(MainEventsLog stage)
    {
        if (Hero.duing) return true;
        if (!stage.acting || stage.targetActive.Alive() is not { } thing) return false;
        if (stage.key == 0 && (thing.Get<Door>() is { loaiKhoa: not Door.LockEnum.KoKhoa } || thing.Get<CuaKey>() is { loaiKhoa: CuaKey.LockEnum.CoKhoa })) return false;
        Tap(Keys.S);
        return true;
    }

    /// <summary>On to the right, but for a key that lies about, and for whoever keeps the arena shut.</summary>
    private static int Way(MainEventsLog stage)
    {
        const float sight = 34;
        foreach (var key in Scene.All<Game.Key>())
        {
            if (stage.key == 0 && !key.active && Vector2.Distance(key.Transform.Position.Flat(), Place) < sight) return Towards(key);
        }
        return Nearest() is { isAreaMonster: true } enemy ? Towards(enemy) : 1;

        static int Towards(Component thing) => thing.Transform.Position.X < Place.X - 0.5f ? -1 : 1;
    }

    // ---- boards ----

    private void ClickFirst(string[] names)
    {
        foreach (string name in names)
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

    private void Run(int way)
    {
        if (way == 0 || BladeSwings(way))
        {
            Walk(0);
            return;
        }
        Walk(way);
        float feet = Place.Y - Feet;
        for (float ahead = 0.6f; ahead <= 1.5f; ahead += 0.3f)
        {
            float x = Place.X + way * ahead;
            if (FloorAt(x, feet + 1.1f) is { } floor && floor > feet - 1.6f && !Hurts(x, floor)) continue;
            Leap(feet, way);
            return;
        }
    }

    /// <summary>He goes by under an axe while it is at his side of its swing.</summary>
    private static bool BladeSwings(int way)
    {
        const float nearest = 2.4f, farthest = 4.2f, aside = 3.2f;
        foreach (var axe in Scene.All<RiuNgang>())
        {
            float ahead = (axe.Transform.Position.X - Place.X) * way;
            if (ahead is > nearest and < farthest && (axe.GetDown<BoxCollider>()!.Transform.Position.X - axe.Transform.Position.X) * way > -aside) return true;
        }
        return false;
    }

    /// <summary>Jumps to the nearest floor ahead, or at the wall that bars the way. Over an abyss he waits for something to stand on.</summary>
    private void Leap(float feet, int way)
    {
        _landing = Landing(feet, way, feet - Comfortable) ?? Landing(feet, way, feet - Deepest) ?? Wall(feet, way);
        if (_landing is null)
        {
            Walk(0);
            return;
        }
        _doubled = false;
        _leftGround = _frame;
        Tap(Keys.A);
    }

    private static Foothold? Landing(float feet, int way, float lowest)
    {
        float sight = MathF.Max(Sight(feet + Jump, way), Sight(feet + DoubleJump, way));
        for (float ahead = 1.2f; ahead < sight; ahead += 0.4f)
        {
            float x = Place.X + way * ahead;
            foreach (float rise in (ReadOnlySpan<float>)[Jump, DoubleJump])
            {
                if (Floor(x, feet + rise) is not { } ground || ground.Point.Y < lowest || !Stands(x, ground.Point.Y)) continue;
                if (ahead + LessForRise * MathF.Max(0, ground.Point.Y - feet) > Farthest) continue;
                float on = x + way * 0.9f;
                if (FloorAt(on, ground.Point.Y + 0.5f) is { } next && Stands(on, next)) return Foothold.At(ground.Entity!, new Vector2(x + way * 0.7f, ground.Point.Y));
            }
        }
        return null;

        static bool Stands(float x, float floor) => !Hurts(x, floor) && !Physics.Ray(new Vector2(x, floor + 0.1f), Vector2.UnitY, 2.2f, GameLayers.Ground).Found;
    }

    private static Foothold? Wall(float feet, int way)
    {
        float distance = Sight(feet + 1, way);
        return distance < Farthest ? new Foothold(null, new Vector2(Place.X + way * (distance + 1), feet + 30)) : null;
    }

    /// <summary>How far he sees at a height until a wall ends it.</summary>
    private static float Sight(float y, int way) =>
        Physics.Ray(new Vector2(Place.X, y), new Vector2(way, 0), Farthest, GameLayers.Ground) is { Found: true } wall ? wall.Distance : Farthest;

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

    /// <summary>He has walked off an edge, was thrown or swims: on, and up whatever he meets.</summary>
    private void FallOn()
    {
        Walk(1);
        if (Hero.WallTouch || Hero.Swimming) Tap(Keys.A);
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

    private static float? FloorAt(float x, float from) => Floor(x, from)?.Point.Y;

    /// <summary>The highest floor below a place; none inside the ground.</summary>
    private static Hit? Floor(float x, float from)
    {
        var hit = Physics.Ray(new Vector2(x, from), -Vector2.UnitY, Deepest, GameLayers.Ground);
        return hit.Found && hit.Distance > 0.01f && hit.Normal.Y > 0.5f && hit.Entity!.Name != nameof(Face.Ceiling) ? hit : null;
    }

    private static bool Hurts(float x, float floor) =>
        Physics.Ray(new Vector2(x, floor + 1.5f), -Vector2.UnitY, 1.6f, 1 << GameLayers.Trap) is { Found: true } trap && trap.Entity!.GetUp<RiuNgang>() is null;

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

    /// <summary>A place on something that may be moving.</summary>
    private readonly record struct Foothold(Entity? On, Vector2 Offset)
    {
        public static Foothold At(Entity on, Vector2 place) => new(on, place - on.Transform.Position.Flat());
        public Vector2 Place => On is null ? Offset : On.Transform.Position.Flat() + Offset;
    }
}
