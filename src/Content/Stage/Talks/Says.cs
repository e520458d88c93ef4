namespace Duskfable.Content;

/// <summary>Words over somebody's head, from when it is switched on until they are read.</summary>
internal sealed class Says : Component
{
    private const float ReadingSeconds = 6;
    private static readonly Vector3 OverHead = new(0, 2.5f, 0);

    public string words = "";
    public SpeechBubble bubble = null!;

    protected override void Enabled()
    {
        bubble.Show(Transform, words, tailOnLeft: true, OverHead);
        CallLater(nameof(Hush), ReadingSeconds);
    }

    public void Hush() => bubble.Hide();
}
