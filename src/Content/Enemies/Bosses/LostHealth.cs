namespace Duskfable.Content;

/// <summary>What a blow took shows for a moment behind the fill.</summary>
internal sealed class LostHealth : Component
{
    private const float Pause = 0.4f;
    private const float Speed = 0.5f;

    public Image fill = null!, lost = null!;

    private float _last, _wait;

    protected override void Frame()
    {
        if (fill.Fill < _last)
            _wait = Pause;
        _last = fill.Fill;
        _wait -= Time.Delta;
        if (_wait <= 0)
            lost.Fill = Math.Max(fill.Fill, lost.Fill - Speed * Time.Delta);
    }
}
