namespace Duskfable.Game;

public enum CeberusWeaponState { Idle, Attack, RunBack, Die }
