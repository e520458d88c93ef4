namespace Duskfable.Content;

/// <summary>The words of a guide, as its map sets them.</summary>
public sealed class GuideWords : Component
{
    public string words = "";
    public Label label = null!;

    protected override void Created() => label.Text = words;
}
