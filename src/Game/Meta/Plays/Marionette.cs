namespace Duskfable.Game;

/// <summary>A paper figure on a stick, held from below the little stage. In real time, since the game stands still meanwhile.</summary>
public class Marionette : Component
{
    private const float ComeSeconds = 0.5f;
    private const float TurnSeconds = 0.2f;
    private const float TiltSeconds = 0.3f;
    private const float HopSeconds = 0.4f;
    private const float HopHeight = 90;
    private const float BowSeconds = 0.9f;
    private const float BowDegrees = 30;
    private const float LookDegrees = 22;
    private const float LeanDegrees = 14;
    private const float SinkPart = 0.2f;
    private const float WalkSeconds = 0.9f;
    /// <summary>Who has walked through somebody stands so far behind him.</summary>
    private const float Behind = 240;
    private const float FlySeconds = 0.6f, FlyHeight = 1500;
    private const float FlyDegrees = 700;

    /// <summary>The hand of whoever speaks is never quite still.</summary>
    private const float NodDegrees = 3.2f;
    private const float NodsASecond = 3.4f;
    private const float SecondsALetter = 0.05f;

    /// <summary>The hero's height on this stage; what is larger or smaller is brought nearer to him, within these borders.</summary>
    private const float HeroHeight = 390;
    private const float LeastHeight = 220, MostHeight = 450, MostWidth = 500;
    /// <summary>So far below the stage nothing is seen of anybody.</summary>
    private const float Below = 620;

    /// <summary>What a beat can ask for.</summary>
    public static readonly IReadOnlyDictionary<string, Action<Marionette>> Movements = new Dictionary<string, Action<Marionette>>
    {
        ["come"] = puppet => puppet._rise.To(0, ComeSeconds, Ease.OutBack, delay: 0.1f),
        ["turn"] = puppet => puppet._facing.To(-puppet._facing.Target, TurnSeconds, Ease.InOut),
        ["lean"] = puppet => puppet._tilt.To(LeanDegrees * puppet.Towards, TiltSeconds),
        ["look-down"] = puppet => puppet._tilt.To(LookDegrees * puppet._facing.Target, TiltSeconds),
        ["hop"] = puppet => puppet._hop.Begin(HopSeconds),
        ["sink"] = puppet => puppet._rise.To(puppet._rise.Target - puppet.Height * SinkPart, TiltSeconds, Ease.OutBack),
        ["upside-down"] = puppet => puppet._somersault.To(180, TiltSeconds, Ease.OutBack),
        ["pass-through"] = puppet => puppet._way.To(puppet.other.Place + Behind * puppet.Towards - puppet._home.X, WalkSeconds, Ease.InOut),
        ["fly-off"] = puppet => puppet.FlyOff(),
        ["bow"] = puppet => puppet.Bow(),
    };

    public PuppetGraphic figure;
    public Marionette other;
    public bool looksLeft;

    private Glide _rise, _way, _facing, _tilt, _somersault;
    private Swing _hop, _bow;
    private float _speaksFor;
    private bool _hasFlown;
    private Vector2 _home;

    /// <summary>From its feet to the top of its head.</summary>
    public float Height { get; private set; }
    /// <summary>Where it stands, from the middle of the stage.</summary>
    public float Place => _home.X + _way.Target;

    /// <summary>The top of its head, from the edge of the stage.</summary>
    public float Top => _home.Y + _rise.Target + Height;

    private RectTransform Hand => (RectTransform)Transform;
    private float Towards => MathF.Sign(other.Place - Place);

    protected override void Started()
    {
        _home = Hand.AnchoredPosition;
        _facing.Jump(looksLeft ? -1 : 1);
        _rise.Jump(-Below);
        Fit();
        Pose();
    }

    protected override void Frame()
    {
        _rise.Advance();
        _way.Advance();
        _facing.Advance();
        _tilt.Advance();
        _somersault.Advance();
        _hop.Advance();
        _bow.Advance();
        _speaksFor -= Time.RealDelta;
        Pose();
    }

    public void Speak(string words) => _speaksFor = words.Length * SecondsALetter;

    /// <summary>The figure stands with the middle of what is seen of it over the stick, as large as it can be.</summary>
    private void Fit()
    {
        var (min, max) = figure.AtRest;
        var size = (max - min) * HeroHeight;
        var scale = MathF.Min(MathF.Min(MostHeight / size.Y, MostWidth / size.X), MathF.Max(1, LeastHeight / size.Y));
        Height = size.Y * scale;
        var hero = HeroHeight * scale;
        var middle = (min + max) / 2;
        var rect = figure.Rect;
        rect.Size = new Vector2(hero);
        rect.Pivot = new Vector2(0.5f + middle.X, middle.Y);
        rect.AnchoredPosition = new Vector2(0, Height / 2);
    }

    private void FlyOff()
    {
        _hasFlown = true;
        _rise.To(FlyHeight, FlySeconds, Ease.Out);
        _somersault.To(FlyDegrees, FlySeconds, Ease.Linear);
    }

    private void Bow()
    {
        if (_hasFlown)
        {
            _rise.Jump(-Below);
            _rise.To(0, ComeSeconds, Ease.OutBack);
            _somersault.Jump(0);
        }
        _tilt.To(0, TiltSeconds);
        _bow.Begin(BowSeconds);
    }

    private void Pose()
    {
        var nod = _speaksFor > 0 ? NodDegrees * MathF.Sin(Time.RealNow * NodsASecond * MathF.Tau) : 0;
        var tilt = _tilt.Value + BowDegrees * _bow.Value * _facing.Target + nod;
        Hand.AnchoredPosition = _home + new Vector2(_way.Value, _rise.Value + HopHeight * _hop.Value);
        Hand.LocalAngles = new Vector3(0, 0, -tilt);
        // It turns round like a sheet of paper.
        figure.Transform.Scale = new Vector3(_facing.Value, 1, 1);
        figure.Transform.LocalAngles = new Vector3(0, 0, _somersault.Value);
    }

    /// <summary>Goes from 0 to 1 and back once.</summary>
    private struct Swing
    {
        private Glide _way;

        public readonly float Value => MathF.Sin(_way.Value * MathF.PI);

        public void Begin(float seconds)
        {
            _way.Jump(0);
            _way.To(1, seconds, Ease.Linear);
        }

        public void Advance() => _way.Advance();
    }
}
