using Duskfable.Game.Tests.Player;

namespace Duskfable.Game.Tests.Enemies;

/// <summary>The hero's dojo with enemies in it.</summary>
public abstract class BeastPlay : DojoPlay
{
    protected const float Floor = 2.6f;
    protected const int Tough = 1_000_000;

    protected BeastPlay()
    {
        Put(3, 3.8f);
        Hero.currentHp = Tough;
    }

    protected static CharacterStatsInGame Numbers => CharacterStatsInGame.Instance;
    protected static CharacterStats Profile => CharacterStats.Instance;
    protected static AbilityManager Cards => AbilityManager.Instance;

    /// <summary>One from the pool, on the ground, and awake.</summary>
    protected T Meet<T>(string kind, float x, float floor = Floor, bool fights = true) where T : EnemyBase
    {
        var template = Prefabs.Get($"enemies/{kind}");
        var enemy = Pool.Spawn(template, new Vector3(x, floor + template.Need<BoxCollider>().Size.Y / 2 + 0.05f, 0)).Need<T>();
        if (!fights)
            ((EnemyGround)(EnemyBase)enemy).vanging = true;
        Game.Advance(0.6f);
        return enemy;
    }

    /// <summary>Someone with so much health who only stands there.</summary>
    protected EnemyGround Meet(float x, int health)
    {
        var enemy = Meet<EnemyGround>("soldier", x, fights: false);
        enemy.maxHealth = enemy.currentHealth = health;
        return enemy;
    }

    /// <summary>How many times he is hurt within so many frames.</summary>
    protected int CountHits(int frames)
    {
        var hits = 0;
        for (var i = 0; i < frames; i++)
        {
            Hero.currentHp = Tough;
            Game.Step();
            if (Hero.currentHp < Tough)
                hits++;
        }
        return hits;
    }
}
