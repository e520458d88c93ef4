namespace Duskfable.Game;

/// <summary>Opens by itself as soon as the hero comes with a key.</summary>
public class CuaKeyZeus : CuaKey
{
    protected override void TriggerEnter(Collider other)
    {
        if (IsHero(other) && !opened && !activeed)
            ActiveNow();
    }

    public override void ActiveNow()
    {
        base.ActiveNow();
        activeed = opened;
    }
}
