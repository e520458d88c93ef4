namespace Duskfable.Game;

/// <summary>The models of the thrown weapon.</summary>
public enum WEAPON_TYPE { Kunai, Fan, Shuriken, Sword, Sai, None }
