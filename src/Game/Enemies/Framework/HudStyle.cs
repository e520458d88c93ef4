namespace Duskfable.Game;

/// <summary>The looks of floating numbers: plain ("trắng"), critical, headshot, fire, ice, lightning, poison and so on.</summary>
public enum HudStyle
{
    Trang, Crit, Headshot, Lua, Bang, Set, Doc, Dark, HP, Red, Dodge, Perfect, Gold, Dm, CritTim, lvUp,
    LuaUp, BangUp, SetUp, DocUp, DarkUp, DarkCritUp, Death,
}
