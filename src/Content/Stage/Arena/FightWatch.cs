namespace Duskfable.Content;

/// <summary>Knows whether the hero is in a fight: whether somebody near has seen him, or did a moment ago.</summary>
internal sealed class FightWatch : Component
{
    private const float Earshot = 16;
    private const float SecondsBetweenLooks = 0.25f;
    /// <summary>So long a pause belongs to the fight.</summary>
    private const float PauseSeconds = 4;

    private readonly List<Collider> _near = [];
    private float _nextLook, _until;

    /// <summary>Each stage has its own.</summary>
    private static FightWatch Instance { get => field.Alive()!; set; }

    /// <summary>There is a fight, also during a short pause.</summary>
    public static bool IsOn => Instance is { } watch && Time.Now < watch._until;

    /// <summary>Somebody near has seen him right now.</summary>
    public bool IsSeen { get; private set; }

    /// <summary>The boss who fights him.</summary>
    public ArenaBoss? Boss { get; private set; }

    protected override void Created() => Instance = this;

    protected override void Frame()
    {
        if (Time.Now < _nextLook || NinjaMovementScript.Instance is not { } hero)
            return;
        _nextLook = Time.Now + SecondsBetweenLooks;
        Physics.CircleAll(hero.Transform.Position.Flat(), Earshot, _near, GameLayers.Enemies);
        Look();
        if (IsSeen)
            _until = Time.Now + PauseSeconds;
    }

    private void Look()
    {
        (IsSeen, Boss) = (false, null);
        foreach (var collider in _near)
        {
            if (collider.GetUp<EnemyBase>() is not { isAlreadyDie: false } enemy)
                continue;
            if (enemy is ArenaBoss boss)
            {
                (IsSeen, Boss) = (!boss.isEnemyWaitUpdate, boss);
                return;
            }
            IsSeen |= HasSeenHim(enemy);
        }
    }

    private static bool HasSeenHim(EnemyBase enemy) => enemy switch
    {
        { isAreaMonster: true } => true,
        EnemyGround ground => ground.canSeePlayer,
        EnemyFlying flying => flying.target != null,
        _ => false,
    };
}
