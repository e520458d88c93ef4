namespace Duskfable.Game;

/// <summary>The packs of equipment: a rare piece to choose, an epic one, and keys for those who had all of them.</summary>
public enum EquipmentPackKind { Blue, Epic, Extra }
