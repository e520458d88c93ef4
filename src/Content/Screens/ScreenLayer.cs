namespace Duskfable.Content.Screens;

/// <summary>What lies above what in the menu, from below.</summary>
public enum ScreenLayer { Pages = 10, Tabs = 12, Rooms = 20, Purse = 25, Popups = 30, Rewards = 40, Tutorial = 50, Consent = 60, Toasts = 70, Focus = 80 }
