namespace Duskfable.Game;

/// <summary>The sound of a trap, heard only nearby.</summary>
public class Trap3 : Component
{
    public AudioSource trap3AudioSource;

    protected override void Frame() => HeroWatch.PlayNear(trap3AudioSource);
}
