namespace Duskfable.Game;

/// <summary>Opens with the key button.</summary>
public class CuaKeyNew : CuaKey
{
    protected override void TriggerEnter(Collider other)
    {
        if (!IsHero(other) || opened || activeed)
            return;
        activeed = true;
        OpenRequest();
    }

    protected override void TriggerExit(Collider other)
    {
        if (IsHero(other) && !opened && activeed)
            Release();
    }
}
