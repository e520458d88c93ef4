namespace Duskfable.Game.Tests.Stage;

/// <summary>Arrows, logs and bolts from above reach whoever stays where they fall: no eaves and no door keep him from all of them.</summary>
public sealed class FallingTests : RoadPlay
{
    /// <summary>The longest that one waits before a shut way until something happens is 25 seconds.</summary>
    private const float Patience = 30, Recovery = 2;
    /// <summary>The height of his middle above what he stands on, and how high that may be: a table, but no eaves.</summary>
    private const float Standing = 1.2f, Highest = 3;

    private static readonly string[] Kinds = ["\"traps/arrow-rain\"", "\"traps/log\"", "\"daylight/cloud\""];

    public static TheoryData<int> Stages => [.. CampaignStage.All.Where(stage => stage.Segments.Any(HasOne)).Select(stage => stage.Number)];

    private static bool HasOne(string segment) =>
        Array.Exists(Kinds, File.ReadAllText(Path.Combine(App.ContentFolder, "stages", segment + ".tmj")).Contains);

    [Theory, MemberData(nameof(Stages))]
    public void Whoever_stays_below_is_struck(int stage)
    {
        Begin(stage);
        foreach (var point in Scene.All<AvatarPooling>(withInactive: true))
            point.Entity.Destroy();
        Component[] dangers =
        [
            .. Scene.All<ArrowRain>(withInactive: true),
            .. Scene.All<TrapMay>(withInactive: true).Where(cloud => cloud.GetUp<FollowTarget>() is null),
            .. Scene.All<Trap2>(withInactive: true).Where(wire => wire.mainTrap.Get<Trap2Childrent>() is not null),
        ];
        Assert.NotEmpty(dangers);
        foreach (var danger in dangers)
            Assert.True(Array.Exists(Places(danger), x => Strikes(danger, x)), $"{danger.Entity.Name} at {danger.Transform.Position} strikes nobody");
    }

    /// <summary>A plank may keep off a part of the rain on an open road.</summary>
    private static float[] Places(Component danger) =>
        danger is ArrowRain { Entity.ActiveInScene: true, width: var width } ? [0, -width / 3, width / 3] : [0];

    /// <summary>What is hidden waits for somebody who leans on a shut way.</summary>
    private bool Strikes(Component danger, float x)
    {
        Game.Advance(Recovery);
        var full = Hero.currentHp = CharacterStatsInGame.Instance.GetMaxHP();
        if (!danger.Entity.ActiveInScene)
            Game.Press(Keys.Right);
        var place = danger.Transform.Position + new Vector3(x, Highest, 0);
        var under = Physics.Ray(place.Flat(), -Vector2.UnitY, Highest, filter: Physics.Solid);
        Hero.Transform.Position = place + new Vector3(0, Standing - (under.Found ? under.Distance : Highest), 0);
        for (var end = Time.Now + Patience; Hero.currentHp == full && Time.Now < end;)
            Game.Step();
        Game.Release(Keys.Right);
        return Hero.currentHp < full;
    }
}
