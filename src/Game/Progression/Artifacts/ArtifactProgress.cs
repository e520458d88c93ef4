using System.Diagnostics.CodeAnalysis;

namespace Duskfable.Game;

/// <summary>
/// Every artifact there is, and the fragments that the player has of each. All fragments of one make it his; nothing else is stored about
/// owning it.
/// </summary>
public static partial class ArtifactProgress
{
    public const int DefaultRequiredFragments = 100;
    public const string FragmentSavePrefix = "Artifact_Fragments_";

    /// <summary>All known artifacts, each id once.</summary>
    public static readonly List<ArtifactData> ArtifactCatalog = [];
    public static bool resourcesCatalogLoaded;

    /// <summary>The artifact's id, its fragments before and now.</summary>
    public static event Action<string, int, int>? ProgressChanged;

    static ArtifactProgress() => App.OnStart(() =>
    {
        ArtifactCatalog.Clear();
        resourcesCatalogLoaded = false;
        ProgressChanged = null;
    });

    // ---- the catalogue ----

    public static void RegisterArtifactData(ArtifactData?[]? artifactDataArray)
    {
        foreach (var artifact in artifactDataArray ?? [])
            RegisterArtifactData(artifact);
    }

    public static void RegisterArtifactData(ArtifactData? artifactData)
    {
        if (TryGetArtifactSettings(artifactData, out var saveId, out _) && !ArtifactCatalog.Exists(known => known.SaveId == saveId))
            ArtifactCatalog.Add(artifactData);
    }

    public static void EnsureArtifactCatalogLoaded()
    {
        if (resourcesCatalogLoaded)
            return;
        resourcesCatalogLoaded = true;
        RegisterArtifactData(Assets.All<ArtifactData>());
    }

    public static bool TryGetArtifactData(string? artifactId, [NotNullWhen(true)] out ArtifactData? artifactData)
    {
        EnsureArtifactCatalogLoaded();
        var saveId = NormalizeSaveId(artifactId);
        artifactData = saveId.Length == 0 ? null : ArtifactCatalog.Find(artifact => artifact.SaveId == saveId);
        return artifactData is not null;
    }

    /// <summary>An artifact's id and how many fragments it needs. False for one without an id.</summary>
    public static bool TryGetArtifactSettings([NotNullWhen(true)] ArtifactData? artifactData, out string saveId, out int requiredFragments)
    {
        saveId = NormalizeSaveId(artifactData?.SaveId);
        requiredFragments = Math.Max(1, artifactData?.artifactInfo?.fragmentsRequired ?? DefaultRequiredFragments);
        return saveId.Length > 0;
    }

    public static string NormalizeSaveId(string? artifactSaveName) => artifactSaveName?.Trim() ?? "";
    public static string GetFragmentSaveKey(string saveId) => FragmentSavePrefix + saveId;

    // ---- fragments; without an artifact there are none, and nothing is stored ----

    public static int GetFragments(ArtifactData? artifactData) =>
        TryGetArtifactSettings(artifactData, out var saveId, out var required) ? GetFragments(saveId, required) : 0;

    public static int GetFragments(string? artifactSaveName, int requiredFragments)
    {
        var saveId = NormalizeSaveId(artifactSaveName);
        return saveId.Length == 0 ? 0 : Math.Clamp(CloudSaving.GetInt(GetFragmentSaveKey(saveId)), 0, Math.Max(1, requiredFragments));
    }

    public static int SetFragments(ArtifactData? artifactData, int value) =>
        TryGetArtifactSettings(artifactData, out var saveId, out var required) ? Store(saveId, value, required) : 0;

    public static int SetFragments(string? artifactSaveName, int value, int requiredFragments) => Store(artifactSaveName, value, requiredFragments);

    public static int AddFragments(ArtifactData? artifactData, int amount) =>
        TryGetArtifactSettings(artifactData, out var saveId, out var required) ? AddFragments(saveId, amount, required) : 0;

    public static int AddFragments(string? artifactSaveName, int amount, int requiredFragments) =>
        Store(artifactSaveName, (long)GetFragments(artifactSaveName, requiredFragments) + amount, requiredFragments);

    // ---- owning ----

    public static bool IsUnlocked(ArtifactData? artifactData) =>
        TryGetArtifactSettings(artifactData, out var saveId, out var required) && IsUnlocked(saveId, required);

    public static bool IsUnlocked(string? artifactSaveName, int requiredFragments) =>
        GetFragments(artifactSaveName, requiredFragments) >= Math.Max(1, requiredFragments);

    public static int UnlockArtifact(ArtifactData? artifactData) => SetFragments(artifactData, int.MaxValue);

    public static int UnlockArtifact(string? artifactSaveName, int requiredFragments) => SetFragments(artifactSaveName, int.MaxValue, requiredFragments);

    public static void ResetArtifact(ArtifactData? artifactData) => SetFragments(artifactData, 0);
    public static void ResetArtifact(string? artifactSaveName, int requiredFragments) => SetFragments(artifactSaveName, 0, requiredFragments);

    /// <summary>How many were reset.</summary>
    public static int ResetAllArtifacts()
    {
        EnsureArtifactCatalogLoaded();
        ArtifactCatalog.ForEach(ResetArtifact);
        return ArtifactCatalog.Count;
    }

    /// <summary>Every change comes through here. The value may lie outside what an artifact can hold.</summary>
    private static int Store(string? artifactSaveName, long value, int requiredFragments)
    {
        var saveId = NormalizeSaveId(artifactSaveName);
        if (saveId.Length == 0)
            return 0;
        var required = Math.Max(1, requiredFragments);
        var before = GetFragments(saveId, required);
        var now = (int)Math.Clamp(value, 0, required);
        if (now == before)
            return now;
        CloudSaving.SetInt(GetFragmentSaveKey(saveId), now);
        ProgressChanged?.Invoke(saveId, before, now);
        return now;
    }
}
