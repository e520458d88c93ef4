namespace Duskfable.Game;

/// <summary>What all enemies share: health, hits, elements, death.</summary>
[Shell]
public abstract partial class EnemyBase : Component
{
    public bool isPoison;
}
