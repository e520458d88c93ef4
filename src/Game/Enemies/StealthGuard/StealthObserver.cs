namespace Duskfable.Game.StealthGuard;

/// <summary>
/// A watcher. What he sees makes him suspicious, the nearer the faster; when he is sure he sounds the alarm, and calms down after a while.
/// </summary>
public class StealthObserver : Component
{
    private static readonly Color Doubt = new(1, 0.7f, 0.2f, 1), Alarm = new(1, 0.2f, 0.15f, 1);

    public FacingMode facingMode;
    /// <summary>Its right side gives the direction, or its left where the figure is drawn that way.</summary>
    public Transform? facingReference;
    public bool artFacesLeft, startFacingRight = true;
    public Transform? pointA, pointB;

    /// <summary>Seconds until he is sure at the end of his sight, and how much faster at its beginning.</summary>
    public float timeToSpot = 1.2f, closeMultiplier = 3;
    public float suspicionDecay = 0.5f;
    /// <summary>Seconds that an alarm lasts; negative: for ever.</summary>
    public float alertHold = 2;

    /// <summary>Without it he senses nothing.</summary>
    public GuardVision? vision;
    public GuardAlertIcon? icon;
    public Color calmCone = new(1, 0.95f, 0.55f, 0.28f), suspiciousCone = new(1, 0.6f, 0.15f, 0.35f), alertCone = new(1, 0.15f, 0.1f, 0.4f);

    /// <summary>For content to bind.</summary>
    public EventList<StealthTarget?> onSpotted = new();
    public EventList onSuspicious = new(), onCalm = new();
    /// <summary>The same for code, a moment later.</summary>
    public EventList<StealthTarget?> Spotted = new();
    public EventList Suspicious = new(), Calmed = new();

    private int _facing = 1;
    private float _alertTimer;

    public AwarenessState State { get; private set; }
    public float Suspicion { get; private set; }
    public StealthTarget? LastSeen { get; private set; }
    public bool SeesTarget { get; private set; }
    /// <summary>Of his sight; 0 closes his eyes.</summary>
    public float VisionScale { get; set; } = 1;
    /// <summary>What shows over his head while he is calm, and whether his light flickers then.</summary>
    public string CalmSymbol { get; set; } = "";
    public Color CalmSymbolColor { get; set; } = Color.White;
    public bool FlickerCone { get; set; }

    /// <summary>1 or -1. It can be set in <see cref="FacingMode.Manual"/> only.</summary>
    public int Facing
    {
        get => _facing;
        set
        {
            if (facingMode == FacingMode.Manual)
                _facing = value < 0 ? -1 : 1;
        }
    }

    protected override void Created()
    {
        facingReference ??= Transform;
        _facing = startFacingRight ? 1 : -1;
        if (vision is not null)
            vision.IgnoreRoot ??= GetUp<Body>()?.Transform ?? Transform.Parent ?? Transform;
    }

    protected override void Enabled() => SetVisualsVisible(true);
    protected override void Disabled() => SetVisualsVisible(false);

    public void SetVisualsVisible(bool visible)
    {
        if (vision is { Entity.ActiveInScene: true })
            vision.Shows = visible;
        if (icon is not null)
            icon.Entity.Active = visible;
    }

    public void ResetObserver()
    {
        _alertTimer = Suspicion = 0;
        State = AwarenessState.Calm;
        LastSeen = null;
        SeesTarget = false;
    }

    protected override void Frame()
    {
        UpdateFacing();
        if (vision is not null)
            vision.RangeScale = Math.Max(0, VisionScale);
        Sense(Time.Delta);
        var calmsDown = State == AwarenessState.Alerted && alertHold >= 0;
        if (calmsDown)
            _alertTimer -= Time.Delta;
        switch (State)
        {
            case AwarenessState.Alerted when calmsDown && _alertTimer <= 0:
                Suspicion = 0;
                EnterCalm();
                break;
            case AwarenessState.Suspicious when Suspicion >= 1:
                EnterAlerted();
                break;
            case AwarenessState.Suspicious when Suspicion <= 0:
                EnterCalm();
                break;
            case AwarenessState.Calm when Suspicion > 0:
                EnterSuspicious();
                break;
        }
    }

    protected override void LateFrame()
    {
        UpdateFacing();
        UpdatePresentation();
    }

    public void Sense(float dt)
    {
        SeesTarget = false;
        var nearest = 1f;
        if (vision is not null && VisionScale > 0)
            foreach (var target in StealthTarget.All)
                for (var i = 0; i < target.SampleCount; i++)
                    if (vision.CanSee(target.SamplePoint(i), out var distance) && (!SeesTarget || distance < nearest))
                    {
                        LastSeen = target;
                        SeesTarget = true;
                        nearest = distance;
                    }
        if (State != AwarenessState.Alerted)
            Suspicion = SeesTarget
                ? Math.Min(1, Suspicion + (closeMultiplier + nearest * (1 - closeMultiplier)) / timeToSpot * dt)
                : Math.Max(0, Suspicion - suspicionDecay * dt);
    }

    public void Alert(StealthTarget? target)
    {
        if (State == AwarenessState.Alerted)
            return;
        LastSeen = target ?? LastSeen;
        EnterAlerted();
    }

    public void EnterAlerted()
    {
        State = AwarenessState.Alerted;
        Suspicion = 1;
        _alertTimer = alertHold;
        onSpotted.Raise(LastSeen);
        Spotted.Raise(LastSeen);
    }

    public void EnterSuspicious()
    {
        State = AwarenessState.Suspicious;
        onSuspicious.Raise();
        Suspicious.Raise();
    }

    public void EnterCalm()
    {
        State = AwarenessState.Calm;
        onCalm.Raise();
        Calmed.Raise();
    }

    public void UpdateFacing()
    {
        var way = facingMode == FacingMode.TwoPoints && pointA is not null && pointB is not null ? (pointB.Position - pointA.Position).Flat() : Vector2.Zero;
        var looksAlongLine = way.LengthSquared() > 1e-8f;
        if (looksAlongLine)
            _facing = way.X >= 0 ? 1 : -1;
        else if (facingMode == FacingMode.FromReference)
            _facing = facingReference!.Right.X >= 0 != artFacesLeft ? 1 : -1;

        if (vision is null)
            return;
        vision.Facing = _facing;
        if (looksAlongLine)
            vision.SetPose(pointA!.Position.Flat(), way);
        else
            vision.ClearPose();
    }

    public void UpdatePresentation()
    {
        var doubt = Math.Clamp(Suspicion, 0, 1);
        var (light, sign, colour) = State switch
        {
            AwarenessState.Alerted => (alertCone, "!", Alarm),
            AwarenessState.Suspicious => (Color.Lerp(suspiciousCone, alertCone, doubt), "?", Doubt),
            _ => (FlickerCone ? calmCone * (0.6f + 0.4f * MathF.Abs(MathF.Sin(18 * Time.Now))) : calmCone, CalmSymbol, CalmSymbolColor),
        };
        if (vision is not null)
            vision.Tint = light;
        icon?.Show(sign, colour);
        icon?.SetMeter(State == AwarenessState.Alerted ? 0 : doubt, new Color(1, 0.8f - 0.6f * doubt, 0.2f - 0.1f * doubt, 1));
    }
}
