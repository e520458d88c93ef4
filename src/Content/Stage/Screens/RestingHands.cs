namespace Duskfable.Content;

/// <summary>
/// What a touch control does while the player uses the keyboard: it leaves the road in sight. Some go altogether; those that cool down
/// shrink into the corner and name their key.
/// </summary>
internal sealed class RestingHands : Component
{
    private const float Seconds = 0.3f;

    /// <summary>How clearly it is seen meanwhile, and how large it is.</summary>
    public float faint, size = 1;
    /// <summary>How far it moves out of the way.</summary>
    public Vector2 aside;
    /// <summary>The cap of its key, if it has one.</summary>
    public Entity? key;

    private float _rest;
    private Vector2 _place;

    private static int Goal => Input.ByKeys ? 1 : 0;

    protected override void Started()
    {
        _place = Need<RectTransform>().AnchoredPosition;
        Rest(Goal);
    }

    protected override void Frame()
    {
        if (_rest != Goal)
            Rest(MathHelper.Clamp(_rest + (2 * Goal - 1) * Time.Delta / Seconds, 0, 1));
    }

    private void Rest(float rest)
    {
        _rest = rest;
        Need<Group>().Alpha = MathHelper.Lerp(1, faint, rest);
        Need<RectTransform>().AnchoredPosition = _place + aside * rest;
        if (size != 1)
            Transform.Scale = new Vector3(MathHelper.Lerp(1, size, rest));
        key.Alive()?.Active = Goal == 1;
    }
}
