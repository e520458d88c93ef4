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

    public Track track = null!;
    public Countdown timer = null!;
    public DailyUses daily = null!;
    public Dot dot = null!;
    public ThingSheet sheet = null!;

    public void Watch() => daily.Left--;
    public void Ask() => question.Open();
    public void Close() => question.Close();
    public void Pay() => gold.Value -= 1200;

    protected override void Started()
    {
        sheet.Show(ITEM_RARITY.Epic, "Epic", Kit.Sprite("icons/gear/weapon-0"), "Heron's Edge", "Waits for a long time. Strikes once.");
        timer.until = GameTime.Now.AddMinutes(312);
        Run(Play());
    }

    protected override void Frame()
    {
        dash.Rest = MathF.Max(0, 1 - Time.RealNow % 4 / 3);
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
            track.Value = track.Value >= 1 ? 0 : track.Value + 0.2f;
            dot.Count = (dot.Count + 1) % 4;
            yield return Wait.RealSeconds(1.2f);
            health.Value = life.Value = 0.45f;
            yield return Wait.RealSeconds(1.2f);
            health.Value = life.Value = 1;
            list.Velocity = new Vector2(0, list.Velocity.Y > 0 ? -900 : 900);
            yield return Wait.RealSeconds(1.2f);
        }
    }
}
