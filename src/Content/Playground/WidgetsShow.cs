namespace Duskfable.Content;

/// <summary>Keeps the widgets of its scene in motion.</summary>
internal class WidgetsShow : Component
{
    public RollingNumber gold = null!;
    public PaperBar health = null!, life = null!;
    public Ring experience = null!;
    public RoundControl dash = null!;
    public Slider volume = null!;
    public ScrollView list = null!;
    public PaperPanel question = null!;
    public Material shine = null!;

    public void Ask() => question.Open();
    public void Close() => question.Close();
    public void Pay() => gold.Value -= 1200;

    protected override void Started() => Run(Play());

    protected override void Frame()
    {
        dash.Ready = MathF.Min(1, Time.RealNow % 4 / 3);
        experience.Fill = Time.RealNow % 5 / 5;
        shine.Set("_ShinePos", -0.4f + 2.4f * (Time.RealNow % 2 / 2));
        volume.Value = 0.5f + 0.4f * MathF.Sin(Time.RealNow);
    }

    private IEnumerator<Wait> Play()
    {
        while (true)
        {
            health.Value = life.Value = 0.7f;
            gold.Value += 250;
            yield return Wait.RealSeconds(1.2f);
            health.Value = life.Value = 0.45f;
            yield return Wait.RealSeconds(1.2f);
            health.Value = life.Value = 1;
            list.Velocity = new Vector2(0, list.Velocity.Y > 0 ? -900 : 900);
            yield return Wait.RealSeconds(1.2f);
        }
    }
}
