namespace Duskfable.Game;

/// <summary>Marks the sheet of the settings.</summary>
public class SettingPanel : Component;
