namespace Duskfable.Game;

/// <summary>A picture that shoots out of the ground when it appears, and sinks back before it goes.</summary>
public class Sprout : Component
{
    public Transform picture;
    public float waitSeconds, riseSeconds = 0.12f, staySeconds = 0.75f, sinkSeconds = 0.2f;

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
        Show(Math.Clamp(sinking > 0 ? 1 - sinking / sinkSeconds : grown / riseSeconds, 0, 1));
    }

    private void Show(float grown) => picture.Scale = new Vector3(1, grown, 1);
}
