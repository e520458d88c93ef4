namespace Duskfable.Content;

/// <summary>
/// Two hounds that hunt the hero along a line of the map. They run through him and a good way on, stand about, and come back. Who hangs or
/// leaps above them is forgotten. Behind the end of the line they only sit.
/// </summary>
public sealed class Pack : Component, ITravels
{
    private const string Figure = "temple-dog";
    private const int Hounds = 2;
    private const float Apart = 2.2f;
    private const float Height = 1.7f;
    private const float Beyond = 9;
    /// <summary>They growl before they run.</summary>
    private const float Pause = 1.4f;
    /// <summary>Nobody gets farther away from them, unless he fell and begins again: then they do, too.</summary>
    private const float Farthest = 13, Lost = 2 * Farthest;

    public Vector2[] path = [Vector2.Zero, new(20, 0)];
    public float speed = 13, lead = 6;

    private readonly Entity[] _hounds = new Entity[Hounds];
    private readonly AudioSource _growl = new() { Clip = AudioClip.Get("dog-growl") }, _steps = new() { Clip = AudioClip.Get("dog-run"), Volume = 0.6f };
    private Entity _teeth = null!;
    private float _x, _waits;
    private int _way = 1;
    private bool _hunts;

    /// <summary>They run, with the first one here, to the right or left.</summary>
    public bool Runs => _teeth.Active;
    public float Front => _x;
    public int Way => _way;

    /// <summary>Here their way leads over a hollow, and whose head is no higher than this stands below them.</summary>
    public bool LeapsOver(float x, float head) => head < GroundAt(x);

    private static float HeroX => NinjaMovementScript.Instance.Transform.Position.X;

    protected override void Created()
    {
        for (var i = 0; i < Hounds; i++)
        {
            _hounds[i] = new Entity("hound").Hidden().With(
                new Puppet(Figure) { Order = WorldOrder.Enemies }, new Animator(new AnimatorController(Figure).Loop("temple-dog-run", "Runs").Loop("idle")));
            Entity.Holding(_hounds[i]);
        }
        _teeth = ThingKit.Harm(GameTags.TrapLua, new BoxCollider { Size = new Vector2(Apart * (Hounds - 1) + 1.4f, Height) }).Hidden();
        Entity.Holding(_teeth, new Entity("growl").With(_growl), new Entity("steps").With(_steps));
    }

    protected override void PhysicsStep()
    {
        var past = HeroX - path[0].X;
        if ((!_hunts || MathF.Abs(HeroX - _x) > Lost) && past > lead && HeroX < path[^1].X)
            Begin();
        else if (_hunts && past < lead - 1)
            Show(_hunts = false);
        if (!_hunts)
            return;
        if (Time.Now < _waits)
        {
            // They have turned, and he has slipped past them off their road: he has got away. And they don't run at somebody who can't.
            if (_way < 0 && HeroX > path[^1].X)
                _waits = float.PositiveInfinity;
            else if (NinjaMovementScript.Instance.IsCaught || !MainEventsLog.Instance.HasControl)
                _waits = MathF.Max(_waits, Time.Now + Pause);
            // As long as they stand there, he may get away, but not out of sight.
            if (_way * (HeroX - _x) > Farthest)
                _x = MathF.Min(HeroX - _way * Farthest, path[^1].X);
            Place(runs: false);
            return;
        }
        _x = Math.Clamp(_x + _way * speed * Time.Delta, path[0].X - Beyond, path[^1].X);
        Place(runs: true);
        if (_way * (_x - HeroX) < Beyond && _x < path[^1].X)
            return;
        // At the end of their road they have nothing more to do.
        if (HeroX > path[^1].X)
            _waits = float.PositiveInfinity;
        else
            Turn();
    }

    private void Begin()
    {
        Show(_hunts = true);
        _way = 1;
        _x = HeroX - Farthest;
        Wait();
    }

    private void Turn()
    {
        _way = -_way;
        Wait();
    }

    private void Wait()
    {
        _waits = Time.Now + Pause;
        _growl.Play();
    }

    private void Show(bool there)
    {
        foreach (var hound in _hounds)
            hound.Active = there;
        _teeth.Active = false;
    }

    private void Place(bool runs)
    {
        for (var i = 0; i < Hounds; i++)
        {
            var x = _x - _way * i * Apart;
            var hound = _hounds[i];
            hound.Transform.Position = new Vector3(x, GroundAt(x), 0);
            hound.Transform.Angles = new Vector3(0, _way > 0 ? 0 : 180, 0);
            hound.Need<Animator>().Set("Runs", runs);
        }
        if (runs && !_teeth.Active)
            _steps.Play();
        _teeth.Active = runs;
        _teeth.Transform.Position = new Vector3(_x - _way * Apart / 2, GroundAt(_x) + Height / 2, 0);
    }

    /// <summary>They leap over hollows, so the line alone says how high they run.</summary>
    private float GroundAt(float x) => path.HeightAt(x);
}
