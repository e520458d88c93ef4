using System.Diagnostics.CodeAnalysis;

namespace Duskfable.Game;

/// <summary>Fragments and whole artifacts by chance.</summary>
public static partial class ArtifactProgress
{
    public static bool IsArtifactDataOfRarity([NotNullWhen(true)] ArtifactData? artifactData, ArtifactRarity rarity) =>
        artifactData?.artifactInfo?.rarity == rarity && artifactData.SaveId.Length > 0;

    /// <summary>One that the player doesn't own yet; when he owns all of them, any, unless only locked ones are asked for.</summary>
    public static bool TryGetRandomArtifactData(ArtifactRarity rarity, [NotNullWhen(true)] out ArtifactData? selectedArtifactData, bool onlyLocked)
    {
        EnsureArtifactCatalogLoaded();
        selectedArtifactData = Draw(ArtifactCatalog, rarity, out var allOwned);
        if (onlyLocked && allOwned)
            selectedArtifactData = null;
        return selectedArtifactData is not null;
    }

    public static ArtifactData? AddRandomFragments(ArtifactRarity rarity, int amount) => AddRandomFragments(rarity, amount, amount);

    public static ArtifactData? AddRandomFragments(ArtifactRarity rarity, int minAmount, int maxAmount) =>
        AddRandomFragments(rarity, minAmount, maxAmount, out _);

    /// <summary>What a complete artifact receives is lost.</summary>
    public static ArtifactData? AddRandomFragments(ArtifactRarity rarity, int minAmount, int maxAmount, out int receivedAmount)
    {
        receivedAmount = 0;
        if (minAmount <= 0 || maxAmount <= 0)
        {
            Log.Warn("ArtifactProgress: số mảnh random phải lớn hơn 0.");
            return null;
        }
        if (!TryGetRandomArtifactData(rarity, out var artifact, onlyLocked: false))
        {
            Log.Warn($"ArtifactProgress: không tìm thấy ArtifactData thuộc nhóm {rarity}. "
                + "Hãy mở Main Menu trước hoặc đặt ArtifactData trong thư mục Resources.");
            return null;
        }
        receivedAmount = Between(minAmount, maxAmount);
        AddFragments(artifact, receivedAmount);
        return artifact;
    }

    public static ArtifactData? UnlockRandomArtifact(ArtifactRarity rarity)
    {
        if (TryGetRandomArtifactData(rarity, out var artifact, onlyLocked: true))
            UnlockArtifact(artifact);
        else
            Log.Warn($"ArtifactProgress: không còn Artifact chưa mở khóa thuộc nhóm {rarity}.");
        return artifact;
    }

    /// <summary>One of this rarity that still needs fragments. When all are owned it is any of them, and null when there is none.</summary>
    internal static ArtifactData? Draw(IEnumerable<ArtifactData?> from, ArtifactRarity rarity, out bool allOwned)
    {
        var all = from.OfType<ArtifactData>().Where(artifact => IsArtifactDataOfRarity(artifact, rarity)).ToList();
        var open = all.FindAll(artifact => !IsUnlocked(artifact));
        allOwned = open.Count == 0;
        return all.Count == 0 ? null : Picker.Any(allOwned ? all : open);
    }

    /// <summary>Both bounds can come up, in whichever order they are given.</summary>
    internal static int Between(int a, int b) => Rng.Int(Math.Min(a, b), Math.Max(a, b) + 1);
}
