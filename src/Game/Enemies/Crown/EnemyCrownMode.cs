namespace Duskfable.Game;

/// <summary>Whether a kind of enemy can wear a crown: perhaps, never.</summary>
public enum EnemyCrownMode { CoThe, KhongBaoGio }
