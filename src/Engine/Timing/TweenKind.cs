namespace Duskfable.Engine.Timing;

public enum TweenKind { Value, MoveBy, MoveTo, Path }
