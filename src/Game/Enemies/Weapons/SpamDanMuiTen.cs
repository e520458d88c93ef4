namespace Duskfable.Game;

/// <summary>
/// An arrow ("mũi tên"): it flies along its own right side and looks ahead by the way of each frame. Through the hero and his clones it
/// flies on, and sticks in what it strikes; a bursting one ends there. Its kinds differ in how they fly and what they do on the way.
/// </summary>
public class SpamDanMuiTen : EnemyShot
{
    protected const float StuckSeconds = 3;
    private const float StickReach = 1;
    private const float ImpactDepth = -10;

    public float speed = 14;
    /// <summary>Inside it, near the point.</summary>
    public Transform CenterPos;
    public int layer = GameLayers.Sight;
    /// <summary>It bursts instead of sticking.</summary>
    public bool danNo;
    public Entity? impactParticle;
    /// <summary>A stuck arrow stays where it is while that which it struck moves on.</summary>
    public bool isKhongDinhVaoParent;
    /// <summary>The ground trembles where it strikes.</summary>
    public bool isRungDatDinhObject;
    /// <summary>It aims at <see cref="enemyTransform"/>.</summary>
    public bool isDanQuaiBay;
    internal Transform? enemyTransform;
    public float lifeSeconds = 10;

    internal bool canDamage = true, canDamageClone = true;
    /// <summary>Those that were loosed at once, if only the first of them shall hurt the hero.</summary>
    internal SpamDanMuiTen[] volley = [];
    public bool active { get; internal set; } = true;
    /// <summary>It has struck sparks from a protected hero.</summary>
    internal bool toe;
    /// <summary>It is sticking, or about to.</summary>
    internal bool isDinh;
    internal float timerBienMat;

    /// <summary>An aimed one takes the same time to its target, however far that is.</summary>
    protected virtual bool FliesInSetTime => false;

    private Vector3 _scale, _toTarget;
    private readonly Predicate<Collider> _isMet;
    private bool _aims;

    public SpamDanMuiTen() => _isMet = IsMet;

    protected static EffectController Effects => EffectController.Instance;
    protected virtual Transform? Target => enemyTransform;

    protected override void Created() => _scale = Transform.Scale;

    protected override void Enabled()
    {
        active = canDamage = canDamageClone = true;
        toe = isDinh = false;
        volley = [];
        timerBienMat = lifeSeconds;
        _aims = isDanQuaiBay;
    }

    /// <summary>What it stuck in has gone: it must not fly on when that comes back.</summary>
    protected override void Disabled()
    {
        if (isDinh)
            CallLater(nameof(BienMatPool), 0);
    }

    // ---- flight ----

    protected override void Frame()
    {
        if (!active)
            return;
        if (_aims)
            Aim();
        timerBienMat -= Time.Delta;
        if (timerBienMat < 0)
        {
            Expire();
            return;
        }
        var way = speed * Time.Delta;
        if (Physics.Ray(Transform.Position.Flat(), Transform.Right.Flat(), way, layer, _isMet) is { Found: true } met)
            Meet(met);
        if (active && Entity.ActiveInScene)
            Fly(way);
    }

    /// <summary>Aims in the first frame, when the shooter has named a target.</summary>
    private void Aim()
    {
        _aims = false;
        if (Target.Alive() is not { } goal)
            return;
        _toTarget = goal.Position - Transform.Position;
        Transform.Angles = new Vector3(0, 0, MathHelper.ToDegrees(MathF.Atan2(_toTarget.Y, _toTarget.X)));
    }

    private void Fly(float way) => Transform.Position += (isDanQuaiBay && FliesInSetTime ? _toTarget : Transform.Right) * way;

    protected virtual void Expire()
    {
        ShowImpact();
        BienMatPool();
    }

    /// <summary>An arrow ignores a target that it has already hit, which would hide the wall behind it.</summary>
    private bool IsMet(Collider thing) => thing.Tag switch
    {
        GameTags.Player => canDamage && !toe,
        GameTags.PlayerClone => canDamageClone,
        GameTags.Soul => false,
        _ => true,
    };

    private void Meet(in Hit met)
    {
        switch (met.Collider!.Tag)
        {
            case GameTags.Player: HitHero(); break;
            case GameTags.PlayerClone: HitClone(met.Collider); break;
            default: HitOther(); break;
        }
    }

    // ---- what it meets ----

    protected virtual void HitHero()
    {
        canDamage = false;
        foreach (var other in volley)
            if (other.volley == volley) // it may have been thrown anew
                other.canDamage = false;
        if (NinjaMovementScript.Instance.BVed)
        {
            ShowSparksOnce();
            return;
        }
        Hurt();
        if (danNo)
            Burst();
    }

    protected virtual void Hurt() => Harm.Hero(damage, Transform.Position.Flat(), enemyBase);

    protected void ShowSparksOnce()
    {
        if (!toe)
            Effects.ToeLua(Transform.Position.X, Transform.Position.Y);
        toe = true;
    }

    protected virtual void HitClone(Collider clone)
    {
        canDamageClone = false;
        Harm.Clone(clone);
    }

    protected virtual void HitOther()
    {
        if (danNo)
        {
            Burst();
            return;
        }
        if (isRungDatDinhObject)
            Effects.RungDat(Shakes.VeryLight);
        if (isDinh)
            return;
        isDinh = true;
        Run(Dinh());
    }

    protected void Burst()
    {
        ShowImpact();
        BienMatPool();
    }

    protected void ShowImpact()
    {
        if (impactParticle != null)
            Pool.Spawn(impactParticle, Transform.Position + new Vector3(0, 0, ImpactDepth), Quaternion.Identity);
    }

    /// <summary>Sticks ("dính") in what is ahead of its point, and stays for a while.</summary>
    protected virtual IEnumerator<Wait> Dinh()
    {
        yield return Wait.EndOfFrame;
        Stick(ridesAlong: !isKhongDinhVaoParent);
        WearCrown(false);
        yield return Wait.Seconds(StuckSeconds);
        BienMatPool();
    }

    /// <summary>Its point is in it by now, and ground is hollow: so it looks from behind.</summary>
    protected void Stick(bool ridesAlong)
    {
        var way = Transform.Right.Flat() * StickReach;
        if (Physics.Line(Transform.Position.Flat() - way, CenterPos.Position.Flat() + way, layer, _isMet) is not { Found: true } struck)
            return;
        active = false;
        if (ridesAlong)
            Transform.Attach(struck.Transform);
    }

    public virtual void BienMatPool()
    {
        isDinh = false;
        Transform.Attach(null);
        Transform.Scale = _scale;
        Pool.Despawn(Entity);
    }
}
