namespace Duskfable.Game;

/// <summary>A run through the hero and back, a fire breath, a call for dogs, a bite.</summary>
public enum CeberusSkill { RamAttack, ThoiLua, GoiCho, Melee }
