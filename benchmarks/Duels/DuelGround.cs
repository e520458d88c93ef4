using Duskfable.Content;
using Duskfable.Game;

namespace Duskfable.Benchmarks;

/// <summary>Flat ground with the hero and one enemy; each duel begins anew.</summary>
internal sealed class DuelGround : IDisposable
{
    private const string Name = "duel";
    private const float Floor = 2.6f, Width = 32, HeroAt = 12, EnemyAt = 19, InTheAir = 4, OpeningSeconds = 2.4f, MostSeconds = 30;

    /// <summary>A usual hand, after ten levels.</summary>
    private static readonly AbilitySupport[] Charms =
    [
        AbilitySupport.Attack_Small, AbilitySupport.Fire_Bullet, AbilitySupport.Attack_Speed_Small, AbilitySupport.Max_Hp, AbilitySupport.Crit_Small,
        AbilitySupport.Double_Bullet, AbilitySupport.Dash_Cooldown, AbilitySupport.Damage_Reduced, AbilitySupport.Attack_Big, AbilitySupport.Penetrate,
    ];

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

    /// <param name="toughness">So many times his health: then he comes to strike as he does in a wave, when the hero is busy with others.</param>
    public DuelOutcome Fight(string kind, Way way, int luck, int toughness)
    {
        Scene.Load(Name);
        _game.Advance(OpeningSeconds);
        Rng.Seed(luck);
        var stage = MainEventsLog.Instance;
        if (_hero.IsCharmed)
        {
            stage.currentTimeCheck = 2;
            foreach (var charm in Charms)
                AbilityManagerUI.instance.PickPremiumAbility(CardDeck.All.First(card => card.abilityName == charm));
            NinjaMovementScript.Instance.currentHp = CharacterStatsInGame.Instance.GetMaxHP();
        }
        var enemy = Call(kind);
        if (enemy.Get<EnemyBase>() is { } creature)
            creature.SetExtraNewHP(toughness);
        if (enemy.Get<Soldier>() is { } soldier)
        {
            soldier.hp *= toughness;
            soldier.Len();
        }
        using var player = new DuelPlayer(_game, enemy, way);
        var hero = NinjaMovementScript.Instance;
        var (whole, health, hits, start) = (hero.currentHp, hero.currentHp, 0, Time.Now);
        while (!player.HasWon && health > 0 && !hero.isDieing && Time.Now - start < MostSeconds)
        {
            player.Steer();
            _game.Step();
            if (hero.currentHp < health)
                hits++;
            health = hero.currentHp;
        }
        return new DuelOutcome(hits, Time.Now - start, hero.isDieing ? 1 : 1 - Math.Max(0, health) / (double)whole);
    }

    /// <summary>He sees the hero at once.</summary>
    private static Entity Call(string kind)
    {
        NinjaMovementScript.Instance.Transform.Position = new Vector3(HeroAt, Floor + NinjaMovementScript.BodySize.Y / 2, 0);
        var template = Prefabs.Get($"enemies/{kind}");
        var height = template.Get<EnemyBase>() is null ? 0
            : template.Get<EnemyGround>() is null ? InTheAir : template.Need<BoxCollider>().Size.Y / 2 + 0.05f;
        var enemy = Pool.Spawn(template, new Vector3(EnemyAt, Floor + height, 0));
        if (enemy.Get<EnemyGround>() is { PlayerScript: not null } walker)
        {
            walker.target = NinjaMovementScript.Instance.Transform.Position.Flat();
            walker.TurnDirection();
        }
        return enemy;
    }
}
