using System.Numerics;

namespace Duskfable.Engine.Widgets;

/// <summary>The walk through all canvases: from the back to draw them, from the front to find what a finger touches.</summary>
public partial class Canvas
{
    private static readonly List<Canvas> Shown = [];

    internal static void LayOutAll()
    {
        for (var i = 0; i < Shown.Count; i++)
            if (Shown[i].Root == Shown[i])
                Layout.Arrange(Shown[i].Entity);
    }

    /// <summary>Hands in every canvas, lowest order first, above the world.</summary>
    internal static void DrawAll(DrawList list)
    {
        Sort();
        list.Look(new Bounds(Vector2.Zero, ScreenSize));
        foreach (var canvas in Shown)
        {
            if (!canvas.StandsAlone)
                continue;
            float alpha = 1;
            for (var above = canvas.Entity.Parent; above is not null; above = above.Parent)
                if (above.Get<Group>() is { Running: true } group)
                    alpha *= group.Alpha;
            canvas.Draw(canvas.Entity, list, canvas.Rect.Parent is RectTransform parent ? parent.PoseInWorld : Matrix3x2.Identity, alpha, null);
        }
    }

    /// <summary>The topmost thing that a finger meets at this place, in canvas units.</summary>
    internal static Touchable? Touched(Vector2 place)
    {
        Sort();
        for (var i = Shown.Count - 1; i >= 0; i--)
        {
            var canvas = Shown[i];
            if (!canvas.StandsAlone || LetsThrough(canvas.Entity.Parent))
                continue;
            var local = canvas.Rect.Parent is RectTransform parent ? parent.PointFromWorld(place) : place;
            if (canvas.Touched(canvas.Entity, local) is { } found)
                return found;
        }
        return null;
    }

    private bool StandsAlone => OverridesOrder || Root == this;

    /// <summary>Few and nearly sorted, so insertion is the quickest way, and equals keep their order.</summary>
    private static void Sort()
    {
        for (var i = 1; i < Shown.Count; i++)
        {
            var canvas = Shown[i];
            var place = i;
            for (; place > 0 && IsAbove(Shown[place - 1], canvas); place--)
                Shown[place] = Shown[place - 1];
            Shown[place] = canvas;
        }
    }

    private static bool IsAbove(Canvas a, Canvas b) => a.Order != b.Order ? a.Order > b.Order : a._creation > b._creation;

    /// <summary>Draws a part so far from its place, whether it is shown there or not.</summary>
    internal static void DrawAway(Entity part, DrawList list, Vector2 away, float alpha)
    {
        if (part is { Transform: RectTransform { Parent: RectTransform parent } rect } && part.GetUp<Canvas>() is { } canvas)
            canvas.DrawAll(part, rect, list, parent.PoseInWorld * Matrix3x2.CreateTranslation(away.X, away.Y), alpha, null);
    }

    private void Draw(Entity entity, DrawList list, in Matrix3x2 above, float alpha, Bounds? clip)
    {
        if (!IsIn(entity, out var rect))
            return;
        if (entity.Get<Group>() is { Running: true } group)
            alpha *= group.Alpha;
        if (alpha >= 1 / 255f)
            DrawAll(entity, rect, list, above, alpha, clip);
    }

    private void DrawAll(Entity entity, RectTransform rect, DrawList list, in Matrix3x2 above, float alpha, Bounds? clip)
    {
        var pose = rect.Pose * above;
        var size = rect.Size;
        var corner = Matrix3x2.CreateTranslation(-rect.Pivot.X * size.X, -rect.Pivot.Y * size.Y) * pose;
        foreach (var component in entity.Components)
            if (component is Graphic { Running: true, IsGone: false } graphic)
                graphic.Draw(list, corner, size, alpha);

        var inner = clip;
        if (rect.Clips)
        {
            var area = Around(corner, size, clip);
            if (area.Size.X <= 0 || area.Size.Y <= 0)
                return;
            list.Clip(inner = area);
        }
        for (var i = 0; i < entity.ChildCount; i++)
            Draw(entity.Child(i), list, pose, alpha, inner);
        if (rect.Clips)
            list.Clip(clip);
    }

    private Touchable? Touched(Entity entity, Vector2 place)
    {
        if (!IsIn(entity, out var rect))
            return null;
        if (entity.Get<Group>() is { Running: true, BlocksTouches: false })
            return null;
        if (!Matrix3x2.Invert(rect.Pose, out var inverse))
            return null;

        var local = place.Through(inverse);
        var size = rect.Size;
        var fromCorner = local + rect.Pivot * size;
        if (!rect.Clips || Covers(size, fromCorner, 0))
        {
            for (var i = entity.ChildCount - 1; i >= 0; i--)
                if (Touched(entity.Child(i), local) is { } found)
                    return found;
        }
        foreach (var component in entity.Components)
            if (component is Touchable { IsEnabled: true, Catches: true } touchable && Covers(size, fromCorner, touchable.Reach))
                return touchable;
        return null;
    }

    /// <summary>Part of this canvas, and not of one below it that has its own place in the order.</summary>
    private bool IsIn(Entity entity, out RectTransform rect)
    {
        rect = (entity.Transform as RectTransform)!;
        return entity.Active && !entity.Destroyed && rect is not null && (entity == Entity || entity.Get<Canvas>() is not { OverridesOrder: true });
    }

    internal static bool LetsThrough(Entity? entity)
    {
        for (; entity is not null; entity = entity.Parent)
            if (entity.Get<Group>() is { Running: true, BlocksTouches: false })
                return true;
        return false;
    }

    private static bool Covers(Vector2 size, Vector2 place, float reach) =>
        place.X >= -reach && place.Y >= -reach && place.X <= size.X + reach && place.Y <= size.Y + reach;

    private static Bounds Around(in Matrix3x2 corner, Vector2 size, Bounds? within)
    {
        Vector2 a = Vector2.Zero.Through(corner), b = size.Through(corner);
        Vector2 min = Vector2.Min(a, b), max = Vector2.Max(a, b);
        return within is { } outer ? new Bounds(Vector2.Max(min, outer.Min), Vector2.Min(max, outer.Max)) : new Bounds(min, max);
    }
}
