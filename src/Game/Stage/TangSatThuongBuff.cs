namespace Duskfable.Game;

/// <summary>The element that hurts a stage's enemies more ("tăng sát thương"). Its numbers are not those of <see cref="KhangBuff"/>.</summary>
public enum TangSatThuongBuff { Random, Lua, Doc, Set, Dark, Bang, None }
