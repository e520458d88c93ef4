namespace Duskfable.Game;

/// <summary>The stars earned so far on a stage.</summary>
public class StarUI : Component
{
    public Entity s1, s2, s3;
    /// <summary>Their highlights.</summary>
    public Entity s1a, s2a, s3a;

    protected override void Started()
    {
        foreach (var slot in (ReadOnlySpan<Entity>)[s1, s2, s3, s1a, s2a, s3a])
            slot.Active = false;
    }

    public void ShowStar(int star)
    {
        (Entity Star, Entity Light)? slot = star switch { 1 => (s1, s1a), 2 => (s2, s2a), 3 => (s3, s3a), _ => null };
        if (slot is var (shown, light))
            shown.Active = light.Active = true;
    }
}
