namespace Duskfable.Game;

/// <summary>
/// A hit box: its triggers hurt the hero and his clones while they touch them. It serves a swing, a ram, a spike from the ground or a
/// sword that flies and returns; each of its times begins anew whenever it is switched on.
/// </summary>
public class EnemyColliderDamage : Component
{
    /// <summary>A hazard of the stage has none.</summary>
    internal EnemyBase? enemyBase;
    /// <summary>That of its owner's blows, who sets it.</summary>
    public int damage;
    /// <summary>How heavy this one is, as a share of its owner's blows.</summary>
    public float force = 1;

    /// <summary>Seconds until it hurts, between two hits, and until it stops hurting; 0: no such time.</summary>
    public float delay, attackTime, disableTime;
    /// <summary>Seconds until it is gone: switched off, or back in the pool.</summary>
    public float activeFalseTime;
    public bool isPooling;
    /// <summary>Gone after its first hit ("biến mất").</summary>
    public bool isBienMatAfterDamage;
    /// <summary>It knocks the hero down.</summary>
    public bool isNgaNgua;
    /// <summary>How he dies of it: see <see cref="NinjaMovementScript.iDie"/>.</summary>
    public string cause = "";
    public Entity? impactParticle;

    /// <summary>It moves to a place beside it when it is switched on.</summary>
    public bool isMove;
    public Transform? target;
    public Curve animationCurve = Curve.Straight((0, 0), (1, 1));
    public float duration = 1;

    public float rungDatTime;
    public bool isRungManh;
    public Animator? animator;
    public float dieTime;

    /// <summary>It flies out, so far from where it was switched on, and back there or to whoever threw it.</summary>
    public bool isBoomerangMode, isBayVeBanThan;
    internal bool isGoingRight;
    public float throwDistance, timeStay, speed;
    public AudioSource? audioSource;

    private Collider[] _colliders = [];
    private bool _isOn = true;
    private float _delay, _hero, _clone, _disable, _gone, _shake, _die, _moved;
    private Vector3 _home;
    private Vector2 _begin;
    private ReturnFlight? _flight;

    protected override void Created()
    {
        _colliders = Entity.GetAll<Collider>();
        _home = Transform.LocalPosition;
    }

    protected override void Enabled()
    {
        _delay = delay;
        _disable = disableTime;
        _gone = activeFalseTime;
        _shake = rungDatTime;
        _die = dieTime;
        _hero = _clone = _moved = 0;
        _begin = Transform.Position.Flat();
        _flight = null;
        SetColliders(delay <= 0);
    }

    protected override void Disabled()
    {
        if (isMove)
            Transform.LocalPosition = _home;
        // A cut that ends with its owner doesn't go on in his next life.
        if (activeFalseTime > 0 && !isPooling)
            SetDisable();
    }

    public void SetActive() => Entity.Active = true;
    public void SetDisable() => Entity.Active = false;
    public void SetColliderDisable() => SetColliders(false);
    public void PlayAudio() => audioSource.Alive()?.Play();

    /// <summary>What its owner has switched off stays off.</summary>
    private void SetColliders(bool on)
    {
        if (_isOn == on)
            return;
        _isOn = on;
        foreach (var collider in _colliders)
            collider.Running = on;
    }

    // ---- each frame ----

    protected override void Frame()
    {
        if (isMove && _moved < duration)
        {
            _moved += Time.Delta;
            var done = Math.Clamp(animationCurve.At(Math.Clamp(_moved / duration, 0, 1)), 0, 1);
            Transform.LocalPosition = Vector3.Lerp(_home, target!.LocalPosition, done);
        }
        if (isBoomerangMode && !Fly())
            return;
        if (MyUtilities.RunsOut(ref _delay))
            SetColliders(true);
        _hero -= Time.Delta;
        _clone -= Time.Delta;
        if (MyUtilities.RunsOut(ref _disable))
            SetColliders(false);
        if (MyUtilities.RunsOut(ref _shake))
            EffectController.Instance.RungDat(isRungManh ? Shakes.Strong : Shakes.Medium);
        if (MyUtilities.RunsOut(ref _die))
            animator!.Set("Die");
        if (MyUtilities.RunsOut(ref _gone))
            Leave();
    }

    private bool Fly()
    {
        var flight = _flight ?? ReturnFlight.From(Transform.Position with { X = _begin.X }, throwDistance, isGoingRight, timeStay);
        var flies = flight.Move(Transform, speed, isBayVeBanThan ? enemyBase.Alive()?.Transform : null);
        _flight = flight;
        if (!flies)
            Pool.Despawn(Entity);
        return flies;
    }

    private void Leave()
    {
        if (isPooling)
            Pool.Despawn(Entity);
        else
            Entity.Active = false;
    }

    // ---- touching ----

    protected override void TriggerStay(Collider other)
    {
        if (other.Tag == GameTags.Player && _hero <= 0)
        {
            _hero = attackTime;
            var crowns = enemyBase.Alive() is { isCrown: true } ? CrownMonsterManager.Instance : null;
            Harm.Hero(crowns?.crownDamage ?? (int)(force * damage), _begin, enemyBase, isNgaNgua, cause);
        }
        else if (other.Tag == GameTags.PlayerClone && _clone <= 0)
        {
            _clone = attackTime;
            Harm.Clone(other);
        }
        else
            return;
        Harm.ShowImpact(impactParticle, other.Transform.Position);
        if (isBienMatAfterDamage)
            Pool.Despawn(Entity);
    }
}
