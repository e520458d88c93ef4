namespace Duskfable.Content;

/// <summary>The way through a stage: what lies far from the hero rests, and an arrow below the scrolls shows how far he has come.</summary>
public static class Road
{
    /// <summary>Foes wake and traps work up to 35 units away, and need what they stand on.</summary>
    private const float SliceWidth = 40;
    private const float TrackLength = 360;
    private const float TrackHeight = 4;

    public static void Place(MainEventsLog stage, Bounds bounds)
    {
        var start = ThingKit.Place("start", bounds.Min.X);
        var end = ThingKit.Place("end", bounds.Max.X);
        // Behind the gate the ground goes on, but nobody comes there.
        var gate = Engine.Maps.Stage.Root?.GetDown<CongChao>(withInactive: true);
        var entry = ThingKit.Place("entry", stage.Hero.Transform.Position.X);
        var goal = ThingKit.Place("goal", gate?.Transform.Position.X ?? bounds.Max.X);
        var arrow = Kit.Picture("screens/arrow").At(Spot.Left);
        arrow.Need<Image>().Colour = Palette.Gold;
        arrow.Rect().Pivot = new Vector2(0.5f, 0.5f);
        var track = Kit.Box("track", TrackLength, TrackHeight)
            .With(new Image { Colour = new Color(Palette.Cream, 90) }, new Group(), new ShownWhile { holds = HasBars });

        Scene.Add(Kit.Screen("Track", ScreenLayer.Track, track.At(Spot.Top, 0, 104).Holding(arrow)));

        var slices = new SegmentRegionAll2D
        {
            startMarker = start.Transform, endMarker = end.Transform, divideMode = SegmentDivideMode.ByWidth, segmentWidth = SliceWidth,
        };
        var progress = new MapTrack
        {
            startPoint = entry.Transform, endPoint = goal.Transform, player = stage.Hero.Transform, arrowMoveMap = arrow.Rect(),
        };
        Scene.Add(new Entity("Road").With(slices, progress).Holding(start, end, entry, goal));

        // When they leave the picture, so does this.
        bool HasBars() => stage.PlayCanvas?.Parent is null or { Active: true };
    }
}
