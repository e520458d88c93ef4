namespace Duskfable.Engine.Timing;

internal enum WaitKind { Frame, EndOfFrame, Step, Seconds, RealSeconds, Until, Routine }
