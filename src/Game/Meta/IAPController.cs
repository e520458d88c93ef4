namespace Duskfable.Game;

/// <summary>Sells what costs real money.</summary>
[Shell]
public partial class IAPController : Component
{
    public static IAPController Instance;

    public void BuyGemProduct(int packIndex) { }
    public void BuyDailyPackage(int packIndex) { }
    public void BuyProductNoAds() { }
    public void BuyFirstPurchase() { }
    public void BuySecondPurchase() { }
    public void BuyBattlePass() { }
    public void BuyBlueEquipmentPackage() { }
    public void BuyEpicEquipmentPackage() { }
    public void BuyExtraEquipmentPackage() { }
    public void BuyChapterPackage(int index) { }
    public void BuyArtifact(string artifactName) { }
}
