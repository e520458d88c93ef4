namespace Duskfable.Game;

public enum ParticleEnum { Simple_Particle, Child_Particle }
