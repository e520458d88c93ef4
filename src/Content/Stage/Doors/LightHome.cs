namespace Duskfable.Content;

/// <summary>
/// Each ending sends a light home: it rises from the gate when the hero is through, or comes free from who has fallen and sees the hero
/// first. Then it floats back along the road.
/// </summary>
internal sealed class LightHome : Component
{
    private const float GreetSeconds = 1.8f;
    private const float RiseSeconds = 0.7f;
    private const float AwaySeconds = 1.3f;
    private const float Rise = 3.6f;
    private static readonly Vector2 Away = new(-17, 6);
    private static readonly Vector3 Overhead = new(0, 2, 0);

    /// <summary>Whom it visits on its way; it must stand in the scene by itself then.</summary>
    public Transform? greets;

    private float _age;
    private Vector3 _from;

    public static Entity Build(float x, float y, Transform? greets = null) => ThingKit.Place("light", x, y)
        .With(ThingKit.Stream(ParticleLooks.Embers, 60), ThingKit.Sound("checkpoint", 0.6f), new LightHome { greets = greets })
        .Holding(Glow("halo", 4.4f, StageColours.Gold), Glow("heart", 1.5f, StageColours.Cream), Glow("spark", 0.9f, StageColours.Cream));

    private static Entity Glow(string name, float size, Color colour) => new Entity(name)
        .With(new SpriteRenderer { Sprite = ThingKit.Sprite("glow", "effects"), Colour = colour, Size = new Vector2(size), Order = WorldOrder.Front });

    protected override void Started()
    {
        _from = Transform.LocalPosition;
        Transform.Scale = Vector3.Zero;
        Need<AudioSource>().Play();
    }

    protected override void Frame()
    {
        _age += Time.Delta;
        if (greets.Alive() is { } host)
        {
            Greet(host);
            return;
        }
        var rise = Eased(_age / RiseSeconds);
        var away = MathF.Max(0, _age - RiseSeconds) / AwaySeconds;
        // It hesitates over the roof, then it is in a hurry.
        Transform.Scale = Vector3.Max(Transform.Scale, new Vector3(rise));
        Transform.LocalPosition = _from + new Vector3(Away.X * away * away, Rise * rise + Away.Y * away, 0);
    }

    private void Greet(Transform host)
    {
        var way = MathF.Min(1, _age / GreetSeconds);
        Transform.Scale = new Vector3(Eased(2 * way));
        var arc = new Vector3(0, 1.5f * MathF.Sin(MathF.PI * way), 0);
        Transform.Position = Vector3.Lerp(_from, host.Position + Overhead, MathHelper.SmoothStep(0, 1, way)) + arc;
        if (way < 1)
            return;
        greets = null;
        _from = Transform.LocalPosition;
        _age = 0;
    }

    private static float Eased(float part) => 1 - MathF.Pow(1 - MathF.Min(1, part), 3);
}
