/*
 * Ties each artifact in the store to its data in ArtifactProgress by way of the product id.
 * BuyArtifact puts the common prefix before a save id, and TryGetArtifactSaveId takes it off again
 * when an order comes back. UnlockArtifactProduct then does the unlocking: Grant calls it for a
 * paid order, Restore for an artifact that the store lists as owned.
 */
namespace Duskfable.Game;

/// <summary>The artifacts that are sold: bought once, and the player's on every device.</summary>
public partial class IAPController
{
    /// <summary>
    /// Builds the ids below and also recognises them, so a change here alters both the store's
    /// product ids and the save ids looked up in ArtifactProgress.
    /// </summary>
    public const string ArtifactSaveIdPrefix = "atf";

    public const string PRODUCT_ARTIFACT_ATF001 = ProductIdPrefix + ArtifactSaveIdPrefix + "001";
    public const string PRODUCT_ARTIFACT_ATF002 = ProductIdPrefix + ArtifactSaveIdPrefix + "002";
    public const string PRODUCT_ARTIFACT_ATF003 = ProductIdPrefix + ArtifactSaveIdPrefix + "003";
    public const string PRODUCT_ARTIFACT_ATF004 = ProductIdPrefix + ArtifactSaveIdPrefix + "004";
    public const string PRODUCT_ARTIFACT_ATF005 = ProductIdPrefix + ArtifactSaveIdPrefix + "005";
    public const string PRODUCT_ARTIFACT_ATF006 = ProductIdPrefix + ArtifactSaveIdPrefix + "006";
    public const string PRODUCT_ARTIFACT_ATF007 = ProductIdPrefix + ArtifactSaveIdPrefix + "007";
    public const string PRODUCT_ARTIFACT_ATF008 = ProductIdPrefix + ArtifactSaveIdPrefix + "008";
    public const string PRODUCT_ARTIFACT_ATF009 = ProductIdPrefix + ArtifactSaveIdPrefix + "009";
    public const string PRODUCT_ARTIFACT_ATF010 = ProductIdPrefix + ArtifactSaveIdPrefix + "010";
    public const string PRODUCT_ARTIFACT_ATF011 = ProductIdPrefix + ArtifactSaveIdPrefix + "011";
    public const string PRODUCT_ARTIFACT_ATF012 = ProductIdPrefix + ArtifactSaveIdPrefix + "012";
    public const string PRODUCT_ARTIFACT_ATF013 = ProductIdPrefix + ArtifactSaveIdPrefix + "013";
    public const string PRODUCT_ARTIFACT_ATF014 = ProductIdPrefix + ArtifactSaveIdPrefix + "014";
    public const string PRODUCT_ARTIFACT_ATF015 = ProductIdPrefix + ArtifactSaveIdPrefix + "015";
    public const string PRODUCT_ARTIFACT_ATF016 = ProductIdPrefix + ArtifactSaveIdPrefix + "016";
    public const string PRODUCT_ARTIFACT_ATF017 = ProductIdPrefix + ArtifactSaveIdPrefix + "017";
    public const string PRODUCT_ARTIFACT_ATF018 = ProductIdPrefix + ArtifactSaveIdPrefix + "018";
    public const string PRODUCT_ARTIFACT_ATF019 = ProductIdPrefix + ArtifactSaveIdPrefix + "019";
    public const string PRODUCT_ARTIFACT_ATF020 = ProductIdPrefix + ArtifactSaveIdPrefix + "020";
    public const string PRODUCT_ARTIFACT_ATF021 = ProductIdPrefix + ArtifactSaveIdPrefix + "021";
    public const string PRODUCT_ARTIFACT_ATF022 = ProductIdPrefix + ArtifactSaveIdPrefix + "022";
    public const string PRODUCT_ARTIFACT_ATF023 = ProductIdPrefix + ArtifactSaveIdPrefix + "023";
    public const string PRODUCT_ARTIFACT_ATF024 = ProductIdPrefix + ArtifactSaveIdPrefix + "024";
    public const string PRODUCT_ARTIFACT_ATF025 = ProductIdPrefix + ArtifactSaveIdPrefix + "025";

    /// <summary>
    /// Products offers these to the store as non-consumable, so a new constant has to be added here
    /// as well before the store is asked for it.
    /// </summary>
    private static readonly string[] ArtifactProducts =
    [
        PRODUCT_ARTIFACT_ATF001, PRODUCT_ARTIFACT_ATF002, PRODUCT_ARTIFACT_ATF003, PRODUCT_ARTIFACT_ATF004, PRODUCT_ARTIFACT_ATF005,
        PRODUCT_ARTIFACT_ATF006, PRODUCT_ARTIFACT_ATF007, PRODUCT_ARTIFACT_ATF008, PRODUCT_ARTIFACT_ATF009, PRODUCT_ARTIFACT_ATF010,
        PRODUCT_ARTIFACT_ATF011, PRODUCT_ARTIFACT_ATF012, PRODUCT_ARTIFACT_ATF013, PRODUCT_ARTIFACT_ATF014, PRODUCT_ARTIFACT_ATF015,
        PRODUCT_ARTIFACT_ATF016, PRODUCT_ARTIFACT_ATF017, PRODUCT_ARTIFACT_ATF018, PRODUCT_ARTIFACT_ATF019, PRODUCT_ARTIFACT_ATF020,
        PRODUCT_ARTIFACT_ATF021, PRODUCT_ARTIFACT_ATF022, PRODUCT_ARTIFACT_ATF023, PRODUCT_ARTIFACT_ATF024, PRODUCT_ARTIFACT_ATF025,
    ];

    /// <summary>
    /// Takes the save id, not the product id: atf007 becomes ProductIdPrefix followed by atf007.
    /// </summary>
    public void BuyArtifact(string artifactName) => MakePurchase(ProductIdPrefix + artifactName);

    /// <summary>
    /// Goes by the prefixes alone, not by ArtifactProducts; whether there is an artifact behind the
    /// id shows only in UnlockArtifactProduct.
    /// </summary>
    public static bool IsArtifactProduct(string productId) => TryGetArtifactSaveId(productId, out _);

    public static bool TryGetArtifactSaveId(string productId, out string saveId)
    {
        // ProductIdPrefix + "atf007" gives atf007 and true. A gem pack gives gem200 and false, so
        // saveId is an artifact's only when the result is true. An id without the common prefix
        // gives an empty one and false.
        saveId = productId.StartsWith(ProductIdPrefix, StringComparison.Ordinal) ? productId[ProductIdPrefix.Length..] : "";
        return saveId.StartsWith(ArtifactSaveIdPrefix, StringComparison.Ordinal);
    }

    /// <summary>
    /// False means that nothing was unlocked: the product is no artifact, or there is no data for
    /// its save id. Whether the artifact is unlocked already is not asked here; Restore does that
    /// before it calls.
    /// </summary>
    public static bool UnlockArtifactProduct(string productId)
    {
        if (!TryGetArtifactSaveId(productId, out var saveId))
            return false;
        if (!ArtifactProgress.TryGetArtifactData(saveId, out var artifact))
        {
            Log.Error($"IAP: không tìm thấy ArtifactData cho {saveId} (product {productId}).");
            return false;
        }
        ArtifactProgress.UnlockArtifact(artifact);
        Log.Info($"IAP: đã mở khóa Artifact {saveId}.");
        AudioManager.Instance?.PlayVFXMusicUI(VFX_Music_UI.ClaimSuccess);
        return true;
    }
}
