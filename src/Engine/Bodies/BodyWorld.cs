using nkast.Aether.Physics2D;
using nkast.Aether.Physics2D.Dynamics;

namespace Duskfable.Engine.Bodies;

/// <summary>The library's world and the order of a physics step.</summary>
internal static partial class BodyWorld
{
    public const float StepSeconds = 0.02f;

    /// <summary>Half a step: with whole ones, a standing hero would rock for ever.</summary>
    public const float SubStepSeconds = StepSeconds / 2;

    private static readonly List<Physical> Changed = [];
    private static readonly List<Body> Frozen = [], Riders = [];

    private static SolverIterations _iterations = new()
    {
        VelocityIterations = 8,
        PositionIterations = 3,
        TOIVelocityIterations = 8,
        TOIPositionIterations = 20,
        AutoClearForces = false,
    };

    private static nkast.Aether.Physics2D.Dynamics.Body _stirrer = null!;
    private static int _lastNumber, _step;

    static BodyWorld()
    {
        // The library's own limit of 8 ends the process when a larger polygon meets a line of ground.
        Settings.MaxPolygonVertices = 64;
        Reset();
    }

    public static World Solver { get; private set; } = null!;

    /// <summary>All bodies in play, in the order in which they came.</summary>
    public static List<Body> Moving { get; } = [];

    /// <summary>All hinges in play.</summary>
    public static List<Hinge> Hinges { get; } = [];

    /// <summary>Something was moved or switched from outside, so the library must look for new neighbours.</summary>
    public static bool Disturbed { get; set; }

    /// <summary>Whose pose the solver is writing back.</summary>
    public static Carrier? Writing { get; private set; }

    public static int NextNumber() => ++_lastNumber;

    /// <summary>An empty world with the usual gravity and layers that all touch.</summary>
    public static void Reset()
    {
        Solver = new World(Vector2.Zero);
        Solver.ContactManager.BeginContact = NoteBegin;
        Solver.ContactManager.PreSolve = Admit;
        _stirrer = Solver.CreateBody(new Vector2(-1e6f, -1e6f), 0, BodyType.Static);
        Changed.Clear();
        Moving.Clear();
        Hinges.Clear();
        Triggers.Clear();
        ForgetTouches();
        _lastNumber = _step = 0;
        Layers.Reset();
        Physics.Reset();
    }

    /// <summary>The table of layers has changed.</summary>
    public static void RefilterAll()
    {
        foreach (var body in Solver.BodyList)
            foreach (var fixture in body.FixtureList)
                Queue(Piece.Of(fixture).Collider);
    }

    public static void Queue(Physical part)
    {
        if (part.IsQueued)
            return;
        part.IsQueued = true;
        Changed.Add(part);
    }

    /// <summary>Brings the library's world in line with all that the game has changed.</summary>
    public static void Settle()
    {
        for (var i = 0; i < Changed.Count; i++)
        {
            var part = Changed[i];
            part.IsQueued = false;
            try
            {
                part.Settle();
            }
            catch (Exception error)
            {
                Log.Fault(error, part);
            }
        }
        Changed.Clear();
    }

    /// <summary>Moves everything by one step, and notes who touches whom.</summary>
    public static void Solve()
    {
        _step++;
        Settle();
        foreach (var hinge in Hinges)
            hinge.Join();
        Prepare();
        if (Disturbed)
        {
            // Without this, contacts would begin a step late.
            _stirrer.Position = _stirrer.Position;
            Disturbed = false;
        }

        Solver.Step(SubStepSeconds, ref _iterations);
        Hold();
        NoteBriefTouches();
        Solver.Step(SubStepSeconds, ref _iterations);
        Hold();
        Solver.ClearForces();
        NoteTouches();

        WriteBack();
        Settle();
        NoteTriggers();
    }

    private static void Prepare()
    {
        Frozen.Clear();
        Riders.Clear();
        foreach (var body in Moving)
        {
            body.BeforeSolver(Physics.Gravity);
            if (body.IsFrozen)
                Frozen.Add(body);
        }
        foreach (var body in Moving)
            if (body.Entity.Parent is not null)
                body.Board(_step, Riders);
    }

    private static void Hold()
    {
        foreach (var body in Frozen)
            body.Hold();
    }

    private static void WriteBack()
    {
        foreach (var body in Riders)
            body.MeetBearer();
        foreach (var body in Riders)
            body.Alight();
        foreach (var body in Moving)
            if (!body.IsBorne)
                Write(body);
        foreach (var body in Riders)
            Write(body);
    }

    private static void Write(Body body)
    {
        Writing = body.Carrier;
        body.AfterSolver();
        Writing = null;
    }
}
