namespace Duskfable.Game;

/// <summary>A thing may carry two tweens: a plain one, and a path that it follows.</summary>
internal static class TweenChoice
{
    public static Tween? Moves(this Entity thing, bool path)
    {
        foreach (var tween in thing.GetAll<Tween>())
            if (tween.kind == TweenKind.Path == path)
                return tween;
        return null;
    }
}
