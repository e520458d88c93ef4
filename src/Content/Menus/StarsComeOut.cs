namespace Duskfable.Content;

/// <summary>First a few stars, and then all of them.</summary>
internal sealed class StarsComeOut : Component
{
    private const float Seconds = 8;

    public readonly List<Entity> stars = [];

    private float _seconds;

    protected override void Frame()
    {
        _seconds += Time.RealDelta;
        var share = Math.Min(1, _seconds / Seconds);
        var shown = (int)(stars.Count * share * share);
        for (var i = 0; i < shown; i++)
            stars[i].Active = true;
    }
}
