namespace Duskfable.Content;

/// <summary>The gate of a boss's hall is no place to fight from: whoever stays under it is pushed in.</summary>
internal sealed class Threshold : Component
{
    private const float MostSeconds = 2;
    /// <summary>It reaches so far to both sides of where the hall begins.</summary>
    private const float Outside = 3.2f;
    private const float Inside = 1.3f;

    public ArenaBoss boss = null!;
    /// <summary>Where the hall begins.</summary>
    public float x;

    private float _stays;

    protected override void Frame()
    {
        var hero = NinjaMovementScript.Instance;
        var isUnderIt = hero.Transform.Position.X > x - Outside && hero.Transform.Position.X < x + Inside;
        if (!isUnderIt || hero.isDieing || boss.isEnemyWaitUpdate || boss.isAlreadyDie)
        {
            _stays = 0;
            return;
        }
        _stays += Time.Delta;
        if (_stays < MostSeconds)
            return;
        _stays = 0;
        EffectController.Instance.RungDat(Shakes.Light);
        hero.NgaNguaManh(new Vector3(x - Outside, hero.Transform.Position.Y, 0));
    }
}
