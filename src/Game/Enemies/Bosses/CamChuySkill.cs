namespace Duskfable.Game;

/// <summary>Entries of the lists from which some bosses draw their combos.</summary>
public enum CamChuySkill { Combo2, Combo3, Combo4, Combo5 }
