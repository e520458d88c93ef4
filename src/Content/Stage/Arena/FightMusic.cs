namespace Duskfable.Content;

/// <summary>
/// Lets the drums into the stage's music as soon as somebody near has seen the hero, and out again a while after the last one is gone.
/// </summary>
internal sealed class FightMusic : Component
{
    private const float Earshot = 16;
    private const float SecondsBetweenLooks = 0.25f;
    private const float Echo = 4;

    private readonly List<Collider> _near = [];
    private float _nextLook, _until;

    protected override void Frame()
    {
        if (Time.Now < _nextLook || NinjaMovementScript.Instance is not { } hero)
            return;
        _nextLook = Time.Now + SecondsBetweenLooks;
        _near.Clear();
        Physics.CircleAll(hero.Transform.Position.Flat(), Earshot, _near, GameLayers.Enemies);
        if (IsFight())
            _until = Time.Now + Echo;
        Audio.Fighting = Time.Now < _until;
    }

    private bool IsFight()
    {
        var isSeen = false;
        foreach (var collider in _near)
        {
            if (collider.GetUp<EnemyBase>() is not { isAlreadyDie: false } enemy)
                continue;
            // A boss has music of his own. It grows harder when he is half beaten.
            if (enemy is ArenaBoss boss)
                return boss is { isEnemyWaitUpdate: false, thanhMauToBoss.Fill: < 0.5f };
            isSeen |= HasSeenHim(enemy);
        }
        return isSeen;
    }

    private static bool HasSeenHim(EnemyBase enemy) => enemy switch
    {
        { isAreaMonster: true } => true,
        EnemyGround ground => ground.canSeePlayer,
        EnemyFlying flying => flying.target != null,
        _ => false,
    };
}
