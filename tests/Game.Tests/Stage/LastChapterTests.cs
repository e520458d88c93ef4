namespace Duskfable.Game.Tests.Stage;

/// <summary>What is met by the road of the last chapter.</summary>
public sealed class LastChapterTests : RoadPlay
{
    /// <summary>Whoever reads slowly isn't bitten for it.</summary>
    [Fact]
    public void Three_Barks_asks_first_and_waits_for_the_answer()
    {
        const float longest = 30;
        Begin(52);
        var dog = Assert.Single(Scene.All<Enemy_Ceberus>(withInactive: true));
        var court = Assert.Single(Scene.All<BossGround>());
        Put(court.Transform.Position + new Vector3(6 - court.Size.X / 2, 1.3f - court.Size.Y / 2, 0));
        var talk = GameManager.Instance.cutSceneManager!;
        for (var waited = 0f; !talk.Speaks && waited < longest; waited += 0.5f)
            Game.Advance(0.5f);
        Game.Advance(6);
        Assert.Equal((true, "Three Barks", true, false), (talk.Speaks, talk.nameText.Text, dog.isEnemyWaitUpdate, MainEventsLog.Instance.HasControl));

        for (var taps = 0; talk.Speaks && taps < 9; taps++)
        {
            Game.Click("go on");
            Game.Advance(0.5f);
        }
        Game.Advance(3);
        Assert.Equal((false, true), (dog.isEnemyWaitUpdate, MainEventsLog.Instance.HasControl));
    }

    [Theory]
    [InlineData(51)]
    [InlineData(59)]
    public void Also_where_jars_are_few_most_of_them_hold_no_bomb(int stage)
    {
        Begin(stage);
        var jars = Scene.All<Jar>(withInactive: true);
        Assert.InRange(jars.Count(jar => jar.loai == 1), 1, jars.Length / 3);
    }

    /// <summary>A stage is built while the one before it still stands.</summary>
    [Fact]
    public void Whoever_comes_from_another_stage_finds_the_same_bombs_and_the_same_talk()
    {
        Begin(51);
        GoOn(3);
        Assert.Equal(8, MainEventsLog.Instance.maxBoom);
        GoOn(49);
        Assert.Equal(1, MainEventsLog.Instance.maxBoom);
        GoOn(51);
        GoOn(52);
        Assert.Equal("Three Barks", GameManager.Instance?.cutSceneManager?.speaker);

        void GoOn(int stage)
        {
            Scene.Load($"b{stage}");
            Game.Step(2);
        }
    }
}
