namespace Duskfable.Content;

/// <summary>A sign by the road that names a key and what it does: "A" and "Jump".</summary>
public sealed class PaperSign : Component
{
    /// <summary>Room for letters, in units.</summary>
    private const float Board = 5.2f;

    public string key = "", words = "";
    public TextRenderer label = null!;

    protected override void Started()
    {
        label.Text = key.Length > 0 ? $"<color=#C2402F>{key}</color>  {words}" : words;
        // A long text is written smaller.
        label.Size *= Math.Min(1, Board / label.Bounds.Size.X);
    }
}
