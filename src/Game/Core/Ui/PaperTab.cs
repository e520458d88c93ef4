namespace Duskfable.Game;

/// <summary>One tab of a <see cref="TabStrip"/>. The chosen one is a lit sheet, wider and higher than the others.</summary>
public class PaperTab : Component
{
    private const float GrowSeconds = 0.18f;

    public Sprite normal, lit;
    public Image face;
    /// <summary>What it shows while it waits and while it is chosen.</summary>
    public Entity waiting, chosen;
    public float width, chosenWidth, height;
    /// <summary>The chosen tab is so much higher.</summary>
    public float rise = 26;

    private Glide _grown;

    /// <summary>The width at this moment.</summary>
    public float Width => width + (chosenWidth - width) * _grown.Value;

    public void Choose(bool choice, bool atOnce = false)
    {
        face.Sprite = choice ? lit : normal;
        waiting.Active = !choice;
        chosen.Active = choice;
        if (atOnce)
            _grown.Jump(choice ? 1 : 0);
        else
            _grown.To(choice ? 1 : 0, GrowSeconds);
    }

    /// <summary>Stands with its left edge here, one frame further on.</summary>
    public void Place(float left)
    {
        _grown.Advance();
        var rect = (RectTransform)Transform;
        rect.AnchoredPosition = new Vector2(left, rect.AnchoredPosition.Y);
        rect.Size = new Vector2(Width, height + rise * _grown.Value);
    }
}
