namespace Duskfable.Game;

/// <summary>Particles on a screen, in real time.</summary>
public class UIParticles : MeshGraphic
{
    public Sprite? texture;
    /// <summary>The colour that new particles lean towards.</summary>
    public Color tint = Color.White;
    public (float Min, float Max) size = (10, 24);
    /// <summary>A share of the size for each share of the life.</summary>
    public Func<float, float> sizeOverLifetime = life => 1 - life * life * (3 - 2 * life);
    /// <summary>The share of the life after which they fade.</summary>
    public float fadeOutFrom = 0.55f;

    public int burstCount = 40;
    /// <summary>Goes on after the burst, with so many a second.</summary>
    public bool loop;
    public float ratePerSecond = 7;
    public int maxParticles = 200;

    public EmitShape shape = EmitShape.Circle;
    /// <summary>Of a circle the radius and how much higher than wide it is; of a box its sides.</summary>
    public Vector2 shapeSize = new(135, 1.4f);
    /// <summary>The outer share of the radius in which particles start.</summary>
    public float radiusThickness = 0.15f;

    public (float Min, float Max) lifetime = (0.4f, 0.75f);
    public (float Min, float Max) speed = (220, 550);
    /// <summary>How quickly they lose their speed.</summary>
    public float drag = 3.5f;
    public Vector2 constantVelocity;

    private readonly List<Particle> _particles = [];
    private float _emitAccumulator;

    /// <summary>Switched off, it lets the particles that are out live to their end.</summary>
    [NotCopied]
    public bool Emitting { get; set; }
    public bool IsAlive => Emitting || _particles.Count > 0;

    protected override void Enabled()
    {
        base.Enabled();
        Sprite = texture;
        SyncSorting();
    }

    protected override void Frame()
    {
        if (!IsAlive)
            return;
        var seconds = Time.SeenDelta;
        if (Emitting && ratePerSecond > 0)
        {
            _emitAccumulator += seconds * ratePerSecond;
            Emit((int)_emitAccumulator);
            _emitAccumulator -= (int)_emitAccumulator;
        }
        Move(seconds);
        MarkDirty();
    }

    public void Play()
    {
        SyncSorting();
        _emitAccumulator = 0;
        Emitting = loop;
        Emit(burstCount);
    }

    public void Stop(bool clear)
    {
        Emitting = false;
        if (!clear)
            return;
        _particles.Clear();
        MarkDirty();
    }

    public void Emit(int count)
    {
        for (; count > 0 && _particles.Count < maxParticles; count--)
            _particles.Add(Make());
    }

    /// <summary>With a place of its own in the order of screens, it lies just above the screen it belongs to.</summary>
    public void SyncSorting()
    {
        if (Get<Canvas>() is { OverridesOrder: true } own && Entity.Parent?.GetUp<Canvas>() is { } above)
            own.Order = above.Root.Order + 1;
    }

    private Particle Make()
    {
        var (sin, cos) = MathF.SinCos(Rng.Float(0, MathF.Tau));
        Vector2 place;
        if (shape == EmitShape.Box)
            place = new Vector2(Rng.Float(-0.5f, 0.5f), Rng.Float(-0.5f, 0.5f)) * shapeSize;
        else
        {
            var radius = shapeSize.X * (1 - radiusThickness * Rng.Float(0, 1));
            place = new Vector2(cos * radius, shapeSize.Y * sin * radius);
        }
        return new Particle
        {
            Position = place,
            Velocity = new Vector2(cos, sin) * Rng.Float(speed.Min, speed.Max),
            Life = Rng.Float(lifetime.Min, lifetime.Max),
            Size = Rng.Float(size.Min, size.Max),
            Rotation = MathHelper.ToRadians(Rng.Float(0, 360)),
            Colour = Color.Lerp(Color.White, tint, Rng.Float(0, 1)),
        };
    }

    private void Move(float seconds)
    {
        var damp = MathF.Exp(-drag * seconds);
        for (var i = _particles.Count - 1; i >= 0; i--)
        {
            var particle = _particles[i];
            if (particle.Life <= particle.Age + seconds)
            {
                _particles.RemoveAt(i);
                continue;
            }
            particle.Age += seconds;
            particle.Velocity *= damp;
            particle.Position += (particle.Velocity + constantVelocity) * seconds;
            _particles[i] = particle;
        }
    }

    protected override void Build()
    {
        foreach (var particle in _particles)
        {
            var age = particle.Age / particle.Life;
            var half = particle.Size * 0.5f * sizeOverLifetime(age);
            if (half <= 0)
                continue;
            var fade = age < fadeOutFrom || fadeOutFrom >= 1 ? 1 : 1 - (age - fadeOutFrom) / (1 - fadeOutFrom);
            var colour = particle.Colour.ToVector4() * Colour.ToVector4();
            colour.W *= fade;
            AddSquare(particle, half, new Color(colour));
        }
    }

    private void AddSquare(in Particle particle, float half, Color colour)
    {
        var (sin, cos) = MathF.SinCos(particle.Rotation);
        var x = particle.Position.X;
        var y = particle.Position.Y;
        var s = sin * half;
        var c = cos * half;
        var first = AddVertex(new Vector2(x - c + s, y - s - c), colour);
        AddVertex(new Vector2(x - c - s, y - s + c), colour, new Vector2(0, 1));
        AddVertex(new Vector2(x + c - s, y + s + c), colour, Vector2.One);
        AddVertex(new Vector2(x + c + s, y + s - c), colour, new Vector2(1, 0));
        AddTriangle(first, first + 1, first + 2);
        AddTriangle(first + 2, first + 3, first);
    }

    private struct Particle
    {
        public Vector2 Position, Velocity;
        public float Age, Life, Size, Rotation;
        public Color Colour;
    }
}
