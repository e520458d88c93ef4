namespace Duskfable.Game;

/// <summary>A boss's shadow: it appears near the hero, waits, dashes through him and is gone.</summary>
public class BossDaoCloneAttack : Component
{
    private const float LingerSeconds = 0.7f;
    private const float MostStep = 1;

    public float startTime = 1.2f, dashTime = 0.5f, currentSpeed = 20;
    public Vector2 dir = new(1, 0);
    /// <summary>It keeps the way it was turned when it was called.</summary>
    public bool isNotSetLookTarget;
    /// <summary>Its eyes follow the hero while it waits, so that one sees which way it will run.</summary>
    public bool watchesHero;
    public Collider boxCollider;
    public Entity? effectXuatHien, effectBienMat;
    public Transform effectXuatHienPosition, effectBienMatPosition;
    public AudioSource? audioSource;
    public AudioClip[] dashMaAudio = [], xuatHienAudio = [];
    public EnemyBase? bossEnemyBase;

    private float _start, _dash, _linger;

    protected override void Enabled()
    {
        _start = startTime;
        _dash = dashTime;
        _linger = LingerSeconds;
        boxCollider.Running = false;
        Show(effectXuatHien, effectXuatHienPosition);
    }

    protected override void Frame()
    {
        if (bossEnemyBase.Alive() is { currentHealth: <= 0 })
            Vanish();
        else if (_start > 0)
        {
            var runs = MyUtilities.RunsOut(ref _start);
            if ((runs || watchesHero) && !isNotSetLookTarget)
                SetLookTarget();
            if (runs)
                boxCollider.Running = true;
        }
        else if (_dash > 0)
        {
            if (dir is { X: 1 or -1, Y: 0 })
                Transform.Position = (Transform.Position.Flat() + dir * Math.Min(MostStep, currentSpeed * Time.Delta)).Deep();
            if (MyUtilities.RunsOut(ref _dash))
                boxCollider.Running = false;
        }
        else if (MyUtilities.RunsOut(ref _linger))
            Vanish();
    }

    public void SetLookTarget()
    {
        var way = NinjaMovementScript.Instance.Transform.Position.X - Transform.Position.X;
        if (way == 0)
            return;
        dir = new Vector2(MathF.Sign(way), 0);
        Transform.Angles = new Vector3(0, way < 0 ? 180 : 0, 0);
    }

    public void InvokeSetTarget(float time) => CallLater(nameof(SetLookTarget), time);
    public void PlayAudioXuatHien() => PlayAny(xuatHienAudio);

    public void BatAudioWalk()
    {
        PlayAny(dashMaAudio);
        Log.Info("audio walk", this);
    }

    private void PlayAny(AudioClip[] clips)
    {
        if (clips.Length > 0)
            audioSource.Alive()?.PlayOnce(Picker.Any(clips));
    }

    private void Vanish()
    {
        Show(effectBienMat, effectBienMatPosition);
        Pool.Despawn(Entity);
    }

    private static void Show(Entity? effect, Transform place)
    {
        if (effect != null)
            Pool.Spawn(effect, place.Position);
    }
}
