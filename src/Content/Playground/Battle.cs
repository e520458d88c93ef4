namespace Duskfable.Content;

/// <summary>Keeps a fight going without end: nobody falls, and the air stays full.</summary>
public sealed class Battle : Component
{
    private const int Shots = 200;
    private const int Tough = 1_000_000;
    private const float OpeningSeconds = 2.6f;
    private const float SecondsBetweenThrows = 0.3f;
    private const float Reach = 16;
    private const float Lowest = 0.6f;
    private const float Highest = 9;
    private const float MostDrift = 2;

    private readonly SpamDanMuiTen?[] _shots = new SpamDanMuiTen?[Shots];
    private Entity[] _kinds = [];
    private float _toThrow = OpeningSeconds, _middle;

    /// <summary>Otherwise everybody stands still, and nothing flies.</summary>
    public bool Rages
    {
        get;
        set
        {
            field = value;
            foreach (var enemy in Scene.All<EnemyBase>())
                (enemy.isFreeze, enemy.freezeTimer) = value ? (false, 0) : (true, float.MaxValue);
            foreach (var shot in Scene.All<SpamDanMuiTen>())
                shot.BienMatPool();
        }
    } = true;

    private static NinjaMovementScript Hero => NinjaMovementScript.Instance;

    protected override void Started()
    {
        _kinds = [Prefabs.Get("enemies/arrow"), Prefabs.Get("enemies/knife"), Prefabs.Get("enemies/bolt")];
        _middle = Hero.Transform.Position.X;
        foreach (var enemy in Scene.All<EnemyBase>())
            enemy.maxHealth = enemy.currentHealth = Tough;
    }

    protected override void Frame()
    {
        var place = Hero.Transform.Position;
        Hero.Transform.Position = place with { X = Math.Clamp(place.X, _middle - MostDrift, _middle + MostDrift) };
        Hero.currentHp = Tough;
        if (!Rages || Time.Now < OpeningSeconds)
            return;
        for (var i = 0; i < Shots; i++)
            if (_shots[i] is not { active: true, Entity.ActiveInScene: true } shot)
                _shots[i] = Shoot(i);
            else if (MathF.Abs(shot.Transform.Position.X - Hero.Transform.Position.X) > Reach)
                shot.BienMatPool();

        _toThrow -= Time.Delta;
        if (_toThrow > 0)
            return;
        _toThrow = SecondsBetweenThrows;
        PlayerShoot.Instance.Attack2(Hero.FiPos.Position);
    }

    /// <summary>Shots begin at random places, so that they don't come in rows.</summary>
    private SpamDanMuiTen Shoot(int number)
    {
        var place = new Vector3(Hero.Transform.Position.X + Rng.Float(-Reach, Reach), Meadow.Floor + Rng.Float(Lowest, Highest), 0);
        var shot = Pool.Spawn(_kinds[number % _kinds.Length], place, Quaternion.Identity).Need<SpamDanMuiTen>();
        shot.Transform.Angles = new Vector3(0, number % 2 * 180, 0);
        shot.damage = 1;
        return shot;
    }
}
