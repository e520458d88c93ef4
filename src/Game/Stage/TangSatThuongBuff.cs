namespace Duskfable.Game;

/// <summary>The element that hurts a stage's enemies more ("tăng sát thương"), in other numbers than <see cref="KhangBuff"/>.</summary>
public enum TangSatThuongBuff { Random, Lua, Doc, Set, Dark, Bang, None }
