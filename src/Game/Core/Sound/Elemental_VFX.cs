namespace Duskfable.Game;

/// <summary>The sounds of the elements.</summary>
public enum Elemental_VFX { Freeze, Dark, Lightning }
