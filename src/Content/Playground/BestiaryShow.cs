namespace Duskfable.Content;

/// <summary>Calls them, leads them through their states, and lets them die, each in its own way; then the next row comes.</summary>
public sealed class BestiaryShow : Component
{
    private const float OpeningSeconds = 2.6f;
    private const float StateSeconds = 2.5f;
    private const float SecondsBetweenDeaths = 0.55f;
    private const float Left = 4.5f;
    private const float Gap = 2.5f;
    private const float InTheAir = 6;
    /// <summary>So many enemies stand there at a time that none is far enough away to sleep.</summary>
    private const int Row = 12;

    private static readonly Action<EnemyBase>[] States =
    [
        enemy => enemy.animator.Set("Attack"),
        enemy => (enemy as EnemyGround)?.HitStun(StateSeconds - 1),
        enemy => (enemy as EnemyGround)?.MatHut(enemy.Transform.Position.Flat() + ((EnemyGround)enemy).dir),
        enemy => enemy.ReceiveBurn(),
        enemy => enemy.ReceivePoison(),
        enemy => enemy.ReceiveFreeze(ignoreFreezeCooldown: true),
        enemy => (enemy as EnemyGround)?.BaoVeAnh(),
        enemy => enemy.TestCrownSelf(),
        enemy => enemy.SetObserver(ObserverType.Thuong),
    ];

    /// <summary>Everybody, and his place in the row.</summary>
    private readonly List<(EnemyBase Enemy, float X)> _all = [];

    protected override void Started() => Run(Show());

    private IEnumerator<Wait> Show()
    {
        Scene.Add(new Entity("MapStats").With(ArenaKit.Crowns()));
        yield return Wait.Seconds(OpeningSeconds);
        var hero = NinjaMovementScript.Instance;
        hero.Transform.Position = new Vector3(1, Meadow.Floor + 1.2f, 0);
        var rows = Bestiary.All.Chunk(Row).ToArray();
        for (var i = 0; ; i++)
        {
            Call(rows[i % rows.Length]);
            yield return Wait.Seconds(StateSeconds);
            foreach (var begin in States)
            {
                hero.currentHp = CharacterStatsInGame.Instance.GetMaxHP();
                foreach (var (enemy, x) in _all)
                {
                    LineUp(enemy, x);
                    begin(enemy);
                }
                yield return Wait.Seconds(StateSeconds);
            }
            // By a slash, one after the other; then until the last corpse is gone.
            foreach (var (enemy, _) in _all)
            {
                (enemy as EnemyGround)?.ThoiBaoVe();
                enemy.currentHealth = 0;
                enemy.isChetChem = true;
                yield return Wait.Seconds(SecondsBetweenDeaths);
            }
            yield return Wait.Seconds(StateSeconds);
        }
    }

    /// <summary>Walkers only stand there and look at the hero; a lunge may have taken them out of the row.</summary>
    private static void LineUp(EnemyBase enemy, float x)
    {
        if (enemy is not EnemyGround walker)
            return;
        walker.Transform.Position = walker.Transform.Position with { X = x };
        walker.target = NinjaMovementScript.Instance.Transform.Position.Flat();
        walker.TurnDirection();
    }

    private void Call(string[] kinds)
    {
        _all.Clear();
        var onGround = 0;
        var inAir = 0;
        foreach (var kind in kinds)
        {
            var template = Prefabs.Get($"enemies/{kind}");
            var walks = template.Get<EnemyGround>() is not null;
            var (column, height) = walks ? (onGround++, template.Need<BoxCollider>().Size.Y / 2) : (2 + 3 * inAir++, InTheAir);
            var place = new Vector2(Left + Gap * column, Meadow.Floor + height);
            var enemy = Pool.Spawn(template, place.Deep()).Need<EnemyBase>();
            enemy.maxHealth = 1000;
            enemy.currentHealth = 1000;
            if (enemy is EnemyGround walker)
                walker.vanging = true;
            if (enemy is Soldier { awake: false } sleeper)
                sleeper.Len();
            if (enemy is EnemyFlying flyer)
                flyer.visionDistance = 0;
            if (enemy is Enemy_BuNhin dummy)
                dummy.timer = float.MaxValue;
            _all.Add((enemy, place.X));
        }
    }
}
