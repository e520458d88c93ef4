namespace Duskfable.Content;

/// <summary>What a won stage has brought: its scrolls land on the board one by one, then gold and gems are counted.</summary>
internal sealed class Harvest : Component
{
    private const float UntilFirst = 0.4f;
    private const float FallSeconds = 0.18f;
    private const float Between = 0.22f;
    /// <summary>How much larger a scroll is before it lands.</summary>
    private const float Height = 2.4f;

    public MainEventsLog Stage = null!;
    public RollingNumber gold = null!, gems = null!;
    public AudioSource landing = null!, counting = null!;

    private Image[] _scrolls = [];

    protected override void Enabled()
    {
        _scrolls = [Stage.star1!, Stage.star2!, Stage.star3!];
        foreach (var scroll in _scrolls)
            scroll.Entity.Active = false;
        Run(Show());
    }

    private IEnumerator<Wait> Show()
    {
        yield return Wait.RealSeconds(UntilFirst);
        for (var i = 0; i < Math.Min(Stage.newScroll, _scrolls.Length); i++)
        {
            yield return Wait.For(Run(Land(_scrolls[i])));
            yield return Wait.RealSeconds(Between);
        }
        gold.Value = Stage.totalCoin;
        gems.Value = Stage.totalDM;
        if (Stage.totalCoin > 0)
            counting.Play();
    }

    private IEnumerator<Wait> Land(Image scroll)
    {
        scroll.Entity.Active = true;
        for (var way = 0f; way < 1;)
        {
            way = MathF.Min(1, way + Time.RealDelta / FallSeconds);
            scroll.Transform.Scale = new Vector3(MathHelper.Lerp(Height, 1, way * way));
            yield return Wait.Frame;
        }
        landing.Play();
    }
}
