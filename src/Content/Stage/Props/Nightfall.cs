namespace Duskfable.Content;

/// <summary>
/// The dark that fills its size: over all that stands, but behind whoever moves. Lamps of its own and every <see cref="Glimmer"/> open it. The
/// lamps go out one after the other, from the last one on: with each wave that has fallen there, or as soon as a boss has stood there for a
/// while. When he falls, there is nothing else to see.
/// </summary>
public sealed class Nightfall : Component
{
    /// <summary>Before things and loot, behind enemies.</summary>
    private const int Order = WorldOrder.Loot + 2;
    /// <summary>The dark comes and goes so much a second.</summary>
    private const float Pace = 0.5f;

    /// <summary>So many lamps make a street bright. More of them share the same light, and last longer.</summary>
    private const float Crowd = 6;

    /// <summary>So far a lamp opens the dark, and so much of it stays where he stands.</summary>
    private const float Reach = 8, Left = 0.08f;
    /// <summary>How bright a lamp is while the hero is farther away than this, where they greet him.</summary>
    private const float Waiting = 0.55f, Near = 11;

    /// <summary>The dark is a net of places a unit apart, which moves along with the view.</summary>
    private const int Columns = 48, Rows = 30;

    /// <summary>A stage's own night reaches so far above and below it.</summary>
    private const float Headroom = 30;

    /// <summary>How strong the light of a lamp lies over the dark.</summary>
    private const float Glow = 0.34f;

    private static readonly Color Dark = new(0x12, 0x0C, 0x2A);

    public Entity[] lamps = [];
    /// <summary>How dark it is without a lamp, and how dark with many.</summary>
    public float night = 0.66f, dusk = 0.16f;
    /// <summary>Seconds until the first lamp goes out, and from one to the next.</summary>
    public float first = 30, each = 4;
    /// <summary>From its sides inwards it takes so far to grow dark. Below and above, it begins within a unit then.</summary>
    public float edge;
    /// <summary>Whoever holds them raises them as the hero comes by.</summary>
    public bool greet;
    /// <summary>It lies over a fight, and each wave that falls takes a lamp with it.</summary>
    public bool withWaves;

    private readonly MeshRenderer _dark = new() { Order = Order };
    private readonly List<(Vector2 Place, float Reach, float Strength)> _lights = [];
    private readonly AudioSource _out = ThingKit.Sound("fizzle");
    private SpriteRenderer[] _pools = [];
    private LegacyBoss[] _bosses = [];
    private float _deep, _fights;
    private int _burning;
    /// <summary>The first wave of the fight below, among those of all fights.</summary>
    private int? _firstWave;
    private bool _isOver;

    public Vector2 Size { get; set; } = new(34, 20);

    /// <summary>It lies over the whole stage, whose lanterns are its lamps and stay lit.</summary>
    internal bool IsEverywhere { get; init; }

    protected override void Started()
    {
        if (IsEverywhere)
            Spread();
        Weave();
        _bosses = Scene.All<LegacyBoss>(withInactive: true);
        Entity.With(_out);
        // It moves with the view, so it belongs to no part of the stage.
        Scene.Add(new Entity("dark") { Transform = { Position = Transform.Position } }.With(_dark));
        lamps = [.. lamps.Where(lamp => lamp is { ActiveInScene: true })];
        _burning = lamps.Length;
        _pools = [.. lamps.Select(lamp => Pool(lamp.Transform.Position + new Vector3(0, 2, 0), IsEverywhere ? 1 : MathF.Min(1, Crowd / lamps.Length)))];
        _deep = Wanted;
        Darken();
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
        if (withWaves)
            WatchFight();
        else if (!IsEverywhere)
            WatchBoss();
        _deep += Math.Clamp(Wanted - _deep, -Pace * Time.Delta, Pace * Time.Delta);
        if (greet)
            Greet();
        Darken();
    }

    // ---- the dark ----

    private void Weave()
    {
        _dark.Resize(Columns * Rows, 2 * (Columns - 1) * (Rows - 1));
        var triangle = 0;
        for (var row = 0; row < Rows - 1; row++)
            for (var column = 0; column < Columns - 1; column++)
            {
                var corner = row * Columns + column;
                _dark.SetTriangle(triangle++, corner, corner + 1, corner + Columns);
                _dark.SetTriangle(triangle++, corner + 1, corner + Columns + 1, corner + Columns);
            }
    }

    private void Darken()
    {
        if (Camera.Main is not { } camera)
            return;
        var centre = Transform.Position.Flat();
        var (low, high) = (centre - Size / 2, centre + Size / 2);
        var corner = new Vector2(MathF.Floor(camera.View.Centre.X) - Columns / 2, MathF.Floor(camera.View.Centre.Y) - Rows / 2);
        var end = corner + new Vector2(Columns, Rows);
        _dark.Running = end.X > low.X && corner.X < high.X && end.Y > low.Y && corner.Y < high.Y;
        if (!_dark.Running)
            return;
        FindLights(corner, end);
        var lid = MathF.Min(edge, 1);
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++)
            {
                var place = Vector2.Clamp(corner + new Vector2(column, row), low, high);
                var inside = Inside(place.X - low.X, edge) * Inside(high.X - place.X, edge) * Inside(place.Y - low.Y, lid) * Inside(high.Y - place.Y, lid);
                _dark.SetVertex(row * Columns + column, place - centre, new Color(Dark, _deep * Shade(place) * inside));
            }
    }

    private static float Inside(float way, float edge) => edge > 0 ? MathHelper.SmoothStep(0, 1, Math.Clamp(way / edge, 0, 1)) : 1;

    private void FindLights(Vector2 low, Vector2 high)
    {
        _lights.Clear();
        foreach (var light in Glimmer.Burning)
        {
            var (place, reach) = (light.Transform.Position.Flat(), light.reach);
            if (place.X > low.X - reach && place.X < high.X + reach && place.Y > low.Y - reach && place.Y < high.Y + reach)
                _lights.Add((place, reach, light.strength));
        }
    }

    /// <summary>How much of the dark the lights leave there.</summary>
    private float Shade(Vector2 place)
    {
        var shade = 1f;
        foreach (var (light, reach, strength) in _lights)
        {
            var far = Vector2.DistanceSquared(place, light) / (reach * reach);
            if (far < 1)
                shade *= 1 - strength * (1 - far) * (1 - far);
        }
        return MathF.Max(shade, Left);
    }

    private void Greet()
    {
        var hero = NinjaMovementScript.Instance.Transform.Position.X;
        for (var i = 0; i < _burning; i++)
        {
            var flame = _pools[i].Need<Glimmer>();
            var wanted = MathF.Abs(hero - flame.Transform.Position.X) < Near ? 1 : Waiting;
            flame.strength += Math.Clamp(wanted - flame.strength, -Time.Delta, Time.Delta);
            _pools[i].Colour = new Color(StageColours.Gold, Glow * flame.strength);
        }
    }

    private void WatchBoss()
    {
        var boss = Array.Find(_bosses, boss => boss.BossActive);
        _isOver |= boss is { isAlreadyDie: true };
        if (boss is not null)
            _fights += Time.Delta;
        if (_fights > first + each * (lamps.Length - _burning))
            PutOut();
    }

    private void WatchFight()
    {
        if (MathF.Abs(NinjaMovementScript.Instance.Transform.Position.X - Transform.Position.X) > Size.X / 2)
            return;
        var wave = GameManager.Instance.currentEnemiesIndex;
        _firstWave ??= wave;
        if (wave - _firstWave > lamps.Length - _burning)
            PutOut();
    }

    private void PutOut()
    {
        if (_burning == 0)
            return;
        _burning--;
        lamps[_burning].Active = false;
        _pools[_burning].Entity.Active = false;
        _out.Play();
    }

    /// <summary>Light that opens the dark, and lies over it.</summary>
    internal static SpriteRenderer Pool(Vector3 place, float strength = 1)
    {
        const float width = 11;
        var light = new SpriteRenderer { Sprite = ThingKit.Sprite("glow", "effects"), Size = new Vector2(width), Colour = new Color(StageColours.Gold, Glow * strength), Order = Order + 1 };
        Scene.Add(new Entity("pool") { Transform = { Position = place } }.With(light, new Glimmer { reach = Reach, strength = strength }));
        return light;
    }
}
