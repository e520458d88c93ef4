/*
 * Reacts to colliders that pass through its trigger: entering and leaving adjust two counters, and
 * Show then brings lantern, lightning and text into line with them. The three renderers must be
 * set before Started, which calls Show at once.
 */
namespace Duskfable.Content;

/// <summary>Shines while something stands in it, counts its visitors, and sends out lightning.</summary>
public sealed class Shrine : Component
{
    public SpriteRenderer? lantern;
    public TextRenderer? count;
    public LineRenderer? lightning;

    /// <summary>
    /// _inside goes up and down, so the light stays on until the last visitor has left; _visits
    /// only grows.
    /// </summary>
    private int _inside, _visits;

    protected override void Started() => Show();

    protected override void TriggerEnter(Collider other)
    {
        _inside++;
        _visits++;
        Show();
    }

    protected override void TriggerExit(Collider other)
    {
        _inside--;
        Show();
    }

    private void Show()
    {
        lantern!.Sprite = Pictures.Find(_inside > 0 ? "stage/checkpoint-lit" : "stage/checkpoint");
        lightning!.Running = _inside > 0;
        count!.Text = _visits == 0 ? "Walk through here" : $"Visits: <color=#FFC861>{_visits}</color>";
    }
}
