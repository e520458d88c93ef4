using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Dynamics;
using Body = Duskfable.Engine.Bodies.Body;
using Rigid = nkast.Aether.Physics2D.Dynamics.Body;

namespace Duskfable.Benchmarks;

/// <summary>300 bodies that walk to and fro on a line of ground, once in the engine and once in the physics library alone.</summary>
internal sealed class Walkers : Benchmark
{
    private const int Count = 300;
    private const float Width = 3, Force = 20, Reach = 1;
    private static readonly Vector2 Size = new(0.9f, 2.3f);

    public override string What => "a step of 300 walking bodies, over the physics library's own two half steps";
    public override double Limit => 1.5;

    public override double Measure()
    {
        using var host = StartGame();
        return Compare.Times(() => host.Step(), new BareWorld().Step, rounds: 600);
    }

    internal static Host StartGame()
    {
        var host = new Host(new HostOptions());
        Scene.Add(new Entity("ground").With(new ChainCollider { Points = Ground() }));
        for (var i = 0; i < Count; i++)
        {
            var walker = new Entity("walker")
                .With(new Body { GravityFactor = 3, LinearDrag = 2, AngularDrag = 40 }, new BoxCollider { Size = Size, Friction = 0 }, new Walker());
            walker.Transform.Position = new(Place(i), 1.2f, 0);
            Scene.Add(walker);
        }
        return host;
    }

    private static float Place(int walker) => (walker - Count / 2) * Width;

    private static Vector2[] Ground() => [.. Enumerable.Range(-60, 121).Select(i => new Vector2(i * 10, 0))];

    /// <summary>What each walker does before a step; the same in both worlds.</summary>
    private static float Push(float x, float home, ref bool right)
    {
        if (MathF.Abs(x - home) > Reach)
            right = x < home;
        return right ? Force : -Force;
    }

    private sealed class Walker : Component
    {
        private Body _body = null!;
        private float _home;
        private bool _right = true;
        public int Touches;

        protected internal override void Started()
        {
            _body = Need<Body>();
            _home = Transform.Position.X;
        }

        protected internal override void PhysicsStep() => _body.AddForce(new(Push(Transform.Position.X, _home, ref _right), 0));
        protected internal override void ContactBegin(Contact contact) => Touches++;
        protected internal override void ContactStay(Contact contact) => Touches += contact.PointCount;
    }

    internal sealed class BareWorld
    {
        private readonly World _world = new(Vector2.Zero);
        private readonly Rigid[] _bodies = new Rigid[Count];
        private readonly bool[] _right = new bool[Count];
        private SolverIterations _iterations = new() { VelocityIterations = 8, PositionIterations = 3, TOIVelocityIterations = 8, TOIPositionIterations = 20 };

        public BareWorld()
        {
            var ground = _world.CreateBody(Vector2.Zero, 0, BodyType.Static);
            ground.IgnoreCCD = true;
            var points = Ground();
            for (var i = 0; i + 1 < points.Length; i++)
            {
                var edge = new EdgeShape(points[i], points[i + 1]) { HasVertex0 = i > 0, HasVertex3 = i + 2 < points.Length };
                if (edge.HasVertex0)
                    edge.Vertex0 = points[i - 1];
                if (edge.HasVertex3)
                    edge.Vertex3 = points[i + 2];
                ground.CreateFixture(edge).Friction = 0.4f;
            }
            for (var i = 0; i < Count; i++)
            {
                _bodies[i] = _world.CreateBody(new Vector2(Place(i), 1.2f), 0, BodyType.Dynamic);
                _bodies[i].SleepingAllowed = false;
                // What the engine makes of drags of 2 and 40.
                _bodies[i].LinearDamping = 1.942f;
                _bodies[i].AngularDamping = 25.464f;
                _bodies[i].CreateRectangle(Size.X, Size.Y, 1 / (Size.X * Size.Y), Vector2.Zero).Friction = 0;
                _right[i] = true;
            }
        }

        public void Step()
        {
            for (var i = 0; i < Count; i++)
                _bodies[i].ApplyForce(new Vector2(Push(_bodies[i].Position.X, Place(i), ref _right[i]), -9.81f * 3));
            _world.Step(0.01f, ref _iterations);
            _world.Step(0.01f, ref _iterations);
            _world.ClearForces();
        }
    }
}
