namespace Duskfable.Content;

/// <summary>The card with a boss's name: it slides in, stays long enough to be read, and slides back: its left end is only cut.</summary>
internal sealed class NameCard : Component
{
    private const string Folder = "screens/bosses";
    private const float SlideSeconds = 0.25f;
    private const float ReadingSeconds = 2;
    /// <summary>From its first edge to its last.</summary>
    public const float Seconds = 2 * SlideSeconds + ReadingSeconds;

    public BossShow boss = null!;

    public static Entity Build(BossShow show) => Picture("card").At(Spot.TopLeft, 0, 712).With(new NameCard { boss = show }).Hidden().Holding(
        Kit.Picture($"{Folder}/entrance/{show.Face}").At(Spot.TopLeft, 0, -206), Picture("card-edge").At(Spot.TopLeft, 0, 300),
        Kit.Title(show.Info.name).At(Spot.TopLeft, 660, 96), Picture("card-stroke").At(Spot.TopLeft, 660, 212),
        Kit.Words(show.Info.line, Palette.Mist, 34).At(Spot.TopLeft, 660, 244));

    /// <summary>For whoever presents the boss, as a part of his own timetable.</summary>
    public IEnumerator<Wait> Pass()
    {
        Entity.Active = true;
        for (var left = SlideSeconds; left > 0; left -= Time.Delta)
        {
            SlideTo(-left / SlideSeconds);
            yield return Wait.Frame;
        }
        SlideTo(0);
        yield return Wait.Seconds(ReadingSeconds);
        for (var gone = 0f; gone < SlideSeconds; gone += Time.Delta)
        {
            SlideTo(-gone / SlideSeconds);
            yield return Wait.Frame;
        }
        Entity.Active = false;
    }

    /// <summary>In widths of the screen, from where it is read.</summary>
    private void SlideTo(float place)
    {
        var rect = Entity.Rect();
        rect.AnchoredPosition = rect.AnchoredPosition with { X = Canvas.ScreenSize.X * place };
    }

    private static Entity Picture(string name) => Kit.Picture($"{Folder}/{name}");
}
