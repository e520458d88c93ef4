namespace Duskfable.Game;

/// <summary>A marker of things that move together.</summary>
public class TweenDelayAll : Component;
