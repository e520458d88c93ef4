namespace Duskfable.Game;

/// <summary>Sends out two jets of fire at a moment of its movement.</summary>
public class Trap6 : Component
{
    private const int Jets = 2;

    public AudioSource trap6AudioSource;
    /// <summary>The template of a jet ("tia lửa").</summary>
    public Entity TiaLua;
    public List<Transform> vec3 = [];

    public void Trap6PlaySound()
    {
        if (!HeroWatch.IsNear(Transform, HeroWatch.Heard))
        {
            trap6AudioSource.Stop();
            return;
        }
        trap6AudioSource.Play();
        for (var i = 0; i < Jets; i++)
            Scene.Copy(TiaLua, vec3[i].Position, vec3[i].Rotation);
    }
}
