namespace Duskfable.Game.Tests.Quests;

/// <summary>Whatever happens in the middle of an errand, nothing of it is lost, nothing is paid twice, and the hero can go on.</summary>
public sealed class AccidentTests : VillagePlay
{
    /// <summary>At the first word and the first answer, on the way, at the decision, after it, and while the reward is shown.</summary>
    private static readonly int[] Moments = [1, 5, 6, 12, 13, 15];

    private Action? _accident;
    private int _moment, _at;

    protected override void Moment()
    {
        if (_moment++ == _at)
            _accident!();
    }

    [Theory]
    [InlineData("the game is closed")]
    [InlineData("the stage begins again")]
    [InlineData("he looks into the menu")]
    [InlineData("the window is left")]
    [InlineData("he rests")]
    [InlineData("he dies")]
    [InlineData("she goes away")]
    public void Nothing_is_lost_when(string accident)
    {
        foreach (var moment in Moments)
        {
            _at = moment;
            _moment = 0;
            _accident = () => Happen(accident);
            Play(104, 1);
            Assert.True(_moment > _at, $"The errand was over before moment {moment}.");
            Assert.Equal(400, CloudSaving.GetInt(CloudSaving.PLAYER_GOLD));
            Assert.True(Quests.FindSaveEntry(104)!.rewardClaimed && Runs(), $"After moment {moment}: {Tell()}");
            Assert.Equal(0, Log.ErrorCount);
            BeginAnew();
        }
    }

    private void Happen(string accident)
    {
        switch (accident)
        {
            case "the game is closed":
                CloseAndBegin();
                break;
            case "the stage begins again":
                Scene.Reload();
                Arrive();
                break;
            case "he looks into the menu":
                Scene.Load("Select");
                Game.Step(30);
                Scene.Load("village");
                Arrive();
                break;
            case "the window is left":
                Game.Pause(true);
                Game.Step(3);
                Game.Pause(false);
                break;
            case "he rests":
                MainEventsLog.Instance.Pause();
                Game.Step(3);
                MainEventsLog.Instance.Resume();
                break;
            case "he dies":
                NinjaMovementScript.Instance.iDie("");
                Game.Advance(1);
                break;
            case "she goes away":
                var suzu = Scene.All<QuestNPC>().First(npc => npc.actorId == "Suzu").Entity;
                suzu.Active = false;
                Game.Step(2);
                suzu.Active = true;
                break;
        }
    }

    private bool Runs()
    {
        var hero = NinjaMovementScript.Instance.Transform;
        var before = hero.Position.X;
        Game.Press(Keys.Left);
        Game.Step(20);
        Game.Release(Keys.Left);
        return hero.Position.X < before;
    }
}
