namespace Duskfable.Game;

/// <summary>Sparks and a sound at a moment of a trap's movement.</summary>
public class Trap7 : Component
{
    public AudioSource trap7AudioSource;
    public ParticleSystem TiaLua;
    /// <summary>The place where the sparks fly.</summary>
    public Transform Up;

    public void Trap7PlaySound()
    {
        if (!HeroWatch.IsNear(Transform, HeroWatch.Heard))
        {
            trap7AudioSource.Stop();
            return;
        }
        trap7AudioSource.Play();
        TiaLua.Transform.Position = Up.Position;
        TiaLua.Play();
    }
}
