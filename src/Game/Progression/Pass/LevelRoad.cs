namespace Duskfable.Game;

/// <summary>A road of levels that is longer than the screen. Where the keys go, whole levels are shown.</summary>
public class LevelRoad : ScrollView
{
    public override void ToChild(RectTransform child) => base.ToChild(child.Entity.GetUp<LevelSlot>()?.Need<RectTransform>() ?? child);

    /// <summary>Brings a level near the middle, as far as the road reaches. There the keys begin, at the reward of this track.</summary>
    public void Centre(LevelSlot level, int track = 0)
    {
        var (content, viewport) = (Content!, Viewport!);
        StopMoving();
        var rect = level.Need<RectTransform>();
        var x = rect.PointIn(viewport, Vector2.Zero).X + (viewport.Pivot.X - 0.5f) * viewport.Size.X;
        var place = MathHelper.Clamp(content.AnchoredPosition.X - x, viewport.Size.X - content.Size.X, 0);
        content.AnchoredPosition = new Vector2(MathF.Round(place / rect.Size.X) * rect.Size.X, content.AnchoredPosition.Y);
        GetUp<MenuKeys>()?.firstButton = level.rewards[track].Need<Button>();
    }
}
