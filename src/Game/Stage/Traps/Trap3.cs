namespace Duskfable.Game;

/// <summary>The sound of a trap, heard only nearby.</summary>
public class Trap3 : Component
{
    public AudioSource trap3AudioSource;

    protected override void Frame()
    {
        var near = HeroWatch.IsNear(Transform, HeroWatch.Heard);
        if (near == trap3AudioSource.Playing)
            return;
        if (near)
            trap3AudioSource.Play();
        else
            trap3AudioSource.Stop();
    }
}
