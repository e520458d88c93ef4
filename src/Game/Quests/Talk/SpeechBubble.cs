namespace Duskfable.Game;

/// <summary>The one bubble of a stage: it takes the size of its words and follows whoever speaks.</summary>
public class SpeechBubble : Component
{
    /// <summary>Room between the words and the paper's edge, in world units.</summary>
    private static readonly Vector2 Margin = new(0.52f, 0.4f);

    public SpriteRenderer paper, tail;
    public TextRenderer text;
    public Vector3 offsetAboveHead = new(0, 2.2f, 0);
    /// <summary>Between the two places of the tail.</summary>
    public float tailDistance = 0.8f;
    /// <summary>From the tip of the tail to the paper.</summary>
    public float tailLength = 0.6f;

    private Transform? _follows;
    private Vector3 _offset;

    public void Show(Transform target, string msg, bool tailOnLeft, Vector3 targetOffset)
    {
        (_follows, _offset) = (target, targetOffset);
        Entity.Active = true;
        text.Text = msg;
        var size = text.Bounds.Size + 2 * Margin;
        paper.Size = size;
        // The tip stays over the speaker; the paper reaches further to the side where there is more to come.
        var side = tailDistance / 2 * (tailOnLeft ? 1 : -1);
        paper.Transform.LocalPosition = text.Transform.LocalPosition = new Vector3(side, tailLength + size.Y / 2, 0);
        tail.MirrorX = !tailOnLeft;
        UpdatePositionImmediate();
    }

    public void Hide()
    {
        _follows = null;
        Entity.Active = false;
    }

    public void UpdatePositionImmediate()
    {
        if (_follows.Alive() is { } speaker)
            Transform.Position = speaker.Position + _offset;
        else
            Hide();
    }

    protected override void PhysicsStep() => UpdatePositionImmediate();
}
