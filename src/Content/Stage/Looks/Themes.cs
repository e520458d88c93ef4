namespace Duskfable.Content;

/// <summary>
/// How the stages look: a file a chapter, a theme for each of its hours. What a theme leaves unsaid is as <see cref="StageTheme"/> has it.
/// </summary>
public static partial class Themes
{
    /// <summary>The sheets of a boss's arena: one in place of three, so that nothing moves behind the blows.</summary>
    internal static SceneryLayer[] Arena => [new("sky", 0), new("layer-1", 0.08f), new("arena", 0.15f)];
}
