namespace Duskfable.Game;

/// <summary>A road of levels that is longer than the screen.</summary>
public static class LevelRoad
{
    /// <summary>Brings a level into the middle, as far as the road reaches. There the keys begin.</summary>
    public static void Centre(ScrollView road, LevelSlot level)
    {
        var content = road.Content!;
        var viewport = road.Viewport!;
        road.StopMoving();
        var x = level.Need<RectTransform>().PointIn(viewport, Vector2.Zero).X + (viewport.Pivot.X - 0.5f) * viewport.Size.X;
        var place = MathHelper.Clamp(content.AnchoredPosition.X - x, viewport.Size.X - content.Size.X, 0);
        content.AnchoredPosition = new Vector2(place, content.AnchoredPosition.Y);
        road.GetUp<MenuKeys>()?.firstButton = level.rewards[0].Need<Button>();
    }
}
