namespace Duskfable.Content;

/// <summary>
/// Lets the drums into the stage's music as soon as somebody near has seen the hero, and out again a while after the last one is gone.
/// </summary>
internal sealed class FightMusic : Component
{
    private const float Earshot = 16, SecondsBetweenLooks = 0.25f, Echo = 4;

    private readonly List<Collider> _near = [];
    private float _nextLook, _until;

    protected override void Frame()
    {
        if (Time.Now < _nextLook || NinjaMovementScript.Instance.Alive() is not { } hero)
            return;
        _nextLook = Time.Now + SecondsBetweenLooks;
        _near.Clear();
        Physics.CircleAll(hero.Transform.Position.Flat(), Earshot, _near, GameLayers.Enemies);
        foreach (var collider in _near)
            if (collider.GetUp<EnemyBase>() is { isAlreadyDie: false } enemy && HasSeenHim(enemy))
            {
                _until = Time.Now + Echo;
                break;
            }
        Audio.Fighting = Time.Now < _until;
    }

    private static bool HasSeenHim(EnemyBase enemy) => enemy switch
    {
        { isAreaMonster: true } => true,
        EnemyGround ground => ground.canSeePlayer,
        EnemyFlying flying => flying.target != null,
        _ => false,
    };
}
