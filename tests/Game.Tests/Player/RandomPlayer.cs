using System.Globalization;
using System.Reflection;

namespace Duskfable.Game.Tests.Player;

/// <summary>Presses keys by chance, mostly those that lead to the far end of the stage and then back again, and notices when something is wrong.</summary>
internal sealed class RandomPlayer(Host game)
{
    /// <summary>So many units of the way are one crossing.</summary>
    private const float Stretch = 5;
    /// <summary>Steps for which a place may hold him, whatever he presses; for which he may hang in the air; and for which ground may cover him.</summary>
    private const int LongestStay = 6000, LongestFloat = 50, LongestBurial = 5;
    private const int MostFaults = 12, TrailSteps = 10, TrailLength = 40;

    private static readonly Keys[] Moves = [Keys.A, Keys.A, Keys.A, Keys.A, Keys.D, Keys.S, Keys.W];

    private readonly Bounds _stage = Hero.camRig.Limits!.Value;
    private readonly List<string> _faults = [];
    private readonly Queue<string> _trail = [];
    private readonly List<Collider> _around = [];
    private bool _goesRight = true;
    private float _farthest = float.NegativeInfinity;
    private int _steps, _stay, _float, _burial;

    public int Crossings { get; private set; }
    public IReadOnlyList<string> Faults => _faults;

    private static NinjaMovementScript Hero => NinjaMovementScript.Instance;

    public void Play(int crossings, int seed)
    {
        Rng.Seed(seed);
        while (Crossings < crossings && _faults.Count < MostFaults)
        {
            MainEventsLog.Instance.Life = 3;
            var (forward, back) = _goesRight ? (Keys.Right, Keys.Left) : (Keys.Left, Keys.Right);
            var way = Rng.Int(0, 10) switch { < 7 => forward, 7 => back, _ => Keys.None };
            if (way != Keys.None)
                game.Press(way);
            for (var moves = Rng.Int(0, 4); moves >= 0; moves--)
            {
                var key = Moves[Rng.Int(0, Moves.Length)];
                Step(Rng.Int(1, 20));
                game.Press(key);
                Step(Rng.Int(1, 4));
                game.Release(key);
            }
            Step(Rng.Int(1, 12));
            if (way != Keys.None)
                game.Release(way);
        }
    }

    private void Step(int steps)
    {
        for (; steps > 0; steps--)
        {
            game.Step();
            if (Hero.isDieing)
                (_stay, _float, _farthest) = (0, 0, float.NegativeInfinity);
            else
                Watch(Hero.Transform.Position.Flat());
        }
    }

    private void Watch(Vector2 place)
    {
        if (++_steps % TrailSteps == 0)
            _trail.Enqueue(string.Create(CultureInfo.InvariantCulture, $"{place.X:0.0},{place.Y:0.0}"));
        if (_trail.Count > TrailLength)
            _trail.Dequeue();

        Progress(place.X);
        if (place.X < _stage.Min.X - 0.1f || place.X > _stage.Max.X + 0.1f || place.Y < -3 || place.Y > 45 || !float.IsFinite(place.X + place.Y))
            Blame("left the stage", back: _stage.Centre.X);

        if (Hero.myRigid2D.Velocity.Y > 1.4f * Hero.JumpForce && !IsCarried)
            Blame("is hurled up", back: place.X);

        _float = IsHeld || Hero.myRigid2D.Velocity.LengthSquared() > 0.2f ? 0 : _float + 1;
        if (_float == LongestFloat)
            Blame("floats");

        Physics.BoxAll(place, new Vector2(0.2f, 1), _around, GameLayers.Ground);
        // The ground is hollow: who is in it has its floor above him.
        var above = Physics.Ray(place, Vector2.UnitY, 40, 1 << GameLayers.Default);
        _burial = !Hero.dashing && (above.Entity?.Name == "Floor" || _around.Exists(thing => !thing.Trigger)) ? _burial + 1 : 0;
        if (_burial == LongestBurial)
            Blame("is in the ground");
    }

    private static bool IsHeld => Hero.IsGrounded || Hero.WallTouch || Hero.Flying || Hero.Swimming || Hero.Sitting || Hero.Treoing || Hero.Freezz || Hero.duing
        || Hero.dashing || Hero.chemming;

    private static bool IsCarried => Hero.Flying || Hero.duing || Hero.Freezz;

    private void Progress(float x)
    {
        var way = _goesRight ? x : -x;
        if (way > _farthest + Stretch)
        {
            if (float.IsFinite(_farthest))
                Crossings++;
            (_farthest, _stay) = (way, 0);
        }
        if (++_stay > LongestStay)
            Blame("is stuck", back: x + (_goesRight ? 8 : -8));
        if (_goesRight ? x > _stage.Max.X - Stretch : x < _stage.Min.X + Stretch)
            (_goesRight, _farthest, _stay) = (!_goesRight, float.NegativeInfinity, 0);
    }

    private void Blame(string what, float? back = null)
    {
        var states = typeof(NinjaMovementScript).GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance)
            .Where(field => field.FieldType == typeof(bool) && (bool)field.GetValue(Hero)!)
            .Select(field => field.Name);
        _faults.Add($"He {what} after {Crossings} crossings: {string.Join(' ', _trail)} {string.Join(' ', states)}");
        _stay = 0;
        if (back is { } x)
            Hero.Transform.Position = new Vector3(x, 12, 0);
    }
}
