namespace Duskfable.Game;

/// <summary>The one bubble of a stage: it takes the size of its words, follows whoever speaks, and stays in the picture.</summary>
public class SpeechBubble : Component
{
    /// <summary>Room between the words and the paper's edge, and between the paper and the picture's edge, in world units.</summary>
    private static readonly Vector2 Margin = new(0.52f, 0.4f);
    private const float EdgeRoom = 0.3f;
    private const float SlowestFollow = 0.01f;

    public SpriteRenderer paper, tail;
    public TextRenderer text;
    public Vector3 offsetAboveHead = new(0, 2.2f, 0);
    /// <summary>The distance between the two places of the tail.</summary>
    public float tailDistance;
    /// <summary>The length of the tail, from its tip to the paper.</summary>
    public float tailLength = 0.6f;
    public bool exactFollow = true;
    /// <summary>How fast it follows otherwise: the share of the way in a second.</summary>
    public float smoothFollow = 20;

    private Transform? _followTarget;
    private Vector3 _followOffset;
    /// <summary>How far the paper's middle stands beside the tail's tip.</summary>
    private float _lean;
    private Vector2 _paperSize;

    public void Show(Transform target, string msg, bool tailOnLeft) => Show(target, msg, tailOnLeft, offsetAboveHead);

    public void Show(Transform target, string msg, bool tailOnLeft, Vector3 targetOffset)
    {
        _followTarget = target;
        _followOffset = targetOffset;
        Entity.Active = true;
        text.Text = msg;
        _paperSize = text.Bounds.Size + 2 * Margin;
        paper.Size = _paperSize;
        tail.MirrorX = !tailOnLeft;
        // The tip stays over the speaker; the paper reaches further to the side where there is more to come.
        _lean = tailDistance / 2 * (tailOnLeft ? 1 : -1);
        UpdatePositionImmediate();
    }

    public void Hide()
    {
        _followTarget = null;
        Entity.Active = false;
    }

    public void UpdatePositionImmediate() => Follow(1);

    protected override void PhysicsStep() =>
        Follow(exactFollow ? 1 : 1 - MathF.Exp(-MathF.Max(smoothFollow, SlowestFollow) * Time.Delta));

    private void Follow(float share)
    {
        if (_followTarget.Alive() is not { } speaker)
        {
            Hide();
            return;
        }
        Transform.Position = Vector3.Lerp(Transform.Position, speaker.Position + _followOffset, share);
        StayInPicture();
    }

    private void StayInPicture()
    {
        var place = _lean;
        if (Camera.Main.Alive() is { } camera)
        {
            var view = camera.View;
            var room = _paperSize.X / 2 + EdgeRoom;
            var tip = Transform.Position.X;
            // Off the picture it stays with its speaker.
            if (tip > view.Min.X && tip < view.Max.X && view.Size.X > 2 * room)
                place = Math.Clamp(tip + place, view.Min.X + room, view.Max.X - room) - tip;
        }
        paper.Transform.LocalPosition = text.Transform.LocalPosition = new Vector3(place, tailLength + _paperSize.Y / 2, 0);
    }
}
