namespace Duskfable.Game;

/// <summary>What a new player is shown round.</summary>
public enum TutorialCase { Inventory, Talent, Event, None }
