namespace Duskfable.Content;

/// <summary>A string that carries levels, each with its rewards above and below. It is longer than the screen.</summary>
internal static class LevelTrack
{
    private const float Step = 214;
    private const float CellSize = 124;
    private const float Left = 216;
    private const float Top = 396;

    private static readonly Sprite Reached = Kit.Sprite("screens/stop-open").Keep(), Ahead = Kit.Sprite("screens/stop-closed").Keep();

    /// <param name="rows">Where the rewards of each track stand, from the top of the screen.</param>
    public static Entity Build<TSlot>(TSlot[] slots, float levelAt, float height, float[] rows, out LevelRoad road) where TSlot : LevelSlot, new()
    {
        var content = Kit.Box("levels", Step * slots.Length, height);
        for (var i = 0; i < slots.Length; i++)
        {
            slots[i] = new TSlot { currentIndex = i, rewards = new TrackReward[rows.Length], reached = Reached, ahead = Ahead };
            content.Holding(Level(slots[i], levelAt, height, rows).At(Spot.TopLeft, i * Step));
        }
        var viewport = Kit.Box("viewport").Filling().Holding(content.At(Spot.TopLeft));
        road = new LevelRoad { Viewport = viewport.Rect(), Content = content.Rect(), Horizontal = true, Vertical = false };
        return Kit.Box("road", 1920 - Left, height, viewport).At(Spot.TopLeft, Left, Top).With(road);
    }

    /// <summary>The word for a track, left of its rewards.</summary>
    public static Entity Name(string word, Accent paper, float row) => Kit.Box(word, 150, 72, Kit.Heading(word, Palette.Ink).FontSize(30).At(Spot.Middle))
        .At(Spot.TopLeft, 48, row + 26).With(new Image { Sprite = Kit.Sprite("screens/page-lit"), Colour = paper == Accent.Quiet ? Color.White : Palette.Hex(0xC79BF5) });

    private static Entity Level(LevelSlot slot, float levelAt, float height, float[] rows)
    {
        var level = Kit.Box("level", Step, height,
            Kit.Box("thread", 3, rows[^1] - rows[0]).At(Spot.Top, 0, rows[0] - Top + CellSize / 2).With(new Image { Colour = Palette.Hex(0xB92A3F) }));
        for (var track = 0; track < rows.Length; track++)
            level.Holding(Reward(slot, track).At(Spot.Top, 0, rows[track] - Top));
        return level.With(slot).Holding(
            Kit.Box("stop", 64, 64, Kit.Number("", size: 26).Into(out slot.levelCountText).At(Spot.Middle)).With(new Image()).Into(out slot.frameLevelUnlock)
                .At(Spot.Top, 0, levelAt - Top - 32));
    }

    private static Entity Reward(LevelSlot slot, int track)
    {
        var reward = slot.rewards[track] = new TrackReward { looks = new Group() };
        return Kit.Box("reward", CellSize, CellSize,
            Kit.Box("light", 300, 300).At(Spot.Middle).With(new Image { Sprite = Kit.Sprite("effects/glow"), Colour = new Color(Palette.Gold, 0.7f) })
                .Into(out reward.light),
            Kit.ShownCell(out reward.slot, CellSize).With(reward.looks).At(Spot.Middle),
            Kit.Picture("screens/seal-taken").At(Spot.Middle).Into(out reward.receive),
            Kit.Picture("screens/seal-locked", 44).At(Spot.TopRight, -12, -12).Into(out reward.lockImage),
            Kit.Badge().At(Spot.TopRight, -8, -8).Into(out reward.notifyImage)).With(new Button(), reward);
    }
}
