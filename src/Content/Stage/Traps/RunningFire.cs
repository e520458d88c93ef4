namespace Duskfable.Content;

/// <summary>
/// Fire that comes after the hero along a line of the map, a little slower than he runs, and never farther behind than a view. What it has
/// passed is burnt and safe. Whoever comes back before its beginning finds it waiting as at first.
/// </summary>
public sealed class RunningFire : Component, ITravels
{
    /// <summary>Between one flame and the next, and how many burn at once.</summary>
    private const float Apart = 1.5f;
    private const int Flames = 7;
    private const float Height = 3.4f;
    /// <summary>The ground is looked for so far above and below the line.</summary>
    private const float Above = 1.5f, Below = 3.5f;
    /// <summary>So far it reaches past the middle of somebody whom it has caught, and hurts him anew after so long.</summary>
    private const float Bite = 0.4f, BiteSeconds = 1.5f;

    private static readonly ParticleLook Blaze = ParticleLooks.Fire with
    {
        Shapes = ["effects/flame"], Size = (1.1f, 2.3f), Life = (0.4f, 0.7f), Speed = (1.5f, 4), Direction = 90, Spread = 12, Drag = 1,
        Spin = (0, 0), Angle = (-10, 10), Area = new Vector2(Apart, 0.2f),
    };

    public Vector2[] path = [Vector2.Zero, new(20, 0)];
    public float speed = 6;
    /// <summary>It begins when he is so far past its first point.</summary>
    public float lead = 8;
    /// <summary>Farther behind it hurries.</summary>
    public float farthest = 12;

    private readonly ParticleSystem[] _flames = new ParticleSystem[Flames];
    private readonly AudioSource _roar = new() { Clip = AudioClip.Get("fire-breath"), Volume = 0.5f, Loop = true };
    private Entity _heat = null!;
    private float _front, _ground, _bites;
    private int _step;
    private bool _runs, _isPast;

    private static NinjaMovementScript Hero => NinjaMovementScript.Instance;
    private static float HeroX => Hero.Transform.Position.X;
    private float Begins => path[0].X;
    private float Ends => path[^1].X;

    protected override void Created()
    {
        for (var i = 0; i < Flames; i++)
        {
            _flames[i] = ThingKit.Stream(Blaze, 22).Waiting();
            Entity.Holding(new Entity("flame").With(_flames[i]));
        }
        _heat = ThingKit.Harm(GameTags.TrapLua, new BoxCollider { Size = new Vector2(Apart * Flames, Height) });
        Entity.With(_roar).Holding(_heat.Hidden());
    }

    protected override void PhysicsStep()
    {
        var past = HeroX - Begins;
        if (_runs && past < lead - 1)
            GoOut();
        else if (!_runs && past > lead && HeroX < Ends)
            Begin();
        if (!_runs)
            return;
        // It runs past him only when he stands above it: at his heels it stays, and bites again and again.
        var isLevel = _front > HeroX + Bite;
        _isPast |= isLevel && Hero.IsGrounded && Hero.Transform.Position.Y > _ground + Height + Bite;
        if (isLevel && !_isPast)
        {
            if (Time.Now < _bites)
                return;
            _bites = Time.Now + BiteSeconds;
            _heat.Active = false;
        }
        else
        {
            var hurries = HeroX - _front > farthest ? 2 : 1;
            _front += speed * hurries * Time.Delta;
        }
        while (_front > Begins + _step * Apart)
            Advance();
        _heat.Active = _front < Ends + Apart;
        _heat.Transform.Position = new Vector3(_front - Apart * Flames / 2, _ground + Height / 2, 0);
    }

    private void Begin()
    {
        _runs = true;
        _isPast = false;
        _front = Begins;
        _step = 0;
        _ground = path[0].Y;
        _roar.Play();
        AudioPlus.Instance.SapNha();
        CallLater(nameof(Hush), 1.2f);
    }

    public void Hush() => AudioPlus.Instance.SapXong();

    private void GoOut()
    {
        _runs = false;
        _heat.Active = false;
        _roar.Stop();
        foreach (var flame in _flames)
            flame.Stop();
    }

    /// <summary>The last flame becomes the first one. Over an abyss nothing burns, and behind the end neither.</summary>
    private void Advance()
    {
        var x = Begins + _step * Apart;
        var flame = _flames[_step++ % Flames];
        flame.Stop();
        if (x > Ends)
        {
            _roar.Stop();
            return;
        }
        _ground = path.HeightAt(x);
        var ground = Physics.Ray(new Vector2(x, _ground + Above), -Vector2.UnitY, Above + Below, GameLayers.Ground);
        if (!ground.Found)
            return;
        flame.Transform.Position = ground.Point.Deep();
        flame.Play();
    }
}
