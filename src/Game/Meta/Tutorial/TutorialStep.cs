namespace Duskfable.Game;

/// <summary>One thing to press: where it is, and what the press does.</summary>
public sealed record TutorialStep(Func<RectTransform?> Target, Action Press);
