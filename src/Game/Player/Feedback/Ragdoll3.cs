namespace Duskfable.Game;

/// <summary>A corpse that only wears the hero's mask.</summary>
public class Ragdoll3 : MaskWearer
{
    /// <summary>It looks to the left.</summary>
    public bool ivent;

    protected override void Started() => FitMask(ivent);
}
