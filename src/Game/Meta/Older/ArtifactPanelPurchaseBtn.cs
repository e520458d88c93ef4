namespace Duskfable.Game.Older;

/// <summary>Buys the artifact on show.</summary>
public class ArtifactPanelPurchaseBtn : Component
{
    public ArtifactPanel AtfPanelManager;
    public Label PriceTxt;

    public void BuyItem() => AtfPanelManager.Click_Buy_Artifact();
}
