namespace Duskfable.Game;

/// <summary>Something of the player's has grown: its picture beats once, a ring of light runs out from it, and sparks fly.</summary>
public class Cheer : Component
{
    private const float Seconds = 0.5f;
    private const float Beat = 0.18f;
    private const float RingFrom = 0.6f;
    private const float RingTo = 2;

    public Image ring;
    public UISparkBurst sparks;

    private Glide _passed;
    private RectTransform? _picture;

    public void For(RectTransform picture)
    {
        Rest();
        _picture = picture;
        ring.Rect.Size = new Vector2(MathF.Max(picture.Size.X, picture.Size.Y));
        Transform.Attach(picture, keepWorld: false);
        Entity.Active = true;
        _passed.Jump(0);
        _passed.To(1, Seconds, Ease.Linear);
        sparks.Emit();
    }

    protected override void Disabled() => Rest();

    protected override void Frame()
    {
        if (!_passed.Advance())
            return;
        var passed = _passed.Value;
        _picture!.Scale = new Vector3(1 + Beat * MathF.Sin(MathF.PI * passed) * (1 - passed));
        ring.Rect.Scale = new Vector3(MathHelper.Lerp(RingFrom, RingTo, Ease.OutCubic.At(passed)));
        ring.Colour = new Color(ring.Colour, (1 - passed) * (1 - passed));
    }

    private void Rest()
    {
        _passed.Jump(1);
        _picture.Alive()?.Scale = Vector3.One;
        ring.Colour = new Color(ring.Colour, 0f);
    }
}
