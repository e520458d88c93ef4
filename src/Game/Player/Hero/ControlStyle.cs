namespace Duskfable.Game;

/// <summary>The older ("kiểu cũ") and the newer ("kiểu mới") way to dash.</summary>
public enum ControlStyle { KieuCu, KieuMoi }
