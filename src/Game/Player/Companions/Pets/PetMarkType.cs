/*
 * Tells kinds of mark apart; an unset field holds None.
 */
namespace Duskfable.Game;

public enum PetMarkType { None, Crit, Headshot }
