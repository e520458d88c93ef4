using Duskfable.Content.Screens;

namespace Duskfable.Content;

/// <summary>The way through a stage: what lies far from the hero rests, and an arrow below the scrolls shows how far he has come.</summary>
public static class Road
{
    /// <summary>Foes wake and traps work up to 35 units away, and need what they stand on.</summary>
    private const float SliceWidth = 40;
    private const int TrackOrder = 11;
    private const float TrackLength = 360, TrackHeight = 4;

    public static void Place(MainEventsLog stage, Bounds bounds)
    {
        var (start, end) = (Pieces.Place("start", bounds.Min.X), Pieces.Place("end", bounds.Max.X));
        var arrow = Kit.Picture("screens/arrow").At(Spot.Left);
        arrow.Need<Image>().Colour = Palette.Gold;
        arrow.Rect().Pivot = new Vector2(0.5f, 0.5f);
        var track = Kit.Box("track", TrackLength, TrackHeight).With(new Image { Colour = new Color(Palette.Cream, 90) }).At(Spot.Top, 0, 104).Holding(arrow);

        Scene.Add(Kit.Screen("Track", TrackOrder, track));
        Scene.Add(new Entity("Road").Holding(start, end).With(
            new SegmentRegionAll2D { startMarker = start.Transform, endMarker = end.Transform, divideMode = SegmentDivideMode.ByWidth, segmentWidth = SliceWidth },
            new MapTrack { startPoint = start.Transform, endPoint = end.Transform, player = stage.NinjaMovScript.Transform, arrowMoveMap = arrow.Rect() }));
    }
}
