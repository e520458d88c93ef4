/*
 * Tells kinds of pet attack apart; an unset field holds None.
 */
namespace Duskfable.Game;

public enum PetAttackType { None, Fire, Poison, Ice, Lightning, Dark }
