namespace Duskfable.Game;

/// <summary>Whether a spawn point's enemy can wear a crown: perhaps, never, always.</summary>
public enum CrownMode { CoThe, KhongBaoGio, LuonLuon }
