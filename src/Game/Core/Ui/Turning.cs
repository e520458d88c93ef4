namespace Duskfable.Game;

/// <summary>Turns slowly, in real time.</summary>
public class Turning : Component
{
    public float degreesPerSecond = 6;

    protected override void Frame() => Transform.LocalAngles = new Vector3(0, 0, (float)(Time.RealNowExact * degreesPerSecond % 360));
}
