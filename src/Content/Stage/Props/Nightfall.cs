namespace Duskfable.Content;

/// <summary>
/// The dark that fills its size: over all that stands, but behind whoever moves. As long as lamps of its own burn there it is only dusk. They
/// go out one after the other, from the last one on, as soon as a boss has stood there for a while. When he falls, there is nothing else to see.
/// </summary>
public sealed class Nightfall : Component
{
    /// <summary>Before things and loot, behind enemies.</summary>
    private const int Order = WorldOrder.Loot + 2;
    /// <summary>The dark comes and goes so much a second.</summary>
    private const float Pace = 0.5f;

    /// <summary>So many lamps make a street bright. More of them share the same light, and last longer.</summary>
    private const float Crowd = 6;

    /// <summary>A stage's own night reaches so far above and below it.</summary>
    private const float Headroom = 30;

    private static readonly Color Dark = new(0x12, 0x0C, 0x2A);

    public Entity[] lamps = [];
    /// <summary>How dark it is without a lamp, and how dark with many.</summary>
    public float night = 0.66f, dusk = 0.16f;
    /// <summary>Seconds until the first lamp goes out, and from one to the next.</summary>
    public float first = 30, each = 4;

    private readonly SpriteRenderer _dark = new() { Sprite = Pictures.Find("effects/thread"), Order = Order, Colour = Color.Transparent };
    private readonly AudioSource _out = ThingKit.Sound("fizzle");
    private SpriteRenderer[] _pools = [];
    private float _deep, _fights;
    private int _burning;
    private bool _isOver;

    public Vector2 Size { get; set; } = new(34, 20);

    /// <summary>It lies over the whole stage, whose lanterns are its lamps and stay lit.</summary>
    internal bool IsEverywhere { get; init; }

    protected override void Started()
    {
        if (IsEverywhere)
            Spread();
        _dark.Size = Size;
        Entity.With(_out).Holding(new Entity("dark").With(_dark));
        lamps = [.. lamps.Where(lamp => lamp is { ActiveInScene: true })];
        _burning = lamps.Length;
        _pools = [.. lamps.Select(lamp => Pool(lamp.Transform.Position + new Vector3(0, 2, 0), IsEverywhere ? 1 : MathF.Min(1, Crowd / lamps.Length)))];
        _deep = Wanted;
    }

    private void Spread()
    {
        var stage = NinjaMovementScript.Instance.camRig.Limits!.Value;
        Transform.Position = stage.Centre.Deep();
        Size = stage.Size + new Vector2(0, 2 * Headroom);
        lamps = [.. Scene.All<EveningLight>().Select(light => light.Entity.Parent!)];
    }

    private float Wanted => _isOver ? 1 : MathHelper.Lerp(night, dusk, MathF.Min(1, _burning / Crowd));

    protected override void Frame()
    {
        if (!IsEverywhere)
            WatchBoss();
        _deep += Math.Clamp(Wanted - _deep, -Pace * Time.Delta, Pace * Time.Delta);
        _dark.Colour = new Color(Dark, _deep);
    }

    private void WatchBoss()
    {
        var boss = Array.Find(Scene.All<LegacyBoss>(), boss => boss.BossActive);
        _isOver |= boss is { isAlreadyDie: true };
        if (boss is not null)
            _fights += Time.Delta;
        if (_burning > 0 && _fights > first + each * (lamps.Length - _burning))
        {
            _burning--;
            lamps[_burning].Active = false;
            _pools[_burning].Entity.Active = false;
            _out.Play();
        }
    }

    /// <summary>Light that lies over the dark.</summary>
    internal static SpriteRenderer Pool(Vector3 place, float strength = 1)
    {
        const float width = 11;
        var light = new SpriteRenderer { Sprite = ThingKit.Sprite("glow", "effects"), Size = new Vector2(width), Colour = new Color(StageColours.Gold, 0.34f * strength), Order = Order + 1 };
        Scene.Add(new Entity("pool") { Transform = { Position = place } }.With(light));
        return light;
    }
}
