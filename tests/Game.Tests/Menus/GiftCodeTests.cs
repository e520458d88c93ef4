using System.Net;
using System.Text;
using Duskfable.Game.Tests.Core;

namespace Duskfable.Game.Tests.Menus;

/// <summary>Gift codes over a real connection to a small server on this machine, which answers well, badly, or not at all.</summary>
public sealed class GiftCodeTests : ContentTests
{
    private const string Good = """{"success":true,"rewards":[{"id":"COIN","amount":300},{"id":"material2","amount":4}]}""";

    private HttpListener _server = new();
    private readonly Queue<(int Status, string Text)> _answers = new();
    private readonly List<RedeemRequest> _asked = [];
    /// <summary>What the disk had when the service was last asked.</summary>
    private string _saved = "";
    private readonly TitleGame _game;

    public GiftCodeTests()
    {
        _game = new TitleGame(Saves).Ready();
        CloudSaving.SetBool(TutorialManager.finishInventoryTutorial, true);
        Scene.Load(SelectScene.Name);
        _game.Host.Advance(0.2f);
        Codes.apiUrl = Open();
        _ = Serve();
    }

    public override void Dispose()
    {
        _game.Host.Dispose();
        _server.Close();
        base.Dispose();
    }

    private static Redeem Codes => Scene.First<Redeem>()!;

    /// <summary>A code comes whole or not at all.</summary>
    [Theory]
    [InlineData(200, Good, "Reward received!", 300)]
    [InlineData(200, """{"success":false,"message":"Too late."}""", "Too late.", 0)]
    [InlineData(200, """{"success":false,"message":"Too late.","rewards":"none"}""", "Too late.", 0)]
    [InlineData(200, """{"success":true}""", "Reward data error.", 0)]
    [InlineData(200, """{"success":true,"rewards":{"id":"coin","amount":300}}""", "Reward data error.", 0)]
    [InlineData(200, """{"success":true,"rewards":[{"id":"coin","amount":300},{"id":"coin","amount":"many"}]}""", "Response error.", 0)]
    [InlineData(200, """{"success":true,"rewards":[{"id":"diamond","amount":-5},{"id":"material","amount":2000000000},{"id":"coin","amount":300}]}""", "Reward received!", 300)]
    [InlineData(200, "<html>", "Response error.", 0)]
    [InlineData(503, Good, "Network error.", 0)]
    public void The_answer_decides(int status, string text, string message, int gold)
    {
        var before = CharacterStats.Instance.playerGold;
        _answers.Enqueue((status, text));
        _answers.Enqueue((200, """{"success":true}"""));
        Say(" lantern ");
        Until(() => Codes.messageText.Text == message);
        Assert.Equal(before + gold, CharacterStats.Instance.playerGold);
        Assert.Equal(("redeem", "lantern", Online.Cloud.UserId), (_asked[0].action, _asked[0].code, _asked[0].userId));

        Codes.OnClickRedeem(); // it rests
        Until(() => !Codes.isSubmitting);
        Assert.Equal(gold > 0 ? 2 : 1, _asked.Count);
    }

    [Fact]
    public void What_was_given_is_confirmed_until_the_service_hears_it()
    {
        Codes.confirmRetryDelays = [1, 2, 3];
        foreach (var answer in new[] { (200, Good), (500, ""), (200, """{"success":false}"""), (200, """{"success":true}""") })
            _answers.Enqueue(answer);
        Say("lantern");
        MenuUIManager.Instance.overlays["Settings"].Close(); // closed settings change nothing
        Until(() => _asked.Count == 2);
        Assert.Contains($"\"player gold\": {CharacterStats.Instance.playerGold},", _saved); // the code gives nothing more after this
        Until(() => _asked.Count == 4 && !Codes.isSubmitting);
        Assert.Equal(["redeem", "confirm", "confirm", "confirm"], _asked.Select(request => request.action));
        Assert.True(Codes.redeemPanel.Active);

        _answers.Enqueue((200, Good));
        Say("lantern");
        Until(() => !Codes.redeemPanel.Active);
        Assert.Equal(4 + 1 + 4, _asked.Count);
    }

    [Fact]
    public void A_code_is_typed_and_those_from_the_walls_need_no_service()
    {
        Codes.apiUrl = "";
        Assert.False(_game.Host.ReadsText, "the system would make words of keys that play");
        MenuUIManager.Instance.Open("Settings");
        _game.Host.Advance(0.5f);
        Assert.True(_game.Host.ReadsText);
        foreach (var letter in "Moon 7!")
            _game.Host.Type(letter);
        _game.Host.Step();
        Assert.Equal("Moon7", Codes.codeInput.Text);
        _game.Host.Press(Keys.Enter);
        _game.Host.Step(3);
        Assert.Equal("This code is invalid, please type again", Codes.messageText.Text);

        Codes.apiUrl = "https://nobody.invalid/";
        foreach (var word in new[] { "lampblack", "lampblack", "mugwort" })
            Say(word);
        Assert.Equal([ITEM_RARITY.Rare, ITEM_RARITY.Uncommon], InventoryManager.Instance.itemList.Select(piece => piece.rare).OrderDescending());
        Assert.Empty(_asked);
    }

    /// <summary>They press what has the focus, until a word has begun.</summary>
    [Fact]
    public void A_and_S_are_letters_only_in_a_word()
    {
        MenuUIManager.Instance.Open("Settings");
        _game.Host.Advance(0.5f);
        Assert.True(Music());
        Press(Keys.Down);
        Type(Keys.A);
        Assert.Equal((false, ""), (Music(), Codes.codeInput.Text));
        Type(Keys.S, 'ы');
        Type(Keys.M);
        Type(Keys.A);
        Type(Keys.S);
        Assert.Equal((true, "mas"), (Music(), Codes.codeInput.Text));

        // After a click nothing is marked, so one may begin with any letter.
        Codes.codeInput.Text = "";
        _game.Host.Tap(Canvas.ToScreen(((RectTransform)Codes.codeInput.Transform).CentreInWorld));
        _game.Host.Step(2);
        Type(Keys.S);
        Type(Keys.A);
        Assert.Equal((true, "sa"), (Music(), Codes.codeInput.Text));

        // Whoever comes by the keys begins at the volume, where there is nothing to press.
        Press(Keys.Escape);
        Codes.codeInput.Text = "";
        MenuUIManager.Instance.Open("Settings");
        _game.Host.Advance(0.5f);
        Type(Keys.A);
        Type(Keys.S);
        Assert.Equal((true, "as"), (Music(), Codes.codeInput.Text));

        static bool Music() => Scene.First<SettingManager>()!.musicSwitch.IsOn;

        void Type(Keys key, char? letter = null)
        {
            _game.Host.Type(letter ?? char.ToLowerInvariant(key.ToString()[0]));
            Press(key);
        }

        void Press(Keys key)
        {
            _game.Host.Press(key);
            _game.Host.Step(2);
            _game.Host.Release(key);
            _game.Host.Advance(0.4f);
        }
    }

    private static void Say(string code)
    {
        Codes.codeInput.Text = code;
        Codes.OnClickRedeem();
    }

    private void Until(Func<bool> happened) => Assert.True(SpinWait.SpinUntil(() =>
    {
        _game.Host.Step();
        return happened();
    }, TimeSpan.FromSeconds(20)), Codes.messageText.Text);

    private string Open()
    {
        for (var port = 48_000; ; port++)
        {
            var address = $"http://127.0.0.1:{port}/";
            _server.Prefixes.Clear();
            _server.Prefixes.Add(address);
            try
            {
                _server.Start();
                return address;
            }
            catch (HttpListenerException) when (port < 49_000)
            {
                // One that found its port taken is of no use any more.
                _server = new HttpListener();
            }
        }
    }

    /// <summary>A body of another type is an error, and so is having nothing left to say.</summary>
    private async Task Serve()
    {
        while (_server.IsListening)
        {
            var context = await _server.GetContextAsync();
            using var reader = new StreamReader(context.Request.InputStream);
            _saved = File.ReadAllText(Path.Combine(Saves, "preferences.json"));
            _asked.Add(Json.Read<RedeemRequest>(await reader.ReadToEndAsync())!);
            var (status, text) = context.Request.ContentType == "application/json" && _answers.TryDequeue(out var answer) ? answer : (500, "");
            context.Response.StatusCode = status;
            context.Response.Close(Encoding.UTF8.GetBytes(text), willBlock: false);
        }
    }
}
