using System.Numerics;

namespace Duskfable.Engine.Drawing;

/// <summary>
/// Small pieces of paper, petals, embers and ink that fly for a moment. They move in world space: live ones stay where they are
/// when the system moves, unless their look goes along. It draws its own chance, so that an effect never changes how a repeated run goes on.
/// </summary>
public partial class ParticleSystem : Renderer
{
    private const int MostParticles = 1000;

    private static readonly List<ParticleSystem> On = [];

    private Particle[] _particles = [];
    private int _count;
    private float _time, _toEmit;
    private ParticleLook? _shapesOf;
    private Sprite?[] _shapes = [];
    private bool _playing, _mustReport;
    private uint _chance;
    private Bounds _bounds;
    private Vector2 _place;

    public ParticleLook Look { get; set; } = new();
    /// <summary>Particles a second while it plays.</summary>
    public float Rate { get; set; }
    /// <summary>Particles at once when it begins to play, and at each turn of a loop.</summary>
    public int Burst { get; set; }
    public bool Loop { get; set; }
    /// <summary>How long it emits, in seconds.</summary>
    public float Duration { get; set; } = 1;
    public bool PlayOnStart { get; set; } = true;
    /// <summary>Begins as if it had played for a while, so that falling snow already fills the air.</summary>
    public bool Warm { get; set; }
    public Color StartColour { get; set; } = Color.White;
    public float LongestLife => Look.Life.To;
    /// <summary>Raised when a play has ended and its last particle is gone.</summary>
    public EventList Stopped = new();
    /// <summary>Raised when a particle meets a collider of the look's layers, with the collider's entity.</summary>
    public EventList<Entity> Touched = new();
    /// <summary>Where the particle has met it of which <see cref="Touched"/> tells.</summary>
    public Vector2 TouchPoint { get; private set; }

    public override Bounds Bounds => _bounds;
    /// <summary>How many particles fly at this moment.</summary>
    public int Count => _count;

    /// <summary>Is it emitting, or does a particle still fly?</summary>
    public bool IsAlive(bool withChildren = true)
    {
        if (_playing || _count > 0)
            return true;
        return withChildren && AnyBelow(Entity, static system => system.IsAlive(withChildren: false));
    }

    /// <summary>Starts from the beginning; a loop that plays already goes on. What flies stays.</summary>
    public void Play(bool withChildren = true)
    {
        if (!(_playing && Loop))
            Begin();
        if (withChildren)
            AnyBelow(Entity, static system =>
            {
                system.Play(withChildren: false);
                return false;
            });
    }

    /// <summary>Emits no more; what flies goes on.</summary>
    public void Stop(bool withChildren = true)
    {
        _playing = false;
        if (withChildren)
            AnyBelow(Entity, static system =>
            {
                system.Stop(withChildren: false);
                return false;
            });
    }

    /// <summary>Takes away what flies.</summary>
    public void Clear(bool withChildren = true)
    {
        _count = 0;
        if (withChildren)
            AnyBelow(Entity, static system =>
            {
                system.Clear(withChildren: false);
                return false;
            });
    }

    protected internal override void Enabled()
    {
        base.Enabled();
        On.Add(this);
        FindShapes();
        if (PlayOnStart)
            Play(withChildren: false);
    }

    protected internal override void Disabled()
    {
        base.Disabled();
        On.Remove(this);
        _playing = _mustReport = false;
        _count = 0;
    }

    /// <summary>Moves every particle by a frame of game time.</summary>
    internal static void MoveAll(float seconds)
    {
        if (seconds <= 0)
            return;
        // A listener may switch systems off or on.
        for (var i = On.Count - 1; i >= 0; i--)
        {
            if (i >= On.Count)
                continue;
            var system = On[i];
            try
            {
                system.Advance(seconds);
            }
            catch (Exception mistake) // of a listener
            {
                Log.Fault(mistake, system);
            }
        }
    }

    private void Begin()
    {
        _playing = _mustReport = true;
        _time = _toEmit = 0;
        var place = Transform.Position;
        if (_count == 0)
            _place = place.Flat();
        _chance = Mix(place.X, place.Y, Time.FrameIndex) | 1;
        Emit(Burst);
        if (Loop && Warm)
            WarmUp();
    }

    private void Advance(float seconds)
    {
        if (_playing)
        {
            _time += seconds;
            _toEmit += Rate * seconds;
            Emit((int)_toEmit);
            _toEmit -= (int)_toEmit;
            if (_time >= Duration)
                NextTurn();
        }
        Move(seconds);
        ReportTouches();

        if (_mustReport && !_playing && _count == 0)
        {
            _mustReport = false;
            Stopped.Raise();
        }
    }

    private void NextTurn()
    {
        _playing = Loop;
        _time = 0;
        if (Loop)
            Emit(Burst);
    }

    private void WarmUp()
    {
        const float Step = 0.1f;
        for (float time = 0; time < LongestLife; time += Step)
            Advance(Step);
    }

    /// <summary>Asks every system below an entity, until one says yes.</summary>
    private static bool AnyBelow(Entity entity, Func<ParticleSystem, bool> ask)
    {
        for (var i = 0; i < entity.ChildCount; i++)
        {
            var child = entity.Child(i);
            if (!child.Active)
                continue;
            if (child.Get<ParticleSystem>() is { } system && ask(system) || AnyBelow(child, ask))
                return true;
        }
        return false;
    }

    /// <summary>The pictures of the look, asked for as soon as it is known, so that they are painted in time.</summary>
    private void FindShapes()
    {
        if (ReferenceEquals(_shapesOf, Look))
            return;
        _shapesOf = Look;
        _shapes = [.. Look.Shapes.Select(Pictures.Find)];
    }

    /// <summary>0 up to but not 1.</summary>
    private float Chance()
    {
        _chance ^= _chance << 13;
        _chance ^= _chance >> 17;
        _chance ^= _chance << 5;
        return (_chance >> 8) * (1f / (1 << 24));
    }

    /// <summary>A seed from place and time: copies that play together differ, repeated runs don't.</summary>
    private static uint Mix(float x, float y, int frame)
    {
        var mixed = BitConverter.SingleToUInt32Bits(x) * 2654435761
            ^ BitOperations.RotateLeft(BitConverter.SingleToUInt32Bits(y), 11) * 2246822519
            ^ (uint)frame * 3266489917;
        return mixed ^ mixed >> 15;
    }
}
