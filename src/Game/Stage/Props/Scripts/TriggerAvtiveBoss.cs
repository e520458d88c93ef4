namespace Duskfable.Game;

/// <summary>Marks where a boss waits.</summary>
public class TriggerAvtiveBoss : Component;
