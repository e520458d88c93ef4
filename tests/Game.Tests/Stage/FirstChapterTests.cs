namespace Duskfable.Game.Tests.Stage;

/// <summary>What is met by the road of the first chapter, in the stage and place where a player meets it.</summary>
public sealed class FirstChapterTests : RoadPlay
{
    [Fact]
    public void The_lantern_that_lies_in_the_well_goes_along_with_who_finds_it()
    {
        Begin(6);
        var lantern = Assert.Single(Scene.All<PetCompanion>());
        var lies = lantern.Transform.Position;
        Game.Advance(1);
        Assert.Equal(lies, lantern.Transform.Position);
        Put(lies);
        Game.Advance(1);
        Put(lies + new Vector3(160, 0, 0));
        Game.Advance(5);
        Assert.InRange(Vector2.Distance(lantern.Transform.Position.Flat(), Hero.Transform.Position.Flat()), 0, 4);
        Assert.True(lantern.damage > 1);
    }

    /// <summary>What comes is mostly above him and ahead, and he sees the ground on which he lands.</summary>
    [Fact]
    public void He_stands_in_the_lower_third_of_the_picture()
    {
        Begin(6);
        Assert.InRange((Camera.Main!.ToScreen(Hero.Transform.Position) / Display.Size).Y, 0.62f, 0.75f);
    }

    [Fact]
    public void He_sees_the_plank_over_the_gorge_well_before_he_lands_on_it()
    {
        var plank = new Vector3(190.5f, 14.1f, 0);
        Begin(1);
        Put(plank);
        Game.Advance(1);
        Hero.Transform.Position = plank + new Vector3(0, 9, 0);
        Game.Step(5);
        var seenFor = 0;
        for (; !Hero.IsGrounded; Game.Step())
            seenFor = Camera.Main!.View.Min.Y < plank.Y - NinjaMovementScript.BodySize.Y / 2 ? seenFor + 1 : 0;
        Assert.InRange(seenFor * Time.StepDelta, 0.4f, 1.5f);
    }

    /// <summary>One of the two who stand at the foot of the hill.</summary>
    [Fact]
    public void Whoever_must_wear_a_crown_wears_it_on_the_road_too()
    {
        Begin(5);
        var guard = Assert.Single(Scene.All<AvatarPooling>(withInactive: true), point => point.crownMode == CrownMode.LuonLuon);
        Put(guard.Transform.Position - new Vector3(8, 0, 0));
        Game.Advance(1.5f);
        Assert.Single(Scene.All<EnemyBase>(), enemy => enemy.isCrown);
    }

    [Fact]
    public void Mais_bird_goes_along()
    {
        Begin(10);
        var bird = Assert.Single(Scene.All<Pet2Companion3D>());
        Put(bird.Transform.Position + new Vector3(60, 10, 0));
        Game.Advance(6);
        Assert.InRange(Vector2.Distance(bird.Transform.Position.Flat(), Hero.Transform.Position.Flat()), 0, 9);
    }

    [Fact]
    public void The_set_turns_while_he_crosses_the_pond()
    {
        Begin(13);
        var zone = Assert.Single(Scene.All<TriggerPlayTween>(withInactive: true));
        var village = zone.DoOBJ[0].Find("flat-village")!;
        Put(zone.Transform.Position);
        Assert.False(village.Active);
        Game.Advance(2.5f);
        Assert.True(village.Active);
    }

    /// <summary>The older house opens after this stage, and sells a shell that knows where all of them lie.</summary>
    [Fact]
    public void Each_older_artifact_has_its_place_by_the_lantern_hill()
    {
        Begin(5);
        Assert.All(Enumerable.Range(1, 8), artifact => Assert.InRange(int.Parse(Preferences.GetString($"A{artifact}")), 1, 60));
    }

    [Theory]
    [InlineData(14, GameTags.Soul, 2)]
    [InlineData(9, GameTags.BV, 1)]
    public void A_life_and_a_shield_lie_before_what_is_hard(int stage, string tag, int lives)
    {
        Begin(stage);
        MainEventsLog.Instance.Life = 1;
        var thing = Assert.Single(Scene.AllTagged(tag), thing => thing.GetUp<NinjaMovementScript>() is null);
        Put(thing.Transform.Position);
        Assert.False(thing.ActiveInScene);
        Assert.Equal(lives, MainEventsLog.Instance.Life);
    }

    [Theory]
    [InlineData(4, "leaves")]
    [InlineData(10, "leaves")]
    [InlineData(6, "bats")]
    [InlineData(7, "recruit")]
    public void Somebody_or_something_belongs_to_the_place(int stage, string name)
    {
        Begin(stage);
        Assert.True(Scene.All<Component>(withInactive: true).Any(part => part.Name == name), $"Stage {stage} has no {name}.");
    }
}
