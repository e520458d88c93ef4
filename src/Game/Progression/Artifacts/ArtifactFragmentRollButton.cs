using System.Diagnostics.CodeAnalysis;

namespace Duskfable.Game;

/// <summary>
/// Hands out artifact fragments by chance: the artifact chest's roll, and the rewards that say only how rare the artifact is. Where all
/// artifacts of a rarity are owned, fragments become gems.
/// </summary>
public class ArtifactFragmentRollButton : Component
{
    private const int PurpleFullFragmentGemMultiplier = 10;
    private const int GoldFullFragmentGemMultiplier = 20;
    private const int RedFullFragmentGemMultiplier = 30;

    public ArtifactData?[] artifactDataArray = [];

    /// <summary>Chances of the chest in percent, and how many fragments a hit gives.</summary>
    public float purpleChance = 20, goldChance = 8, redChance = 4;
    public int purpleMinAmount = 5, purpleMaxAmount = 7;
    public int goldMinAmount = 5, goldMaxAmount = 7;
    public int redMinAmount = 9, redMaxAmount = 13;

    // What comforts the player when a rarity was missed.
    public int noGoldFragmentGoldReward = 2000;
    public int noPurpleFragmentMaterialMinReward = 10, noPurpleFragmentMaterialMaxReward = 18;
    /// <summary>Chance in percent that the key is a plain one.</summary>
    public float silverKeyChance = 80;

    /// <summary>Of the last roll of the chest: two presses in one frame open one chest.</summary>
    public int lastRollFrame = -1;

    protected override void Created() => ArtifactProgress.RegisterArtifactData(artifactDataArray);

    // ---- the chest ----

    public void RollArtifactFragments()
    {
        if (lastRollFrame == Time.FrameIndex)
            return;
        lastRollFrame = Time.FrameIndex;
        if (ReceiveItemManager.Instance is not { } funnel)
        {
            Log.Warn("Artifact roll: ReceiveItemManager.Instance chưa tồn tại trong scene.");
            return;
        }
        var purple = TryGiveRandomFragment(ArtifactRarity.Purple, purpleChance, purpleMinAmount, purpleMaxAmount);
        var gold = TryGiveRandomFragment(ArtifactRarity.Gold, goldChance, goldMinAmount, goldMaxAmount);
        var red = TryGiveRandomFragment(ArtifactRarity.Red, redChance, redMinAmount, redMaxAmount);
        AddMissRewards(purple, gold, red);
        funnel.OpenItemReceivePopUp();
    }

    public bool TryGiveRandomFragment(ArtifactRarity rarity, float chancePercent, int minAmount, int maxAmount)
    {
        if (!Chance(chancePercent))
            return false;
        if (!TryGetRandomArtifactDataForReward(rarity, out var artifact, out var allOwned))
        {
            Log.Warn($"Artifact roll: chưa có ArtifactData hợp lệ thuộc nhóm {rarity}.");
            return false;
        }
        var least = Math.Max(1, Math.Min(minAmount, maxAmount));
        Grant(rarity, artifact, ArtifactProgress.Between(least, Math.Max(least, Math.Max(minAmount, maxAmount))), allOwned);
        return true;
    }

    public void AddMissRewards(bool receivedPurpleFragment, bool receivedGoldFragment, bool receivedRedFragment)
    {
        if (receivedRedFragment)
            return;
        var funnel = ReceiveItemManager.Instance;
        if (!receivedGoldFragment)
            funnel.AddItemReward(ItemUniversalID.GOLD, noGoldFragmentGoldReward, true);
        if (receivedPurpleFragment)
            return;

        var least = Math.Max(0, Math.Min(noPurpleFragmentMaterialMinReward, noPurpleFragmentMaterialMaxReward));
        var most = Math.Max(least, Math.Max(noPurpleFragmentMaterialMinReward, noPurpleFragmentMaterialMaxReward));
        if (most > 0)
        {
            var amount = ArtifactProgress.Between(least, most);
            funnel.AddMaterialReward(amount, Rng.Int(0, CharacterStats.Slots), true);
        }
        if (!receivedGoldFragment)
            funnel.AddItemReward(Chance(silverKeyChance) ? ItemUniversalID.KEY : ItemUniversalID.KEY_RARE, 1, true);
    }

    // ---- rewards of the funnel ----

    public ArtifactData? AddRandomPurpleFragments(int amount) => AddRandomFragmentsAndShow(ArtifactRarity.Purple, amount);
    public ArtifactData? AddRandomGoldFragments(int amount) => AddRandomFragmentsAndShow(ArtifactRarity.Gold, amount);
    public ArtifactData? AddRandomRedFragments(int amount) => AddRandomFragmentsAndShow(ArtifactRarity.Red, amount);

    /// <summary>The artifact that received them; null when they became gems.</summary>
    public ArtifactData? AddRandomFragmentsAndShow(ArtifactRarity rarity, int amount)
    {
        if (ReceiveItemManager.Instance == null)
        {
            Log.Warn("Artifact random reward: ReceiveItemManager.Instance chưa tồn tại trong scene.");
            return null;
        }
        if (!TryCreateRandomFragmentReward(rarity, amount, amount, out var artifact, out var drawn, out var allOwned))
            return null;
        Grant(rarity, artifact, drawn, allOwned);
        return allOwned ? null : artifact;
    }

    // ---- the same without the board ----

    public ArtifactData? AddRandomFragments(ArtifactRarity rarity, int amount) => AddRandomFragments(rarity, amount, amount);

    public ArtifactData? AddRandomFragments(ArtifactRarity rarity, int minAmount, int maxAmount)
    {
        if (!TryCreateRandomFragmentReward(rarity, minAmount, maxAmount, out var artifact, out var amount, out var allOwned))
            return null;
        if (allOwned)
        {
            AddConvertedGemsWithoutPopup(rarity, amount);
            return null;
        }
        ArtifactProgress.AddFragments(artifact, amount);
        Log.Info($"Artifact random reward: +{amount} mảnh {artifact!.SaveId} ({rarity}).");
        return artifact;
    }

    public void AddConvertedGemsWithoutPopup(ArtifactRarity rarity, int fragmentAmount)
    {
        var gems = fragmentAmount * GetFullFragmentGemMultiplier(rarity);
        if (CharacterStats.Instance is not { } profile)
        {
            Log.Warn("Artifact random reward: không thể đổi mảnh thành Gem vì CharacterStats.Instance chưa tồn tại trong scene.");
            return;
        }
        profile.IncreasePlayerAsset(ItemUniversalID.GEM, gems);
        Log.Info($"Artifact random reward: toàn bộ Artifact {rarity} đã full, đổi {fragmentAmount} mảnh thành {gems} Gem.");
    }

    // ---- the draw ----

    public bool TryCreateRandomFragmentReward(
        ArtifactRarity rarity, int minAmount, int maxAmount, out ArtifactData? artifactData, out int amount, out bool allArtifactsOfRarityFull)
    {
        artifactData = null;
        amount = 0;
        allArtifactsOfRarityFull = false;
        if (minAmount <= 0 || maxAmount <= 0)
        {
            Log.Warn("Artifact random reward: số mảnh phải lớn hơn 0.");
            return false;
        }
        if (!TryGetRandomArtifactDataForReward(rarity, out artifactData, out allArtifactsOfRarityFull))
        {
            Log.Warn($"Artifact random reward: chưa có ArtifactData hợp lệ thuộc nhóm {rarity}.");
            return false;
        }
        amount = ArtifactProgress.Between(minAmount, maxAmount);
        return true;
    }

    public bool TryGetRandomArtifactDataForReward(ArtifactRarity rarity, out ArtifactData? selectedArtifactData, out bool allArtifactsOfRarityFull)
    {
        selectedArtifactData = ArtifactProgress.Draw(artifactDataArray, rarity, out allArtifactsOfRarityFull);
        return selectedArtifactData is not null;
    }

    /// <summary>Any artifact of the rarity, owned or not.</summary>
    public bool TryGetRandomArtifactData(ArtifactRarity rarity, [NotNullWhen(true)] out ArtifactData? selectedArtifactData)
    {
        var all = Array.FindAll(artifactDataArray, artifact => IsValidArtifactDataForRarity(artifact, rarity));
        selectedArtifactData = all.Length == 0 ? null : Picker.Any(all);
        return selectedArtifactData is not null;
    }

    public static bool IsValidArtifactDataForRarity(ArtifactData? artifactData, ArtifactRarity rarity) =>
        ArtifactProgress.IsArtifactDataOfRarity(artifactData, rarity);

    public static int GetFullFragmentGemMultiplier(ArtifactRarity rarity) => rarity switch
    {
        ArtifactRarity.Red => RedFullFragmentGemMultiplier,
        ArtifactRarity.Gold => GoldFullFragmentGemMultiplier,
        _ => PurpleFullFragmentGemMultiplier,
    };

    private static void Grant(ArtifactRarity rarity, ArtifactData? artifact, int amount, bool allOwned)
    {
        if (allOwned)
            ReceiveItemManager.Instance.AddItemReward(ItemUniversalID.GEM, amount * GetFullFragmentGemMultiplier(rarity), true);
        else
            ReceiveItemManager.Instance.AddFragmentsInFull(artifact!, amount, true);
    }

    private static bool Chance(float percent) => Rng.Float(0, 100) < Math.Clamp(percent, 0, 100);
}
