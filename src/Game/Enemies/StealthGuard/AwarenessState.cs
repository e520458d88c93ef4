namespace Duskfable.Game.StealthGuard;

public enum AwarenessState { Calm, Suspicious, Alerted }
