namespace Duskfable.Game;

/// <summary>Shows another thing some time after it was shown itself.</summary>
public class ActiveDelay : Component
{
    public Entity? obj;
    public float delay = 1;

    protected override void Enabled() => Run(ActiveThis());

    private IEnumerator<Wait> ActiveThis()
    {
        yield return Wait.Seconds(delay);
        Optional.Show(obj);
    }
}
