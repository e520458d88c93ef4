using System.Text.Json.Nodes;

namespace Duskfable.Game.Tests.Core;

public sealed class SyncTests : ContentTests
{
    public override void Dispose()
    {
        Host.Current?.Dispose();
        base.Dispose();
    }

    [Fact]
    public void Requests_wait_for_the_cool_down_and_urgent_ones_do_not()
    {
        var game = new TitleGame(Saves).Ready();
        Assert.Equal(1, Syncs());

        Change();
        CloudSaving.RequestSync();
        game.Host.Advance(50);
        Assert.Equal(1, Syncs());
        game.Host.Advance(10);
        Assert.Equal(2, Syncs());

        Change();
        CloudSaving.SyncNow();
        game.Host.Step(2);
        Assert.Equal(3, Syncs());

        CloudSaving.RequestSync(); // nothing has changed
        game.Host.Advance(70);
        Assert.Equal(3, Syncs());
    }

    /// <summary>The store forgets a purchase once it was delivered.</summary>
    [Fact]
    public void What_was_bought_is_on_the_disk_before_the_next_frame()
    {
        new TitleGame(Saves).Ready();
        CharacterStats.Instance.IncreaseGem(77);
        CloudSaving.SyncNow();
        Assert.Contains("\"player gem\": 77", File.ReadAllText(Path.Combine(Saves, "preferences.json")));
    }

    [Fact]
    public void A_synchronisation_that_never_ends_is_given_up()
    {
        var game = new TitleGame(Saves).Ready();
        TitleGame.Cloud.Delay = 10_000;
        Change();
        CloudSaving.SyncNow();
        game.Host.Advance(80);
        Change();
        CloudSaving.SyncNow();
        game.Host.Advance(9);
        Assert.Equal(2, Syncs());
        game.Host.Advance(3);
        Assert.Equal(3, Syncs());
    }

    [Fact]
    public void Another_account_in_the_middle_of_a_game_gets_none_of_it()
    {
        var server = Path.Combine(Saves, "server");
        var game = new TitleGame(Path.Combine(Saves, "a"), server).Ready();
        CharacterStats.Instance.IncreaseGold(100);
        CloudSaving.SyncNow();
        game.Host.Advance(1);

        TitleGame.SignIn.Player = "player-2";
        Online.SignIn.SignIn(true);
        game.Host.Advance(1);
        CharacterStats.Instance.IncreaseGold(1);
        Scene.Add(new Entity("Rewards").With(new ReceiveItemManager()));
        var letter = new MailData("1", new JsonObject { ["reward_item"] = "GOLD", ["reward_amount"] = 50 });
        InGameMailManager.Instance!.ClaimReward(letter); // it is for the other one
        game.Host.Advance(1);
        game.Dispose();

        Assert.False(File.Exists(Path.Combine(server, "player-2", "cloud.json")));
        new TitleGame(Path.Combine(Saves, "a"), server).Ready();
        Assert.Equal(101, CharacterStats.Instance.playerGold);
    }

    private static void Change() => CharacterStats.Instance.IncreaseGold(1);
    private static int Syncs() => Log.Lines.Count(line => line.Text.StartsWith("[CloudSaving] Bat dau dong bo", StringComparison.Ordinal));
}
