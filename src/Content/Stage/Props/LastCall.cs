namespace Duskfable.Content;

/// <summary>What a traveller calls when he has counted down.</summary>
internal sealed class LastCall : Component
{
    [OnMap] public string words = "Fight!";
    public Label label = null!;

    protected override void Created() => label.Text = words;
}
