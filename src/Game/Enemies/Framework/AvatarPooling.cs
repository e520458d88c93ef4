namespace Duskfable.Game;

/// <summary>Brings an enemy to life when the hero comes near.</summary>
[Shell]
public partial class AvatarPooling : Component
{
    public float spawnDistance = 18;
}
