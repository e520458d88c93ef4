namespace Duskfable.Game;

/// <summary>A watcher crowns its enemy when it spots the hero; a higher one ("cao cấp") those around it, too.</summary>
public enum ObserverType { None, Thuong, CaoCap }
