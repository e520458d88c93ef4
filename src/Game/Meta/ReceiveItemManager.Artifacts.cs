namespace Duskfable.Game;

/// <summary>Artifacts, whole and in fragments.</summary>
[Shell]
public partial class ReceiveItemManager
{
    public bool AddArtifactFragment(string artifactId, int amount, bool queueForPopup)
    {
        if (amount <= 0 || !ArtifactProgress.TryGetArtifactData(artifactId, out var artifact))
            return false;
        AddArtifactFragment(artifact, amount, queueForPopup);
        return true;
    }

    public void AddArtifactFragment(ArtifactData artifact, int amount, bool queueForPopup) => ArtifactProgress.AddFragments(artifact, amount);

    public bool UnlockArtifactReward(string artifactId, bool queueForPopup)
    {
        if (!ArtifactProgress.TryGetArtifactData(artifactId, out var artifact))
            return false;
        UnlockArtifactReward(artifact, queueForPopup);
        return true;
    }

    public void UnlockArtifactReward(ArtifactData artifact, bool queueForPopup) => ArtifactProgress.UnlockArtifact(artifact);

    public ArtifactData? AddRandomArtifactFragment(ArtifactRarity rarity, int amount, bool queueForPopup) => null;
}
