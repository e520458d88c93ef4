using System.Text.Json;

namespace Duskfable.Game.Tests.Screens;

/// <summary>What players read in place of texts that are no good English.</summary>
public sealed class WordingTests : IDisposable
{
    private readonly Host _host = new(new HostOptions());

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("When experience bar reached full, you will level up!", "When the experience bar is full, you will level up!")]
    [InlineData("Recovery 2.5% for every 10 seconds", "Recover 2.5% every 10 seconds")]
    [InlineData("Attack +30%.", "Attack +30%.")]
    [InlineData("Enemies take <color=#FFD54A>+35%</color> damage from <color=#AB0B93>Dark</color>", "Enemies take <color=yellow>+35%</color> damage from <color=purple>Dark</color>")]
    [InlineData("Season ends : 1 Days 11 Hours", "Season ends : 1 Day 11 Hours")]
    [InlineData("Season ends : 11 Days 1 Hours", "Season ends : 11 Days 1 Hour")]
    [InlineData("Season ends : 1 Days 1 Hours", "Season ends : 1 Day 1 Hour")]
    [InlineData("Recovery 1% for every 10 seconds", "Recover 1% every 10 seconds")]
    [InlineData("You received:\ncoin x1,500\nkeyt x3", "You received:\nGold x1,500\nRare key x3")]
    public void A_label_shows_them_and_keeps_its_text(string given, string read)
    {
        var (label, expected) = (Kit.Number(given).Need<Label>(), Kit.Number(read).Need<Label>());
        Assert.Equal(given, label.Text);
        Assert.Equal(expected.TextSize, label.TextSize);
    }

    [Fact]
    public void Any_number_can_stand_for_a_sign_and_none_is_asked_for_in_vain()
    {
        using var file = JsonDocument.Parse(File.ReadAllText(Path.Combine(App.ContentFolder, "data", "wording.json")));
        foreach (var entry in file.RootElement.EnumerateObject())
        {
            // A sentence may have a 1 of its own.
            Assert.DoesNotMatch("[02-9]|1[0-9]", entry.Name);
            Assert.True(entry.Value.GetString()!.Count(letter => letter == '#') <= entry.Name.Count(letter => letter is '#' or '1'), entry.Name);
        }
    }
}
