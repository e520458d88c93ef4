namespace Duskfable.Game;

/// <summary>Where the bar stands on the screen, how large, and how clearly.</summary>
public partial class HealthBar
{
    private const string RootName = "HealthbarRoot";
    private const float MostLag = 0.1f;
    private const float DrainPerSecond = 0.5f;
    private static readonly Vector3 OffScreen = new(-1000, -1000, 0);

    /// <summary>Smaller the farther the camera is, by this scale.</summary>
    public bool keepSize = true;
    public float scale = 1;
    /// <summary>Percent.</summary>
    public Vector2 sizeOffsets;
    public bool DrawOFFDistance;
    public float drawDistance = 10;
    public AlphaSettings alphaSettings = new();
    /// <summary>What is left, and what trails behind it.</summary>
    public Image healthVolume, backGround;
    /// <summary>Seconds until an empty bar fades.</summary>
    public float DelayToFateOut = 1;

    private Group? _group;
    private Vector2 _size;

    private float Alpha
    {
        get => _group?.Alpha ?? 0;
        set
        {
            if (_group is not null)
                _group.Alpha = value;
        }
    }

    private float CameraDistance => Camera.Main is { } camera ? Transform.Position.Z - camera.Transform.Position.Z : 0;

    private void MakeBar()
    {
        var bar = Pool.Spawn(HealthbarPrefab.Entity, OffScreen);
        bar.Name = "HealthBar";
        bar.Transform.Attach(Root(Stage.HealthBarCanvas).Transform, keepWorld: false);
        HealthRect = bar.Need<RectTransform>();
        _group = bar.Get<Group>() ?? bar.Add<Group>();
        _group.Usable = _group.BlocksTouches = false;
        healthVolume = bar.Find("Health")!.Need<Image>();
        backGround = bar.Find("Background")!.Need<Image>();
        _size = HealthRect.SizeDelta;
        Alpha = alphaSettings.fullAplpha;
        UpdateSize();
        Follow();
    }

    private static Entity Root(Canvas canvas) => canvas.Entity.Find(RootName) ?? Scene.Add(new Entity(RootName, RectTransform.Filling()), canvas.Entity);

    private void UpdateSize()
    {
        var divisor = keepSize ? CameraDistance / scale : scale;
        HealthRect.SizeDelta = new Vector2(_size.X / (divisor - sizeOffsets.X / 100), _size.Y / (divisor - sizeOffsets.Y / 100));
    }

    // ---- each frame ----

    protected override void Frame()
    {
        if (_group is null || EnemyDie)
            return;
        var settings = alphaSettings;
        var hit = Time.Now < rate;
        if (isShowHP)
        {
            if (hit)
                Alpha = settings.onHit.onHitAlpha;
            else
                isShowHP = false;
        }
        else if (OutDistance() || !IsVisible())
            Alpha = 0;
        else if (valueHp <= 0)
            FadeOut(settings);
        else if (valueHp == defaultHealth)
            Step(settings.fullAplpha, settings.fullFadeSpeed);
        else if (hit)
            Alpha = settings.onHit.onHitAlpha;
        else
            Step(settings.defaultAlpha, settings.onHit.fadeSpeed);
    }

    protected override void LateFrame()
    {
        if (_group is null || EnemyDie)
            return;
        Follow();
        var left = healthVolume.Fill;
        var lag = Math.Min(backGround.Fill, healthVolume.Fill + MostLag);
        backGround.Fill = Math.Max(left, lag - DrainPerSecond * Time.Delta);
    }

    private void Follow()
    {
        HealthRect.AnchorMin = HealthRect.AnchorMax = Vector2.Zero;
        HealthRect.AnchoredPosition = Canvas.Over(Transform, new Vector2(0, yOffset));
    }

    public bool OutDistance() => DrawOFFDistance && CameraDistance > drawDistance;

    public bool IsVisible()
    {
        var place = HealthRect.AnchoredPosition;
        var screen = Canvas.ScreenSize;
        return place.X >= 0 && place.X < screen.X && place.Y >= 0 && place.Y < screen.Y;
    }

    private void FadeOut(AlphaSettings settings)
    {
        if (settings.nullFadeSpeed > 0)
        {
            DelayToFateOut -= Time.Delta;
            if (DelayToFateOut > 0 || backGround.Fill > 0)
                return;
        }
        Step(settings.nullAlpha, settings.nullFadeSpeed);
    }

    /// <summary>A step towards this opacity; without a speed at once.</summary>
    private void Step(float target, float speed)
    {
        var step = speed > 0 ? speed * Time.DeltaInFrames : 1;
        Alpha += Math.Clamp(target - Alpha, -step, step);
    }
}
