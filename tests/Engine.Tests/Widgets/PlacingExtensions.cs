namespace Duskfable.Engine.Tests.Widgets;

internal static class PlacingExtensions
{
    public static RectTransform Rect(this Entity entity) => (RectTransform)entity.Transform;
}
