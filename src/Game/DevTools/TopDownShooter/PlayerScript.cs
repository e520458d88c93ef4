namespace Duskfable.Game.TopDownShooter;

/// <summary>
/// The hero of an older prototype that is seen from above. He does not walk: what is left are his shots, his search for a target, and what
/// slows, stuns, roots and confuses him.
/// </summary>
public class PlayerScript : Component
{
    private const float UsualFireRate = 0.5f;
    private const float FirstAttackDelay = 0.75f;
    private const float ConfusionDelay = 0.1f;
    private const float FarthestTarget = 1000;
    private const int MostTargets = 15;

    public static PlayerScript? Instance { get => field.Alive(); private set; }

    public float RunningSpeed = 5;
    public bool CanControl = true, CanFire = true;
    public Animator PlayerAnimator;
    public float Horizontal, Vertical, FireRate;
    public Transform? mainTarget;
    public int enemyLayer = GameLayers.Enemies, PlatformLayer = GameLayers.Ground;
    public float attDistance = 10;
    public bool attack_btn_down, stunning;

    private readonly Collider[] _found = new Collider[MostTargets];
    private Body? _controller;
    private Vector2 _input;
    private float _originalRunningSpeed;
    private bool _invertedControl;

    protected override void Created()
    {
        Instance = this;
        _controller = Get<Body>();
        _originalRunningSpeed = RunningSpeed;
    }

    protected override void Started()
    {
        FireRate = UsualFireRate;
        DelayAttackByTime(FirstAttackDelay);
    }

    protected override void Frame()
    {
        attack_btn_down = Input.Held(Keys.D);
        Horizontal = CanControl ? _input.X : 0;
        Vertical = CanControl ? _input.Y : 0;
    }

    public void SetRawInput(float x, float y) => _input = new Vector2(x, y);

    // ---- shots ----

    public void DelayAttackByTime(float t)
    {
        if (!CanFire)
            return;
        CanFire = false;
        Run(After(t, () => CanFire = true));
    }

    public void Shoot()
    {
        if (CanFire && !stunning)
            PlayerAnimator.Set("Shot");
    }

    /// <summary>He throws only while he stands, and he always does.</summary>
    public void ReleaseBullet() => PlayerShoot.Instance?.Attack();

    /// <summary>The nearest one in clear sight of him and of his hand.</summary>
    public Transform? TargetBeSearch()
    {
        mainTarget = null;
        var place = Transform.Position.Flat();
        var hand = PlayerShoot.Instance?.attackPoint.Flat() ?? place;
        var best = FarthestTarget;
        var count = Physics.Circle(place, attDistance, _found, enemyLayer);
        for (var i = 0; i < count; i++)
        {
            var target = _found[i].Transform.Position.Flat();
            var distance = (target - place).Length();
            if (distance >= best || Physics.Line(hand, target, PlatformLayer).Found || Physics.Line(place, target, PlatformLayer).Found)
                continue;
            mainTarget = _found[i].Transform;
            best = distance;
        }
        return mainTarget;
    }

    // ---- what others do to him ----

    public void ResetOriginalSpeed() => RunningSpeed = _originalRunningSpeed;

    public void ChangeSpeed(float speed) => RunningSpeed = speed;

    public void ChangeSpeedInTime(float speedPlus, float time)
    {
        RunningSpeed = MathF.Max(RunningSpeed + speedPlus, 0);
        Run(After(time, ResetOriginalSpeed));
    }

    public void InvertPlayerControls(float invertTime)
    {
        if (!_invertedControl)
            Run(Confuse(invertTime));
    }

    public void StunInTime(float time)
    {
        if (stunning)
            return;
        Stun(true);
        Run(After(time, () => Stun(false)));
    }

    public void RootInTime(float time)
    {
        if (!CanControl)
            return;
        CanControl = false;
        Run(After(time, () => CanControl = true));
    }

    public IEnumerator<Wait> DeactivatePlayerControlByTime(float time)
    {
        SetControl(false);
        yield return Wait.Seconds(time);
        SetControl(true);
    }

    private IEnumerator<Wait> Confuse(float seconds)
    {
        yield return Wait.Seconds(ConfusionDelay);
        _invertedControl = true;
        yield return Wait.Seconds(seconds);
        _invertedControl = false;
    }

    private static IEnumerator<Wait> After(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }

    private void Stun(bool on)
    {
        stunning = on;
        PlayerAnimator.Set("Stun", on);
    }

    private void SetControl(bool on)
    {
        CanControl = on;
        if (_controller.Alive() is { } body)
            body.Simulated = on;
    }
}
