namespace Duskfable.Game;

/// <summary>Settings of an older trail of ghosts.</summary>
public class Dasher : Component
{
    public Entity Ghost;
    public float TimeDelay, TimeDistance, Timer;
}
