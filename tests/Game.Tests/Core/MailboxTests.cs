using System.Text.Json.Nodes;

namespace Duskfable.Game.Tests.Core;

public sealed class MailboxTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("duskfable-mail-").FullName;

    public void Dispose()
    {
        Host.Current?.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_reward_is_credited_once_and_only_when_the_claim_was_stored()
    {
        var game = new TitleGame(_folder).Ready();
        var mailbox = Scene.First<InGameMailManager>()!;
        var database = (LocalDatabase)Online.Database;

        Assert.Equal(0, GoldAfter("GOLD")); // nobody hands out rewards in this scene
        Scene.Add(new Entity("Rewards").With(new ReceiveItemManager()));
        database.Failure = "offline";
        Assert.Equal(0, GoldAfter("GOLD"));
        database.Failure = null;
        Assert.Equal(0, GoldAfter("EXP"));
        Assert.Equal(0, GoldAfter("1"));
        Assert.Equal(50, GoldAfter("GOLD"));
        Assert.Equal(50, GoldAfter("GOLD"));

        int GoldAfter(string reward)
        {
            var mail = new MailData("1", new JsonObject { ["title"] = "Hello", ["reward_item"] = reward, ["reward_amount"] = 50 });
            mailbox.ClaimReward(mail);
            mailbox.ClaimReward(mail);
            game.Host.Step(3);
            return CharacterStats.Instance.playerGold;
        }
    }

    [Fact]
    public void A_letter_on_the_map_is_read_and_emptied()
    {
        Registry.RegisterAll();
        var game = new TitleGame(_folder).Ready();
        CloudSaving.SetBool(TutorialManager.finishInventoryTutorial, true);
        Scene.Load("Select");
        game.Host.Advance(1);
        var mark = Scene.First<LetterMark>()!.mark;
        Assert.True(mark.Active);
        foreach (var button in new[] { "Letters", "Take", "TakeRewards", "Close" })
        {
            game.Host.Click(button);
            game.Host.Advance(1);
        }

        var letter = Assert.Single(InGameMailManager.Instance!.Mails);
        Assert.Equal((100, true, true), (CharacterStats.Instance.playerGold, letter.IsRead, letter.IsClaimed));

        // What nobody can take out does not call for the player for ever.
        Online.Database.Set("user_mails/player-1/2", new JsonObject { ["reward_item"] = "EXP", ["reward_amount"] = 5, ["is_read"] = true });
        game.Host.Advance(1);
        Assert.Equal(2, InGameMailManager.Instance!.Mails.Count);
        Assert.False(mark.Active);

        // A number is no reward, and nothing in the list calls for him either.
        Online.Database.Set("user_mails/player-1/3", new JsonObject { ["reward_item"] = "-1", ["reward_amount"] = 1 });
        game.Host.Advance(1);
        game.Host.Click("Letters");
        game.Host.Advance(1);
        var box = Scene.First<LetterBox>()!;
        Assert.False(box.gift.Active);
        Assert.Equal([false, false, false], box.list.GetAllDown<Letter>().Select(place => place.mark.Active));
        Assert.Equal(0, Log.ErrorCount);
    }

    [Fact]
    public void A_change_of_account_leaves_the_old_mailbox()
    {
        var game = new TitleGame(_folder).Ready();
        TitleGame.SignIn.Player = "player-2";
        Online.SignIn.SignIn(true);
        game.Host.Step(5);

        Online.Database.Set("user_mails/player-1/1", new JsonObject { ["title"] = "For the old account" });
        Online.Database.Set("user_mails/player-2/1", new JsonObject { ["title"] = 5, ["reward_amount"] = "many" });
        Online.Database.Set("user_mails/player-2/2", "no mail at all");
        game.Host.Step(3);
        Assert.Equal(["1", "0", "1", "1"], Log.Lines.Where(line => line.Text.StartsWith("[UI]")).Select(line => line.Text[^1..]));
    }
}
