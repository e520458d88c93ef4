namespace Duskfable.Game.Older;

/// <summary>The eight artifacts, found in stages or bought. Some are masks.</summary>
public class ArtifactPanel : Component
{
    /// <summary>Tells where an artifact was found, or that it wasn't.</summary>
    public Entity FoundAtf, NotFoundAtf;
    public Label lvFoundText;
    /// <summary>Artifact 1 comes first.</summary>
    public ArtifactPanelItem[] AtfList = [];
    public ArtifactPanelItem mainItem;
    public ArtifactPanelPurchaseBtn buyBtn;
    public ArtifactPanelEquipBtn eqipBtn;

    protected override void Enabled() => AtfList[0].SellectNoS();

    public void DeselectAll()
    {
        foreach (var item in AtfList)
            item.Deselect();
        FoundAtf.Active = NotFoundAtf.Active = false;
    }

    /// <summary>Shows what can be done with the chosen one.</summary>
    public void Show(ArtifactPanelItem item)
    {
        mainItem = item;
        FoundAtf.Active = item.aCollected;
        NotFoundAtf.Active = buyBtn.Entity.Active = !item.aCollected;
        lvFoundText.Text = Stages.IsBought(item.Number) ? "Yours" : "Found in stage " + CloudSaving.GetString(item.AtfName);
        buyBtn.PriceTxt.Text = FormattableString.Invariant($"${item.Price:0.00}");
        eqipBtn.Show(item.aCollected && item.CanEquip ? item.MaskName : "");
    }

    public void Click_Buy_Artifact() => IAPManager.Instance?.BuyProductID($"a{mainItem.Number}");

    public void BuyArtifactSuccessed_phase2(int n)
    {
        if (n < 1 || n > AtfList.Length)
            return;
        Stages.Own(n);
        Preferences.Flush();
        AtfList[n - 1].Sellect();
    }
}
