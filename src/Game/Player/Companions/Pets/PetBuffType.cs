namespace Duskfable.Game;

/// <summary>What a pet brings the hero.</summary>
public enum PetBuffType { None, StealHp, Damage, Evasion }
