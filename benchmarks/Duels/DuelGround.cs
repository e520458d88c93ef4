using Duskfable.Content;
using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>Flat ground with the hero and one enemy; each duel begins anew.</summary>
internal sealed class DuelGround : IDisposable
{
    private const string Name = "duel";
    private const float Floor = 2.6f, Width = 32, HeroAt = 12, EnemyAt = 19, InTheAir = 4, OpeningSeconds = 2.4f, MostSeconds = 30, LastSeconds = 0.4f;

    /// <summary>A usual hand.</summary>
    private static readonly AbilitySupport[] Abilities = [AbilitySupport.Attack_Small, AbilitySupport.Fire_Bullet, AbilitySupport.Attack_Speed_Small];

    private readonly Host _game;
    private readonly DuelHero _hero;

    public DuelGround(DuelHero hero)
    {
        _hero = hero;
        SceneLoader.Register(Name, Build);
        _game = new Host(new HostOptions { Scene = Name });
        _game.Step();
        (CharacterStats.Instance.playerDMG, CharacterStats.Instance.playerHP) = (hero.Attack, hero.Health);
    }

    public void Dispose() => _game.Dispose();

    private void Build()
    {
        Engine.Maps.Stage.PlaceGround(
            [[new(-2, -2), new(-2, 20), new(0, 20), new(0, Floor), new(Width, Floor), new(Width, 20), new(Width + 2, 20), new(Width + 2, -2)]],
            Themes.Bamboo, new Bounds(new(-2, -2), new(Width + 2, 20)));
        StageKit.Place(_hero.Stage, new Vector2(HeroAt, Floor + 1.2f), new Bounds(Vector2.Zero, new Vector2(Width, 17)),
            stage => stage.scriptableAbility = new AbilityObjects());
    }

    public DuelOutcome Fight(string kind, Way way, int luck)
    {
        Scene.Load(Name);
        _game.Advance(OpeningSeconds);
        Rng.Seed(luck);
        if (_hero.Abilities > 0)
            PickAbilities(_hero.Abilities);
        var enemy = Call(kind);
        if (enemy.Get<EnemyBase>() is { } creature)
            StandForAll(creature);
        using var player = new DuelPlayer(_game, enemy, way);
        var hero = NinjaMovementScript.Instance;
        var (whole, health) = (hero.currentHp, hero.currentHp);
        var (start, end) = (Time.Now, Time.Now + MostSeconds);
        var hits = 0;
        while (health > 0 && !hero.isDieing && Time.Now < end)
        {
            // Some burst when they fall.
            if (player.HasWon)
                end = Math.Min(end, Time.Now + LastSeconds);
            else
                player.Steer();
            _game.Step();
            if (hero.currentHp < health)
                hits++;
            health = hero.currentHp;
        }
        return new DuelOutcome(hits, Time.Now - start, hero.isDieing ? 1 : 1 - Math.Max(0, health) / (double)whole);
    }

    public static void PickAbilities(int number)
    {
        MainEventsLog.Instance.currentTimeCheck = 2;
        foreach (var ability in Abilities[..number])
            AbilityManagerUI.Instance.PickPremiumAbility(CardDeck.All.First(card => card.abilityName == ability));
        NinjaMovementScript.Instance.currentHp = CharacterStatsInGame.Instance.GetMaxHP();
    }

    /// <summary>He has the health of all who come at once: so he gets to strike as he does when the hero is busy with others.</summary>
    private static void StandForAll(EnemyBase enemy)
    {
        var number = enemy.healthBase switch { < 10 => 1, < 90 => 4, _ => 2 };
        enemy.SetExtraNewHP(number);
        if (enemy is not Soldier soldier)
            return;
        soldier.hp *= number;
        soldier.Len();
    }

    /// <summary>He sees the hero at once.</summary>
    private static Entity Call(string kind)
    {
        NinjaMovementScript.Instance.Transform.Position = new Vector3(HeroAt, Floor + NinjaMovementScript.BodySize.Y / 2, 0);
        var template = Prefabs.Get($"enemies/{kind}");
        var height = template.Get<EnemyBase>() is null ? 0
            : template.Get<EnemyGround>() is null ? InTheAir : template.Need<BoxCollider>().Size.Y / 2 + 0.05f;
        var enemy = Pool.Spawn(template, new Vector3(EnemyAt, Floor + height, 0));
        if (enemy.Get<EnemyGround>() is { isInit: true } walker)
        {
            walker.target = NinjaMovementScript.Instance.Transform.Position.Flat();
            walker.TurnDirection();
        }
        return enemy;
    }
}
