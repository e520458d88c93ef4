namespace Duskfable.Content;

/// <summary>What the first win of a stage opens: the next one, and places at home. It hangs beside the board.</summary>
internal static class NewThings
{
    private const float Width = 424;
    private const float Top = 116;
    private const float RowHeight = 66;

    /// <summary>Null for whoever has won the stage before.</summary>
    public static Entity? Build(int stage, StageInfo? next)
    {
        if (!IsFirstWin(stage))
            return null;
        var rows = Kit.Column(0);
        rows.Need<Layout>().Align = TextAlign.Left;
        if (next is not null)
            rows.Holding(Row("campaign", next.name));
        foreach (var (name, glyph) in MenuScreens.OpenedBy(stage))
            rows.Holding(Row(glyph, name));
        return rows.ChildCount == 0 ? null : Kit.Panel("new", Width, Top + rows.ChildCount * RowHeight + 44).At(Spot.TopLeft, 48, 150)
            .Holding(Kit.Heading("New").At(Spot.Top, 0, 40), rows.At(Spot.TopLeft, 40, Top));
    }

    /// <summary>Where nothing is saved, as when a stage is tried alone, every win is the first.</summary>
    private static bool IsFirstWin(int stage) => CloudSaving.Instance == null || CloudSaving.GetInt(CloudSaving.STAGE_PROGRESS) < stage;

    private static Entity Row(string glyph, string name) => Kit.Box("thing", Width - 80, RowHeight).Holding(
        Kit.Picture("glyphs/" + glyph, 46).Tinted(Palette.Gold).At(Spot.Left),
        Kit.Number(name, size: 30).OneLine(Width - 150, 44).Aligned(TextAlign.Left).At(Spot.Left, 68));
}
