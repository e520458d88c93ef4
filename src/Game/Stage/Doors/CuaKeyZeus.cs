namespace Duskfable.Game;

/// <summary>Opens by itself as soon as the hero comes with a key.</summary>
public class CuaKeyZeus : CuaKey
{
    protected override void TriggerEnter(Collider other)
    {
        if (Answers && IsHero(other))
            ActiveNow();
    }

    public override void ActiveNow()
    {
        base.ActiveNow();
        activeed = opened;
    }
}
