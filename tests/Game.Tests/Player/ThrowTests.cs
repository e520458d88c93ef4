namespace Duskfable.Game.Tests.Player;

/// <summary>What thrown weapons, blasts and swords do to enemies.</summary>
public sealed class ThrowTests : DojoPlay
{
    private static readonly Vector3 Hand = new(4, 3.8f, 0);

    private static AbilityManager Cards => AbilityManager.Instance;
    private static CharacterStatsInGame Numbers => CharacterStatsInGame.Instance;

    public ThrowTests()
    {
        Put(3, 3.8f);
        Numbers.playerDMG = 100;
    }

    [Theory]
    [InlineData("", "100 - - - -")]
    [InlineData("pierce", "100 50 25 - -")]
    [InlineData("pierce a crowd", "100 50 25 - -")]
    [InlineData("ricochet", "100 70 49 34 -")]
    [InlineData("after a dash", "100 50 25 12 6")]
    [InlineData("evaded", "- - - - -")]
    [InlineData("evaded, sure hand", "100 - - - -")]
    public void A_shot_goes_through_a_row(string card, string expected)
    {
        Cards.maxXuyen = card.StartsWith("pierce", StringComparison.Ordinal) ? 3 : 1;
        Cards.isRicochet = card == "ricochet";
        Numbers.totalBanSauDash = card == "after a dash" ? 1 : 0;
        CharacterStats.Instance.isBoQuaNeTranh = card.EndsWith("sure hand", StringComparison.Ordinal);
        var gap = card == "pierce a crowd" ? 0.2f : 2.2f;
        Target[] row = [.. Enumerable.Range(0, 5).Select(i => Target.Place(7 + gap * i))];
        foreach (var target in row)
            target.enemyEvasion = card.StartsWith("evaded", StringComparison.Ordinal) ? 100 : 0;

        PlayerShoot.Instance.Attack2(Hand);
        Game.Advance(1.5f);
        Assert.Equal(expected, string.Join(' ', row.Select(target => target.Damage.Count == 0 ? "-" : string.Join('+', target.Damage))));
    }

    [Fact]
    public void A_shot_bounces_once_off_a_wall_and_off_the_corner_beside_it()
    {
        Cards.isBounceWall = true;
        var target = Target.Place(5);
        Assert.Equal(0, Bullets);
        PlayerShoot.Instance.Attack2(new Vector3(3.5f, 3.8f, 0));
        Game.Advance(0.5f);
        Assert.Equal([100], target.Damage);

        target.Entity.Layer = GameLayers.EnemyVoDich;
        PlayerShoot.Instance.NormalAttack(new Vector3(-1, 0, 0));
        Game.Step(12);
        target.Entity.Layer = GameLayers.EnemyXuyen;
        Game.Advance(0.5f);
        Assert.Equal([100, 50], target.Damage);
        PlayerShoot.Instance.NormalAttack(new Vector3(-0.1f, -1, 0));
        Game.Step(30);
        Assert.DoesNotContain(Scene.All<PlayerBullet>(), bullet => bullet.Transform.Position.Y < 2.5f);
    }

    [Fact]
    public void No_shot_leaves_through_a_wall_into_which_his_hand_reaches()
    {
        var target = Target.Place(7);
        Scene.Add(new Entity("wall") { Layer = GameLayers.Wall, Transform = { Position = new Vector3(3.6f, 3.8f, 0) } }
            .With(new BoxCollider { Size = new Vector2(0.2f, 4) }));
        PlayerShoot.Instance.Attack2(Hand);
        Game.Advance(0.5f);
        Assert.Empty(target.Damage);
    }

    /// <summary>Shots, of which so many are main ones.</summary>
    [Theory]
    [InlineData(true, false, false, false, 1, 1)]
    [InlineData(true, true, false, false, 2, 1)]
    [InlineData(true, false, true, false, 3, 1)]
    [InlineData(true, true, true, false, 4, 1)]
    [InlineData(false, false, true, false, 0, 0)]
    [InlineData(true, false, false, true, 2, 2)]
    public void Cards_make_a_throw_a_volley(bool single, bool twice, bool fan, bool again, int shots, int mains)
    {
        (Cards.isSingleBullet, Cards.isDoubleBullet, Cards.isThreeDirection, Cards.isMultiShot) = (single, twice, fan, again);
        PlayerShoot.Instance.Attack2(Hand);
        Game.Step(3);
        PlayerShoot.Instance.maxAngle = 0;
        if (again)
            PlayerShoot.Instance.Attack2(Hand);
        Game.Step(5);
        var flying = Scene.All<PlayerBullet>();
        Assert.Equal((shots, mains), (flying.Length, flying.Count(bullet => bullet.isMainDMG)));
    }

    [Theory]
    [InlineData(false, 6)]
    [InlineData(true, 18)]
    public void Every_third_volley_has_a_sure_critical_hit_also_with_fresh_weapons(bool fan, int shots)
    {
        CharacterStats.Instance.isCritMoi3PhatDanh = true;
        Cards.isThreeDirection = fan;
        var target = Target.Place(8);
        for (var i = 0; i < 6; i++)
        {
            PlayerShoot.Instance.Attack2(Hand);
            // All at once: none comes back to be used again.
            if (i % 3 == 2)
                Game.Advance(0.4f);
        }
        Assert.Equal((shots, 2), (target.Damage.Count, target.SureCriticals));
    }

    [Fact]
    public void Blasts_strike_everybody_near_once()
    {
        Target[] row = [Target.Place(7), Target.Place(9), Target.Place(12), Target.Place(14)];
        PlayerShoot.Instance.CalculateBlastNormal(row[0].Transform);
        PlayerShoot.Instance.CalculateDarkAoe(row[0].Transform);
        PlayerShoot.Instance.CalculateDarkAoe(row[1].Transform);
        var dark = Numbers.GetDarkDamage();
        Assert.Equal([300, dark], row[0].Damage);
        Assert.Equal([300, dark], row[1].Damage);
        Assert.Equal([300, dark], row[2].Damage);
        Assert.Empty(row[3].Damage);
    }

    [Fact]
    public void A_sword_flies_to_where_its_enemy_was_and_one_without_enemies_goes_away()
    {
        var (first, second) = (Target.Place(9), Target.Place(12));
        var sword = Pool.Spawn(PrefabManager.Instance.poisonSword, new Vector3(4, 3.8f, 0), Quaternion.Identity).Need<Sword>();
        sword.target = first.Transform;
        Game.Advance(0.38f);
        Assert.Equal(4, sword.Transform.Position.X);
        Game.Advance(0.06f);
        first.Transform.Position = new Vector3(9, 9, 0);
        Game.Advance(1);
        Assert.Empty(first.Damage);
        Assert.Equal([50], second.Damage);

        first.Entity.Destroy();
        second.Entity.Destroy();
        var lonely = Pool.Spawn(PrefabManager.Instance.fireSword, new Vector3(4, 8, 0), Quaternion.Identity);
        Game.Advance(2.9f);
        Assert.True(lonely.Active);
        Game.Advance(0.2f);
        Assert.False(lonely.Active);
    }

    [Fact]
    public void An_elements_sword_flies_out_every_five_seconds()
    {
        var enemy = Target.Place(9);
        Cards.isSwordPoison = true;
        Game.Advance(12.5f);
        Assert.Equal([50, 50, 50], enemy.Damage);
    }

    [Fact]
    public void Blades_cut_whom_they_touch_and_rest_in_between()
    {
        var enemy = Target.Place(7.4f);
        enemy.Entity.Add(new Body { GravityFactor = 0 });
        var blades = Pool.Spawn(Prefabs.Get("weapons/blades-dark"), new Vector3(5, 3.8f, 0));
        Game.Advance(4.9f);
        Assert.Equal(8, enemy.Damage.Count);
        Game.Advance(0.2f);
        Assert.False(blades.Find("ring")!.Active);
        Game.Advance(5);
        Assert.True(blades.Find("ring")!.Active);
    }

    [Fact]
    public void The_golden_throw_passes_others_and_finishes_its_enemy()
    {
        var (other, enemy) = (Target.Place(7), Target.Place(11));
        var (passed, finished) = (other.Entity.Add(new Ear()), enemy.Entity.Add(new Ear()));
        Hero.DauBonEmDay(enemy.Transform, enemy.Transform, enemy.Transform, EnemylockR: true);
        Hero.ThrowGolden();
        Game.Advance(0.6f);
        Assert.True(passed is { Stabs: > 0, Cuts: 0 } && finished is { Stabs: 0, Cuts: 1 });
        Assert.False(Hero.FiGR.Entity.Active);
    }

    private static int Bullets => Scene.All<PlayerBullet>().Length;
}
