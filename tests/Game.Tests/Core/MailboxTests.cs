using System.Text.Json.Nodes;

namespace Duskfable.Game.Tests.Core;

public sealed class MailboxTests : ContentTests
{
    public override void Dispose()
    {
        Host.Current?.Dispose();
        base.Dispose();
    }

    [Fact]
    public void Only_what_can_be_given_here_is_taken_out_and_only_once()
    {
        var game = new TitleGame(Saves).Ready();
        var mailbox = Scene.First<InGameMailManager>()!;
        var database = (LocalDatabase)Online.Database;
        foreach (var (id, reward) in new[] { ("no kind", "EXP"), ("a number", "1"), ("gold", "GOLD"), ("more gold", "GOLD") })
            database.Set("user_mails/player-1/" + id, new JsonObject { ["reward_item"] = reward, ["reward_amount"] = 50 });
        game.Host.Step(3);

        Assert.Equal(0, GoldAfter("gold")); // nobody hands out rewards in this scene
        Scene.Add(new Entity("Rewards").With(new ReceiveItemManager()));
        Assert.Equal(0, GoldAfter("no kind"));
        Assert.Equal(0, GoldAfter("a number"));
        Assert.Equal(50, GoldAfter("gold"));
        Assert.Equal(50, GoldAfter("gold"));

        // Without the mailbox he has his reward all the same, and the mailbox hears of it later.
        database.Failure = "offline";
        Assert.Equal(100, GoldAfter("more gold"));
        Assert.Equal(100, GoldAfter("more gold"));
        database.Failure = null;
        mailbox.ReadMail("gold");
        game.Host.Step(6);
        Assert.Equal(["gold", "more gold"], mailbox.Mails.Where(mail => mail.IsClaimed).Select(mail => mail.Id));

        int GoldAfter(string letter)
        {
            var mail = mailbox.Mails.Single(mail => mail.Id == letter);
            mailbox.ClaimReward(mail);
            mailbox.ClaimReward(mail);
            game.Host.Step(3);
            return CharacterStats.Instance.playerGold;
        }
    }

    /// <summary>The reward and the letter's mark lie in two places, and the game may end between them.</summary>
    [Theory]
    [InlineData("[Inventory] Da cong: 50 GOLD")]
    [InlineData("[UI] So luong thu hien tai")]
    public void A_letter_is_worth_its_reward_once_whenever_the_game_dies(string lastLine)
    {
        var game = new TitleGame(Path.Combine(Saves, "a"), Path.Combine(Saves, "server")).Ready();
        Scene.Add(new Entity("Rewards").With(new ReceiveItemManager()));
        Online.Database.Set("user_mails/player-1/9", new JsonObject { ["reward_item"] = "GOLD", ["reward_amount"] = 50 });
        game.Host.Step(3);

        string install = "", server = "";
        Log.Listener = line =>
        {
            if (!line.Text.StartsWith(lastLine, StringComparison.Ordinal))
                return;
            install = TitleGame.CopyAfterDeath(Path.Combine(Saves, "a"));
            server = TitleGame.CopyAfterDeath(Path.Combine(Saves, "server"));
        };
        Take();
        Log.Listener = null;
        game.Dispose();

        game = new TitleGame(install, server).Ready();
        Scene.Add(new Entity("Rewards").With(new ReceiveItemManager()));
        game.Host.Step(3);
        Take();
        Assert.Equal(50, CharacterStats.Instance.playerGold);

        void Take()
        {
            InGameMailManager.Instance!.ClaimReward(InGameMailManager.Instance.Mails.Single(mail => mail.Id == "9"));
            game.Host.Step(3);
        }
    }

    [Fact]
    public void A_letter_on_the_map_is_read_and_emptied()
    {
        var game = new TitleGame(Saves).Ready();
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
        var ticket = Assert.Single(InventoryManager.Instance.itemList);
        Assert.Equal((ITEM_TYPE.Select_Armor_Rare, true, true), (ticket.type, letter.IsRead, letter.IsClaimed));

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

        // Behind one gift, the next letter opens that has another.
        foreach (var (id, title, gold) in new[] { ("5", "Rice", 4), ("6", "Air", 0), ("7", "Soup", 4) })
            Online.Database.Set("user_mails/player-1/" + id, new JsonObject { ["title"] = title, ["reward_item"] = "GOLD", ["reward_amount"] = gold });
        game.Host.Advance(1);
        box.Open("5");
        box.Take();
        Assert.Equal("Soup", box.title.Text);

        // A long one stays above its gift.
        Online.Database.Set("user_mails/player-1/7/content", string.Concat(Enumerable.Repeat("And another thing. ", 80)));
        game.Host.Advance(1);
        Assert.InRange(box.words.TextSize.Y, 300, box.words.Rect.Size.Y);

        // A slip on a key must not bury him in gear.
        Online.Database.Set("user_mails/player-1/4", new JsonObject { ["reward_item"] = "ITEM_COMMON", ["reward_amount"] = 3_000_000 });
        game.Host.Advance(1);
        InGameMailManager.Instance.ClaimReward(InGameMailManager.Instance.Mails[^1]);
        game.Host.Advance(1);
        Assert.Equal(100, InventoryManager.Instance.itemList.Count(item => !item.IsTicket));
        Assert.Equal(0, Log.ErrorCount);
    }

    /// <summary>One slip in data/letters.json, the word that mends it, and whether its letter comes all the same.</summary>
    [Theory]
    [InlineData("\"title\"", "\"titel\"", "did you mean \"title\"?", true)]
    [InlineData("\"GOLD\"", "\"GODL\"", "did you mean \"GOLD\"?", false)]
    [InlineData("\"after\": 4", "\"after\": 400", "the number of a stage", false)]
    [InlineData("\"after\": 4,", "\"after\": 4", "line 5", false)]
    public void A_slip_in_a_friend_s_letter_is_named(string from, string to, string mend, bool comes)
    {
        var file = Path.Combine(App.ContentFolder, "data", "letters.json");
        var text = File.ReadAllText(file);
        var game = new TitleGame(Saves).Ready();
        CloudSaving.Instance.levelProgress.AsSpan(0, 5).Clear();
        var place = text.IndexOf(from, StringComparison.Ordinal);
        File.WriteAllText(file, text.Remove(place, from.Length).Insert(place, to));
        InGameMailManager.Instance!.DeliverLetters();
        File.WriteAllText(file, text);
        game.Host.Step(3);
        Assert.Contains(mend, Assert.Single(Log.Lines, line => line.Level == LogLevel.Error && line.Text.Contains("data/letters.json")).Text);
        Assert.Equal(comes, InGameMailManager.Instance.Mails.Exists(mail => mail.Id == "gensai-bill"));
    }

    /// <summary>And a new game gets them anew.</summary>
    [Fact]
    public void Friends_write_once_when_their_stage_is_won()
    {
        var game = new TitleGame(Saves).Ready();
        Assert.Equal(["welcome"], Letters());
        CloudSaving.Instance.levelProgress.AsSpan(0, 5).Clear();
        Assert.Equal(["welcome", "gensai-bill", "stripes-cousin"], Letters());
        Online.Database.Set("user_mails/player-1/gensai-bill/is_claimed", true);
        game.Host.Step(3);
        Assert.Equal(["welcome", "gensai-bill", "stripes-cousin"], Letters());
        Assert.Equal("gensai-bill", Assert.Single(InGameMailManager.Instance!.Mails, mail => mail.IsClaimed).Id);
        CloudSaving.Instance.ResetPlayer();
        Assert.Equal(["welcome"], Letters());
        CloudSaving.Instance.levelProgress = new int[60];
        Letters();
        Assert.All(InGameMailManager.Instance.Mails, mail => Assert.True(mail.HoldsReward && InGameMailManager.IsReward(mail.RewardItem, out var _)));

        IEnumerable<string> Letters()
        {
            InGameMailManager.Instance!.DeliverLetters();
            game.Host.Step(3);
            return InGameMailManager.Instance.Mails.Select(mail => mail.Id);
        }
    }

    [Fact]
    public void In_a_new_game_the_letters_are_sealed_again()
    {
        var game = new TitleGame(Saves).Ready();
        Scene.Add(new Entity("Rewards").With(new ReceiveItemManager()));
        var mailbox = Scene.First<InGameMailManager>()!;
        mailbox.ReadMail("welcome");
        mailbox.ClaimReward(mailbox.Mails.Single());
        game.Host.Step(3);
        Assert.False(mailbox.IsWorthALook(mailbox.Mails.Single()));
        Online.Database.Set("user_mails/player-1/welcome/is_claimed", null); // as after damage
        game.Host.Step(3);
        Assert.False(mailbox.CanClaim(mailbox.Mails.Single()));
        CloudSaving.Instance.ResetPlayer();
        game.Host.Step(3);
        Assert.Equal((false, false), (mailbox.Mails.Single().IsRead, InGameMailManager.IsEmptied(mailbox.Mails.Single())));
    }

    /// <summary>Each time it is told, it sends all letters again: ten once took hundreds of writes, and a second.</summary>
    [Fact]
    public void A_damaged_mailbox_is_told_once_of_each_emptied_letter()
    {
        var game = new TitleGame(Saves).Ready();
        var ids = Enumerable.Range(1, 10).ToArray();
        CloudSaving.SetString("emptiedLetters", string.Join('\n', ids));
        var changes = 0;
        InGameMailManager.Instance!.Changed += () => changes++;
        foreach (var id in ids)
            Online.Database.Set($"user_mails/player-1/{id}", new JsonObject { ["reward_item"] = "GOLD", ["reward_amount"] = 50 });
        game.Host.Step(5);
        Assert.Equal((10, 20), (InGameMailManager.Instance.Mails.Count(mail => mail.IsClaimed), changes));
    }

    [Fact]
    public void A_change_of_account_leaves_the_old_mailbox()
    {
        var game = new TitleGame(Saves).Ready();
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
