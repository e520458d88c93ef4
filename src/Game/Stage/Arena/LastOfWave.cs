namespace Duskfable.Game;

/// <summary>
/// Whoever sees nobody any more, and the way on still shut, need not search for the last of a wave: after a moment they come to him.
/// </summary>
public sealed class LastOfWave : Component
{
    private const float SecondsBetweenLooks = 0.5f;
    private const float Patience = 3;
    /// <summary>Whoever is farther off than this is out of the picture, or nearly so.</summary>
    private static readonly Vector2 View = new(13, 8);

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
        var left = Array.FindAll(Scene.All<EnemyBase>(), enemy => enemy is { isAreaMonster: true, isAlreadyDie: false });
        _alone = Array.Exists(left, enemy => IsInView(enemy.Transform.Position.Flat() - hero)) ? 0 : _alone + SecondsBetweenLooks;
        if (_alone > Patience)
            foreach (var enemy in left)
                enemy.ComeTo(hero);
    }

    private static bool IsInView(Vector2 way) => MathF.Abs(way.X) < View.X && MathF.Abs(way.Y) < View.Y;
}
