namespace Duskfable.Game;

/// <summary>The older row of three lives.</summary>
public class Life : Component
{
    public Entity Life1, Life2, Life3;

    public void LifeDown(int i) => (i switch { 1 => Life2, 2 => Life3, _ => Life1 }).Destroy();
}
