namespace Duskfable.Game;

/// <summary>Hands the moments of his movements to a marksman.</summary>
public abstract class MarksmanAnimation<T> : Component where T : Marksman
{
    public T main;

    public void ReadyToFire() => main.ReadyToFire();
    public void FireOneShot() => main.FireOneShot();
}
