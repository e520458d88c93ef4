namespace Duskfable.Game;

/// <summary>
/// A hammer strikes an anvil, and then something is done: the moment before a piece comes out of the forge. In real time, so it also
/// plays while the game stands still.
/// </summary>
public partial class ForgeHitFx : Component
{
    private const float RestAngle = -25;
    private const float StageFrom = 0.85f;
    private const float AnvilOvershoot = 3;

    /// <summary>Plays whenever it is shown.</summary>
    public bool playOnEnable = true;
    public bool disableOnFinish = true;
    /// <summary>Catches touches while it plays.</summary>
    public bool blockInput = true;
    public float speed = 1;
    public float backgroundAlpha = 0.5f;
    /// <summary>The hammer's angle at the top of the swing, in degrees.</summary>
    public float windupAngle = -60;
    /// <summary>Seconds for which everything stands still at the blow, whatever the speed.</summary>
    public float hitStop = 0.07f;
    public float screenFlashAlpha = 0.07f;
    /// <summary>The strength of the shake, in canvas units.</summary>
    public float shakeStrength = 22;
    /// <summary>Seconds from the blow until the effect fades.</summary>
    public float holdAfterImpact = 0.7f;
    public bool playSound = true;
    public AudioClip? swingClip, impactClip;
    public float volume = 1;
    public EventList onImpact = new(), onFinished = new();

    // What moves; anything may be missing.
    public Image? background;
    public RectTransform? stage;
    public Group? stageGroup;
    public RectTransform? hammer, anvil;
    public Image? anvilHeat, flash, shockwave, starFlash, screenFlash;
    public UISparkBurst? sparks, embers;
    public AudioSource? audioSource;

    public event Action? Impact, Finished;

    public bool IsPlaying { get; private set; }

    private Group _group;
    private Action? _pendingCallback;
    private bool _forcePlay;
    private Vector2 _stageHome;

    protected override void Created()
    {
        _group = Need<Group>();
        _stageHome = stage?.AnchoredPosition ?? Vector2.Zero;
    }

    protected override void Enabled()
    {
        if (playOnEnable || _forcePlay)
            Restart();
        _forcePlay = false;
    }

    protected override void Disabled()
    {
        IsPlaying = false;
        _pendingCallback = null;
        // Left in the middle, it would lie over its page for good when that is shown again.
        if (disableOnFinish)
            Entity.Active = false;
    }

    /// <summary>Plays from the start and then does what it was given. What an earlier play was to do is dropped.</summary>
    public void Play(Action? onDone)
    {
        _pendingCallback = onDone;
        if (Entity.ActiveInScene)
        {
            Restart();
            return;
        }
        _forcePlay = true;
        Entity.Active = true;
        if (Entity.ActiveInScene)
            return;
        _forcePlay = false;
        _pendingCallback = null;
        Log.Warn("[ForgeHit] It cannot play, because a parent object is inactive.");
    }

    public void Restart()
    {
        StopAll();
        Run(Sequence());
    }

    private IEnumerator<Wait> Sequence()
    {
        var k = 1 / speed;
        IsPlaying = true;
        ResetVisuals();
        Start(0.15f * k, Ease.OutCubic, e => SetAlpha(background, backgroundAlpha * e));
        Start(0.2f * k, Ease.OutCubic, e => stageGroup?.Alpha = e);
        Start(0.28f * k, Ease.OutBack, e => stage?.Scale = Flat(StageFrom + (1 - StageFrom) * e));
        Start(0.34f * k, Ease.OutCubic, e => SetHammer(RestAngle + e * (windupAngle - RestAngle)));
        yield return Wait.RealSeconds(0.42f * k);

        PlayClip(swingClip, 0.6f);
        Start(0.1f * k, Ease.In, e => SetHammer(windupAngle * (1 - e)));
        yield return Wait.RealSeconds(0.1f * k);

        Strike();
        yield return Wait.RealSeconds(hitStop);

        sparks?.Emit();
        embers?.Emit();
        Start(0.32f * k, Ease.Linear, Shake);
        Start(0.1f * k, Ease.Linear, e => SetAlpha(screenFlash, (1 - e) * screenFlashAlpha));
        Start(0.28f * k, Ease.OutCubic, e => Spread(flash, 0.7f + 0.9f * e, 1 - e));
        Start(0.4f * k, Ease.OutCubic, e => Spread(shockwave, 0.2f + 2.2f * e, (1 - e) * (1 - e)));
        Start(0.3f * k, Ease.OutCubic, e => Spread(starFlash, 1.3f - 0.9f * e, 1 - e, 25 * e));
        Start(0.9f * k, Ease.In, e => SetAlpha(anvilHeat, 1 - e));
        Start(0.25f * k, Ease.Linear, e => anvil?.Scale = Vector3.Lerp(Squashed, Vector3.One, UITween.OutBack(e, AnvilOvershoot)));
        Start(0.16f * k, Ease.OutCubic, e => SetHammer(-16 * e));
        yield return Wait.RealSeconds(0.16f * k);

        Start(0.22f * k, Ease.Linear, e => SetHammer(-16 + 7 * UITween.InOutSine(e)));
        yield return Wait.RealSeconds(0.22f * k + MathF.Max(0, (holdAfterImpact - 0.38f) * k));

        Start(0.25f * k, Ease.In, e => _group.Alpha = 1 - e);
        yield return Wait.RealSeconds(0.25f * k);
        Finish();
    }

    private void Strike()
    {
        SetHammer(0);
        PlayClip(impactClip, 1);
        SetAlpha(screenFlash, screenFlashAlpha);
        Spread(flash, 0.7f, 1);
        SetAlpha(starFlash, 1);
        SetAlpha(anvilHeat, 1);
        anvil?.Scale = Squashed;
        Impact?.Invoke();
        onImpact.Raise();
    }

    private void Finish()
    {
        IsPlaying = false;
        var done = _pendingCallback;
        _pendingCallback = null;
        if (disableOnFinish)
            Entity.Active = false;
        done?.Invoke();
        Finished?.Invoke();
        onFinished.Raise();
    }
}
