/*
 * Decides whether gravity and mass act on a body, and whether it can carry riders.
 */
namespace Duskfable.Engine.Bodies;

public enum BodyKind { Dynamic, Kinematic, Static }
