using Duskfable.Game.StealthGuard;

namespace Duskfable.Game.Tests.Enemies;

/// <summary>What the player reads over an enemy's head, and what a watcher sees.</summary>
public sealed class GaugeTests : BeastPlay
{
    [Fact]
    public void A_bar_shows_a_loss_steps_back_and_ends_with_its_owner()
    {
        var enemy = Meet(9, 100);
        var bar = enemy.hbar!;
        bar.ResetBar(100, 100);
        var look = bar.HealthRect.Need<Group>();
        bar.UpdateBar(50);
        Game.Step();
        Assert.Equal((0.5f, 1f), (bar.healthVolume.Fill, look.Alpha));
        Assert.Equal(0.59f, bar.backGround.Fill, 0.011f);
        Game.Advance(1.2f);
        Assert.Equal(0.7f, look.Alpha, 0.01f);
        Assert.Equal(0.5f, bar.backGround.Fill);

        var place = bar.Transform.Position;
        bar.UpdateBar(0);
        enemy.Transform.Position += new Vector3(3, 0, 0);
        Game.Advance(1.3f);
        Assert.Equal((place, true), (bar.Transform.Position, bar.Entity.ActiveInScene));
        Game.Advance(0.2f);
        Assert.Equal((false, 0f), (bar.Entity.ActiveInScene, look.Alpha));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void Numbers_can_be_switched_off(bool off, int expected)
    {
        HudManager.Instance.isNotShowHud = off;
        Meet(9, 1000).HitNormal();
        Assert.Equal(expected, Scene.All<DamageNumber>().Length);
    }

    /// <summary>Two enemies side by side, and every kind of blow on them as fast as abilities allow.</summary>
    [Fact]
    public void Numbers_and_words_can_be_read()
    {
        EnemyGround[] enemies = [Meet(9, Tough), Meet(9.8f, Tough)];
        var styles = Enum.GetValues<HudStyle>().Where(style => style is not (HudStyle.Gold or HudStyle.Dm)).ToArray();
        for (var frame = 0; frame < 150; frame++)
        {
            if (frame % 4 == 0)
                HudManager.Instance.ShowHud(enemies[frame / 4 % 2].hbar!.HealthRect, styles[frame / 4 % styles.Length], 123);
            Game.Step();
            var seen = Scene.All<DamageNumber>().Select(number => (RectTransform)number.label.Transform).ToArray();
            foreach (var one in seen)
            {
                var head = enemies.Max(enemy => enemy.hbar!.HealthRect.CentreInWorld.Y);
                Assert.True(one.CentreInWorld.Y - one.Size.Y / 2 > head - 10, "over a face");
                foreach (var other in seen)
                {
                    var (way, least) = (one.CentreInWorld - other.CentreInWorld, (one.Size + other.Size) / 2);
                    Assert.True(ReferenceEquals(one, other) || MathF.Abs(way.X) > least.X - 8 || MathF.Abs(way.Y) > least.Y * 0.8f, $"frame {frame}: {way}, {least}");
                }
            }
        }
    }

    /// <summary>He looks from one point to the other, however his figure is turned; without a light he senses nobody.</summary>
    [Theory]
    [InlineData(9, 5, true, true)]
    [InlineData(5, 9, true, false)]
    [InlineData(9, 5, false, false)]
    public void A_watcher_looks_along_his_line(float from, float to, bool hasLight, bool expected)
    {
        Transform Point(float x) => Scene.Add(new Entity("point") { Transform = { Position = new Vector3(x, Place.Y, 0) } }).Transform;
        var light = new Entity("light").With(new MeshRenderer(), new GuardVision { range = 7 });
        var watcher = new StealthObserver
        {
            facingMode = FacingMode.TwoPoints, pointA = Point(from), pointB = Point(to), vision = hasLight ? light.Need<GuardVision>() : null,
        };
        Scene.Add(new Entity("watcher").With(watcher).Holding(light));
        Game.Advance(1);
        Assert.Equal((expected, to > from ? 1 : -1, 0), (watcher.SeesTarget, watcher.Facing, Log.ErrorCount));
    }

    /// <summary>Looking to the right from the origin: the way to the point in degrees and units.</summary>
    [Theory]
    [InlineData(0, 5.9f, false, true)]
    [InlineData(0, 6.1f, false, false)]
    [InlineData(22, 5, false, true)]
    [InlineData(-22, 5, false, true)]
    [InlineData(23, 5, false, false)]
    [InlineData(180, 0.0005f, false, true)]
    [InlineData(0, 5, true, false)]
    [InlineData(0, 2, true, true)]
    public void A_watcher_sees_what_is_in_his_light(float degrees, float distance, bool wall, bool expected)
    {
        var eye = new Vector2(9, 12);
        if (wall)
            Scene.Add(new Entity("wall") { Layer = GameLayers.Wall, Transform = { Position = new Vector3(12, 12, 0) } }
                .With(new BoxCollider { Size = new Vector2(1, 3) }));
        var vision = new GuardVision();
        Scene.Add(new Entity("watcher").Holding(new Entity("light").With(new MeshRenderer(), vision)));
        vision.SetPose(eye, new Vector2(1, 0));
        var (sin, cos) = MathF.SinCos(MathHelper.ToRadians(degrees));
        Assert.Equal(expected, vision.CanSee(eye + new Vector2(cos, sin) * distance, out _));
    }
}
