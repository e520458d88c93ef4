namespace Duskfable.Game;

/// <summary>A picture that shoots out of the ground when it appears, or falls onto it, and sinks away before it goes.</summary>
public class Sprout : Component
{
    public Transform picture;
    public float waitSeconds, riseSeconds = 0.12f, staySeconds = 0.75f, sinkSeconds = 0.2f;

    /// <summary>The thing begins to fall so high above its place; at 0 it grows out of the ground.</summary>
    public float fallsFrom;

    private float _age;

    protected override void Enabled()
    {
        _age = 0;
        Show(0);
    }

    protected override void Frame()
    {
        _age += Time.Delta;
        var grown = _age - waitSeconds;
        var sinking = grown - riseSeconds - staySeconds;
        if (fallsFrom > 0 && grown > 0 && sinking <= 0)
            Fall(Math.Min(1, grown / riseSeconds));
        else
            Show(Math.Clamp(sinking > 0 ? 1 - sinking / sinkSeconds : grown / riseSeconds, 0, 1));
    }

    private void Show(float grown) => picture.Scale = new Vector3(1, grown, 1);

    private void Fall(float fallen)
    {
        Show(1);
        picture.LocalPosition = new Vector3(0, fallsFrom * (1 - fallen), 0);
    }
}
