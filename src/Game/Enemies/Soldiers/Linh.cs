namespace Duskfable.Game;

/// <summary>Soldiers ("lính") without a shield and with one.</summary>
public enum Linh { KhongKhien, CoKhien }
