namespace Duskfable.Game;

/// <summary>Artifacts, whole and in fragments.</summary>
public partial class ReceiveItemManager
{
    /// <summary>Draws the artifact of rewards that only say how rare it is.</summary>
    public ArtifactFragmentRollButton artifactRollManager;
    public List<ArtifactFragmentReceive> artifactFragmentQueue = [];

    /// <summary>False when there is no such artifact.</summary>
    public bool AddArtifactFragment(string artifactId, int amount, bool queueForPopup)
    {
        if (amount <= 0 || Find(artifactId) is not { } artifact)
            return false;
        AddArtifactFragment(artifact, amount, queueForPopup);
        return true;
    }

    /// <summary>Shows as many as it still needed: what a whole one gets is lost.</summary>
    public void AddArtifactFragment(ArtifactData? artifact, int amount, bool queueForPopup = true)
    {
        if (artifact?.artifactInfo is null || amount <= 0)
            return;
        var before = ArtifactProgress.GetFragments(artifact);
        Give(artifact.SaveId, () => ArtifactProgress.AddFragments(artifact, amount));
        if (queueForPopup)
            QueueArtifactFragment(artifact, ArtifactProgress.GetFragments(artifact) - before);
    }

    /// <summary>As many as were promised: what it no longer needs goes to others of its rarity, and once they are all whole it becomes gems.</summary>
    public void AddFragmentsInFull(ArtifactData artifact, int amount, bool queueForPopup)
    {
        if (artifact.artifactInfo is not { } info || !ArtifactProgress.TryGetArtifactSettings(artifact, out _, out var required))
            return;
        var taken = Math.Min(amount, required - ArtifactProgress.GetFragments(artifact));
        AddArtifactFragment(artifact, taken, queueForPopup);
        var left = amount - taken;
        if (left > 0 && ArtifactProgress.TryGetRandomArtifactData(info.rarity, out var next, onlyLocked: true))
            AddFragmentsInFull(next, left, queueForPopup);
        else
            AddItemReward(ItemUniversalID.GEM, left * ArtifactFragmentRollButton.GetFullFragmentGemMultiplier(info.rarity), queueForPopup);
    }

    public bool UnlockArtifactReward(string artifactId, bool queueForPopup)
    {
        if (Find(artifactId) is not { } artifact)
            return false;
        UnlockArtifactReward(artifact, queueForPopup);
        return true;
    }

    public void UnlockArtifactReward(ArtifactData? artifact, bool queueForPopup = true)
    {
        if (artifact?.artifactInfo is null)
            return;
        if (queueForPopup)
            QueueArtifactUnlock(artifact);
        Give(artifact.SaveId, () => ArtifactProgress.UnlockArtifact(artifact));
    }

    /// <summary>Fragments of one artifact that still needs them; null when all of this rarity are whole.</summary>
    public ArtifactData? AddRandomArtifactFragment(ArtifactRarity rarity, int amount, bool queueForPopup)
    {
        if (amount <= 0 || !ArtifactProgress.TryGetRandomArtifactData(rarity, out var artifact, onlyLocked: true))
            return null;
        AddArtifactFragment(artifact, amount, queueForPopup);
        return artifact;
    }

    // ---- for the pop-up only ----

    public void QueueArtifactFragment(ArtifactData artifact, int amount) => QueueArtifactReceive(artifact, amount, false);
    public void QueueArtifactUnlock(ArtifactData artifact) => QueueArtifactReceive(artifact, 1, true);

    /// <summary>Fragments of one artifact become one cell; a whole artifact has its own.</summary>
    public void QueueArtifactReceive(ArtifactData? artifact, int amount, bool isFullArtifact)
    {
        if (artifact?.artifactInfo is null || amount <= 0)
            return;
        var queued = artifactFragmentQueue.Find(entry =>
            entry.isFullArtifact == isFullArtifact && (entry.artifactData == artifact || entry.artifactData.SaveId == artifact.SaveId));
        if (queued is null)
            artifactFragmentQueue.Add(new ArtifactFragmentReceive { artifactData = artifact, amount = amount, isFullArtifact = isFullArtifact });
        else if (!isFullArtifact)
            queued.amount += amount;
    }

    private static ArtifactData? Find(string artifactId)
    {
        if (ArtifactProgress.TryGetArtifactData(artifactId, out var artifact))
            return artifact;
        Log.Error($"ReceiveItemManager: không tìm thấy ArtifactData đã đăng ký cho ID '{artifactId}'.");
        return null;
    }
}
