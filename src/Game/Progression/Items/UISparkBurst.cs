namespace Duskfable.Game;

/// <summary>Sparks on a canvas: a fixed number of pictures that fly off, fall and go out. In real time.</summary>
public class UISparkBurst : Component
{
    public Sprite? sprite;
    public Material? material;
    /// <summary>The colours from the beginning of its life, 0, to its end, 1. Without any it has those of its picture.</summary>
    public (float At, Color Colour)[] colorOverLife =
    [
        (0, new Color(1, 1, 0.9f)), (0.25f, new Color(1, 0.85f, 0.4f)), (0.6f, new Color(1, 0.54f, 0.17f)),
        (0.7f, new Color(1, 0.45f, 0.1f, 0.75f)), (1, new Color(0.8f, 0.15f, 0.05f, 0)),
    ];
    public Vector2 size = new(12, 6);
    public (float Min, float Max) sizeScale = (0.6f, 1.3f);
    /// <summary>How much longer a spark is for each unit of its speed.</summary>
    public float stretch = 0.004f;
    /// <summary>How much its light trembles, 0 to 1.</summary>
    public float flicker;
    public int count = 40;
    /// <summary>The direction of the sparks in degrees: 0 to the right, 90 upward.</summary>
    public (float Min, float Max) angle = (15, 165);
    /// <summary>Canvas units a second.</summary>
    public (float Min, float Max) speed = (700, 1800);
    public (float Min, float Max) lifetime = (0.35f, 0.7f);
    public float spawnRadius = 10;
    public float gravity = -2600;
    /// <summary>The share of its speed that a spark loses in a second, as an exponent.</summary>
    public float drag = 2;

    private Spark[] _sparks = [];
    private int _alive;

    public bool IsAlive => _alive > 0;

    protected override void Created()
    {
        _sparks = new Spark[count];
        for (var i = 0; i < count; i++)
        {
            _sparks[i].Picture = new Image { Sprite = sprite, Material = material };
            var spark = new Entity($"p{i}", new RectTransform { SizeDelta = size }) { Active = false };
            spark.Add(_sparks[i].Picture);
            spark.Transform.Attach(Transform, keepWorld: false);
        }
    }

    protected override void Disabled() => Clear();

    public void Clear()
    {
        foreach (var spark in _sparks)
            spark.Picture.Entity.Active = false;
        _alive = 0;
    }

    public void Emit()
    {
        foreach (ref var spark in _sparks.AsSpan())
        {
            var (y, x) = MathF.SinCos(MathHelper.ToRadians(Rng.Float(angle.Min, angle.Max)));
            spark.Velocity = new Vector2(x, y) * Rng.Float(speed.Min, speed.Max);
            spark.Place = Rng.InDisc() * spawnRadius;
            spark.Age = 0;
            spark.Life = Rng.Float(lifetime.Min, lifetime.Max);
            spark.Scale = Rng.Float(sizeScale.Min, sizeScale.Max);
            spark.Seed = Rng.Float(0, 100);
            spark.Picture.Entity.Active = true;
            Draw(spark);
        }
        _alive = count;
    }

    protected override void Frame()
    {
        if (_alive == 0)
            return;
        var seconds = Time.RealDelta;
        var damping = MathF.Exp(-drag * seconds);
        _alive = 0;
        foreach (ref var spark in _sparks.AsSpan())
        {
            if (!spark.Picture.Entity.Active)
                continue;
            spark.Age += seconds;
            if (spark.Age >= spark.Life)
            {
                spark.Picture.Entity.Active = false;
                continue;
            }
            spark.Velocity = spark.Velocity * damping + new Vector2(0, gravity * seconds);
            spark.Place += spark.Velocity * seconds;
            Draw(spark);
            _alive++;
        }
    }

    private void Draw(in Spark spark)
    {
        var velocity = spark.Velocity.Length();
        var rect = spark.Picture.Rect;
        rect.AnchoredPosition = spark.Place;
        var turn = velocity > 0.01f && stretch > 0 ? MathF.Atan2(spark.Velocity.Y, spark.Velocity.X) : 0;
        rect.LocalAngles = new Vector3(0, 0, MathHelper.ToDegrees(turn));
        rect.Scale = new Vector3(spark.Scale * (velocity * stretch + 1), spark.Scale, 1);

        var colour = ColourAt(spark.Age / spark.Life);
        if (flicker > 0)
            colour.A = (byte)(colour.A * (1 - flicker * Rng.Noise(spark.Seed, spark.Age * 12)));
        spark.Picture.Colour = colour;
    }

    private Color ColourAt(float passed)
    {
        if (colorOverLife.Length == 0)
            return Color.White;
        var next = 0;
        while (next < colorOverLife.Length - 1 && colorOverLife[next].At < passed)
            next++;
        var (from, to) = (colorOverLife[Math.Max(next - 1, 0)], colorOverLife[next]);
        if (passed >= to.At || from == to)
            return to.Colour;
        return Color.Lerp(from.Colour, to.Colour, (passed - from.At) / (to.At - from.At));
    }

    private struct Spark
    {
        public Image Picture;
        public Vector2 Place, Velocity;
        public float Age, Life, Scale, Seed;
    }
}
