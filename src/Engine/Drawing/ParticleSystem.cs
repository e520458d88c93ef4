namespace Duskfable.Engine.Drawing;

/// <summary>Small pieces of paper, petals, embers and ink that fly for a moment. Live ones stay in place when the system moves.</summary>
[Shell]
public class ParticleSystem : Renderer
{
    public ParticleLook Look { get; set; } = new();
    public float Rate { get; set; }
    public bool Loop { get; set; }
    public float Duration { get; set; } = 1;
    public bool PlayOnStart { get; set; } = true;
    public Color StartColour { get; set; } = Color.White;
    public float LongestLife => throw new NotImplementedException();
    public EventList Stopped = new();

    public bool Alive(bool withChildren = true) => throw new NotImplementedException();
    public void Play(bool withChildren = true) => throw new NotImplementedException();
    public void Stop(bool withChildren = true) => throw new NotImplementedException();
    public void Clear(bool withChildren = true) => throw new NotImplementedException();
    public void Emit(int count) => throw new NotImplementedException();
    public override Bounds Bounds => throw new NotImplementedException();
}
