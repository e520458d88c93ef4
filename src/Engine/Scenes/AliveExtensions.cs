namespace Duskfable.Engine.Scenes;

/// <summary>The bridge between "destroyed equals null" and the language's own null operators.</summary>
public static class AliveExtensions
{
    /// <summary>The thing itself, or a real null when it is destroyed. Use it before ?., ?? and is, and on interfaces.</summary>
    public static T? Alive<T>(this T? thing) where T : class => thing switch
    {
        Component { IsGone: true } => null,
        Entity { Destroyed: true } => null,
        _ => thing,
    };
}
