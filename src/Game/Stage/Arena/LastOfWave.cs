namespace Duskfable.Game;

/// <summary>
/// Whoever sees nobody any more, and the way on still shut, need not search for the last of a wave: after a moment they come to him.
/// </summary>
public sealed class LastOfWave : Component
{
    private const float SecondsBetweenLooks = 0.5f;
    private const float Patience = 3;
    /// <summary>Whoever is outside this is out of the picture, or nearly so.</summary>
    private static readonly Vector2 View = new(26, 16);

    private float _nextLook, _alone;

    protected override void Frame()
    {
        if (Time.Now < _nextLook)
            return;
        _nextLook = Time.Now + SecondsBetweenLooks;
        LookRound(NinjaMovementScript.Instance.Transform.Position.Flat());
    }

    private void LookRound(Vector2 hero)
    {
        if (!GameManager.Instance.IsFightAt(hero))
        {
            _alone = 0;
            return;
        }
        _alone = GameManager.IsFighterIn(hero, View) ? 0 : _alone + SecondsBetweenLooks;
        if (_alone <= Patience)
            return;
        foreach (var enemy in Scene.All<EnemyBase>())
            if (GameManager.IsFighter(enemy))
                enemy.ComeTo(hero);
    }
}
