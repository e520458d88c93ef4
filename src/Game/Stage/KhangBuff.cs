namespace Duskfable.Game;

/// <summary>The element that a stage's enemies do not feel ("kháng", resist).</summary>
public enum KhangBuff { None, Random, Lua, Doc, Set, Dark, Bang }
