namespace Duskfable.Game.Tests.Player;

/// <summary>Copies of the hero that fight beside him.</summary>
public sealed class CloneTests : DojoPlay
{
    /// <summary>From where, to which side: the end of the ground, and the wall behind it.</summary>
    [Theory]
    [InlineData(10, -1, 0.9f, 0.8f)]
    [InlineData(31, 1, 33.9f, 34)]
    [InlineData(47, -1, 44.8f, 36)]
    public void Finds_the_end_of_the_ground(float x, int side, float end, float wall)
    {
        var height = x is > 28 and < 34 ? 2.9f : 2.6f;
        Assert.Equal(end, Walkway.End(new Vector2(x, height + 0.3f), side, 30, GameLayers.Ground, out var found).X, 0.25f);
        Assert.Equal(wall, found.X, 0.1f);
    }

    [Fact]
    public void Three_at_most_and_not_too_fast_and_each_dies_of_its_hits()
    {
        var maker = PrefabManager.Instance;
        for (var i = 0; i < 5; i++)
        {
            maker.SpawnNormalClone(new Vector2(6 + i, 4));
            maker.SpawnNormalClone(new Vector2(6 + i, 4));
            Game.Advance(1.52f);
        }
        var clones = Scene.All<HeroClone>();
        Assert.Equal((3, 3, 3), (clones.Length, maker.currentTotalCloneInScreen, CharacterStats.Instance.numsOfClones));
        for (var hit = 0; hit < 6; hit++)
            clones[0].CloneGetHit();
        Assert.Equal((2, 2), (maker.currentTotalCloneInScreen, CharacterStats.Instance.numsOfClones));
        Game.Advance(10);
        Assert.Equal(0, maker.currentTotalCloneInScreen);
    }

    /// <summary>Past a plant, which nobody fights.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Goes_for_an_enemy_on_its_ground_and_strikes(bool monkeyKing)
    {
        var plant = Prefabs.Build("plants/ground")!;
        plant.Transform.Position = new Vector3(9, 2.6f, 0);
        Scene.Add(plant);
        AbilityManager.Instance.isCloneWukong = monkeyKing;
        CharacterStatsInGame.Instance.playerDMG = 100;
        var enemy = Target.Place(13);
        PrefabManager.Instance.SpawnNormalClone(new Vector2(6, 4));
        Game.Advance(4);
        Assert.NotEmpty(enemy.Damage);
        Assert.All(enemy.Damage, damage => Assert.Equal(60, damage));
        Assert.Equal(0, Log.ErrorCount);
    }

    [Fact]
    public void Those_that_appear_inside_an_enemy_are_seen_before_him_one_behind_the_other()
    {
        var enemy = Target.Place(10);
        for (var i = 0; i < 2; i++)
        {
            PrefabManager.Instance.SpawnNormalClone(enemy.Transform.Position.Flat());
            Game.Advance(1.6f);
        }
        var figures = Scene.All<CloneStance>().Select(figure => MathF.Abs(figure.Transform.Position.X - 10)).Order().ToArray();
        Assert.InRange(figures[0], 0.9f, 1.3f);
        Assert.InRange(figures[1] - figures[0], 0.3f, 0.5f);
    }

    /// <summary>There its feet find no ground, and it doesn't fall either.</summary>
    [Fact]
    public void One_that_hangs_on_an_edge_makes_room_after_a_while()
    {
        const float edge = 8.7f;
        Scene.Add(new Entity("ledge") { Layer = GameLayers.Wall, Transform = { Position = new Vector3(edge - 1, 7, 0) } }
            .With(new BoxCollider { Size = new Vector2(2, 1), Friction = 1 }));
        PrefabManager.Instance.SpawnNormalClone(new Vector2(edge + 0.3f, 9));
        Game.Advance(5);
        var clone = Scene.First<HeroClone>()!;
        Assert.Equal((true, false), (clone.Transform.Position.Y > 7, clone.isGround));
        Game.Advance(5.5f);
        Assert.Equal(0, PrefabManager.Instance.currentTotalCloneInScreen);
    }

    [Theory]
    [InlineData(false, 5)]
    [InlineData(true, 8)]
    public void Each_hit_costs_one_point(bool monkeyKing, int hits)
    {
        AbilityManager.Instance.isCloneWukong = monkeyKing;
        PrefabManager.Instance.SpawnNormalClone(new Vector2(6, 4));
        Game.Step(2);
        var clone = Scene.First<HeroClone>()!;
        for (var hit = 1; hit <= hits; hit++)
        {
            Assert.True(clone.Entity.Active, $"gone before hit {hit}");
            clone.CloneGetHit();
        }
        Assert.False(clone.Entity.Active);
    }

    [Fact]
    public void The_thrower_shoots_ahead_first_and_turns_to_who_stands_behind()
    {
        CharacterStatsInGame.Instance.playerDMG = 100;
        PrefabManager.Instance.cloneNormal = Prefabs.Get("clones/thrower");
        var (behind, ahead) = (Target.Place(4), Target.Place(14));
        PrefabManager.Instance.SpawnNormalClone(new Vector2(9, 4));
        Game.Advance(2.5f);
        Assert.Equal((true, false), (ahead.Damage.Count > 0, behind.Damage.Count > 0));
        Assert.All(ahead.Damage, damage => Assert.Equal(60, damage));

        ahead.Entity.Destroy();
        Game.Advance(2);
        Assert.NotEmpty(behind.Damage);
        Assert.NotEqual(0, Scene.First<HeroClone>()!.Transform.Rotation.Y);
    }

    [Fact]
    public void One_that_misses_the_ground_makes_room_and_none_follows_into_the_next_stage()
    {
        var maker = PrefabManager.Instance;
        maker.SpawnNormalClone(new Vector2(120, 4));
        Game.Advance(1);
        Assert.Equal(1, maker.currentTotalCloneInScreen);
        Game.Advance(7);
        Assert.Equal(0, maker.currentTotalCloneInScreen);

        maker.SpawnNormalClone(new Vector2(6, 4));
        Scene.Reload();
        Game.Step(3);
        Assert.Equal(0, CharacterStats.Instance.numsOfClones);
    }
}
