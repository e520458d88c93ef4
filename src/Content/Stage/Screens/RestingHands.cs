namespace Duskfable.Content;

/// <summary>Lets a touch control step back while the player uses the keyboard, so that it doesn't hide the road.</summary>
internal sealed class RestingHands : Component
{
    private const float Seconds = 0.3f;

    /// <summary>How clearly it is seen meanwhile.</summary>
    public float faint;
    /// <summary>How far it moves out of the way.</summary>
    public Vector2 aside;

    private float _rest;
    private Vector2 _place;

    protected override void Started() => _place = Need<RectTransform>().AnchoredPosition;

    protected override void Frame()
    {
        var goal = Input.ByKeys ? 1 : 0;
        if (_rest == goal)
            return;
        _rest = MathHelper.Clamp(_rest + (2 * goal - 1) * Time.Delta / Seconds, 0, 1);
        Need<Group>().Alpha = MathHelper.Lerp(1, faint, _rest);
        Need<RectTransform>().AnchoredPosition = _place + aside * _rest;
    }
}
