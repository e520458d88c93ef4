namespace Duskfable.Game;

/// <summary>
/// Somebody shoots at the sky, and all of it comes down again: a volley on a stretch of road. It sticks in whatever lies above that.
/// Turned, it comes slantwise, and so also below eaves.
/// </summary>
public class ArrowRain : Component
{
    /// <summary>Seconds between the arrows of a volley.</summary>
    private const float Apart = 0.06f;
    /// <summary>A volley is heard so many seconds before it is seen.</summary>
    private const float Announced = 0.7f;
    private const float PointsDown = -90;
    private const float DamageBase = 4;

    /// <summary>Seconds between two volleys, and before the first.</summary>
    public float every = 3, delay;
    /// <summary>How many arrows, over which width, from how high.</summary>
    public int count = 6;
    public float width = 6, height = 13;
    public Entity arrow;
    public AudioSource whistle;

    protected override void Started() => Run(Rain());

    private IEnumerator<Wait> Rain()
    {
        yield return Wait.Seconds(delay);
        while (true)
        {
            if (HeroWatch.IsNear(Transform, HeroWatch.Heard))
            {
                whistle.Play();
                yield return Wait.Seconds(Announced);
                for (var i = 0; i < count; i++)
                {
                    Drop(i);
                    yield return Wait.Seconds(Apart);
                }
            }
            yield return Wait.Seconds(every);
        }
    }

    private void Drop(int number)
    {
        var across = width * ((number + 0.5f) / count - 0.5f);
        var shot = Pool.Spawn(arrow, Transform.ToWorld(new Vector3(across, height, 0))).Need<SpamDanMuiTen>();
        shot.Transform.Angles = new Vector3(0, 0, Transform.Angles.Z + PointsDown);
        shot.damage = MainEventsLog.Instance.GetDamageCalculate(DamageBase);
    }
}
