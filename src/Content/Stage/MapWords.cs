namespace Duskfable.Content;

/// <summary>Words that a map may set: of a guide, or of whoever calls out.</summary>
public sealed class MapWords : Component
{
    public string words = "";
    public Label label = null!;

    protected override void Created() => label.Text = words;
}
