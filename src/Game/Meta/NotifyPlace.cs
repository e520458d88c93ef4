namespace Duskfable.Game;

/// <summary>The red dots of the menu. Each belongs to one screen, which lights it when there is something to do there.</summary>
public enum NotifyPlace { Patrol, Quest, Shop, Inventory, Event, Talent, BattlePass, InventoryUpgrade }
