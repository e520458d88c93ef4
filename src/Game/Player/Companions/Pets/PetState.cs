/*
 * PetCompanion picks one in each step, Attack before Move before Idle.
 */
namespace Duskfable.Game;

public enum PetState { Idle, Move, Attack }
