namespace Duskfable.Engine.Drawing;

/// <summary>One of the pieces of a <see cref="ParticleSystem"/>, in world space.</summary>
internal struct Particle
{
    public Vector2 Place, Speed;
    public float Age, Life;
    public float Size;
    /// <summary>Radians, and radians a second.</summary>
    public float Angle, Spin;
    /// <summary>Where in its swaying it began.</summary>
    public float Phase;
    public Color Tint;
    public int Shape;
    public bool Lies;
}
