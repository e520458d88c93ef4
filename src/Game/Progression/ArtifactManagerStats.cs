namespace Duskfable.Game;

/// <summary>What the unlocked artifacts add up to.</summary>
[Shell]
public partial class ArtifactManagerStats : Component
{
    public static ArtifactManagerStats Instance;

    public int artifactAttackCurrent;
    public float artifactAttackRateCurrent;
    public int artifactHPCurrent;
    public float artifactHPRate;
}
