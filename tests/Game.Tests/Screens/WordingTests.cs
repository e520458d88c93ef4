using System.Text.Json;

namespace Duskfable.Game.Tests.Screens;

/// <summary>What players read in place of texts that are no good English.</summary>
public sealed class WordingTests : IDisposable
{
    private readonly Host _host = new(new HostOptions());

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("When experience bar reached full, you will level up!", "Beat enemies to fill this ring.")]
    [InlineData("Recovery 2.5% for every 10 seconds", "Heals 2.5% health every 10 seconds.")]
    [InlineData("Evasion +30.000002%.", "Evasion +30%.")]
    [InlineData("Enemies take <color=#FFD54A>+35%</color> damage from <color=#02FFF5>Ice</color>", "<color=blue>Ice</color> hurts them 35% more")]
    [InlineData("You received:\ncoin x1,500\nkeyt x3", "You received:\nGold: 1,500\nRare keys: 3")]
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
            Assert.DoesNotMatch("[0-9]", entry.Name);
            Assert.True(entry.Value.GetString()!.Count(letter => letter == '#') <= entry.Name.Count(letter => letter == '#'), entry.Name);
        }
    }
}
