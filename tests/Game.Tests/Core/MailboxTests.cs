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
        var mail = new MailData("1", new JsonObject { ["title"] = "Hello", ["reward_item"] = "GOLD", ["reward_amount"] = 50 });
        var database = (LocalDatabase)Online.Database;

        Claim(); // no way to hand out rewards in this scene
        Assert.Equal(0, Credits());
        ReceiveItemManager.Instance = Scene.Add(new Entity("Rewards").With(new ReceiveItemManager())).Need<ReceiveItemManager>();
        database.Failure = "offline";
        Claim();
        Assert.Equal(0, Credits());
        database.Failure = null;
        Claim();
        Claim();
        Assert.Equal(1, Credits());

        void Claim()
        {
            mailbox.ClaimReward(mail);
            mailbox.ClaimReward(mail);
            game.Host.Step(3);
        }

        int Credits() => Log.Lines.Count(line => line.Text == "[Inventory] Da cong: 50 GOLD");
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
        Assert.Equal(["0", "0", "1", "1"], Log.Lines.Where(line => line.Text.StartsWith("[UI]")).Select(line => line.Text[^1..]));
    }
}
