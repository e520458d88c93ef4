namespace Duskfable.Game;

/// <summary>What a trap shoots: ice, poison, fire.</summary>
public enum SpamStyle { DanBang, DanDoc, DanLua }
