namespace Duskfable.Game;

/// <summary>
/// Two offers that are made once each. They wait in the shop, and each time the menu is built the one that is open to the player shows
/// itself.
/// </summary>
[Order(StartOrder.MenuScreens)]
public class SalePackManager : Component
{
    /// <summary>The second offer comes after the first chapter.</summary>
    private const int SecondAfterStage = 15;

    public PackInfo first = new(), second = new();
    public SaleOffer firstPurchase, secondPurchase;
    /// <summary>Call to an offer that wasn't looked at since the menu was built.</summary>
    public Entity firstPurchaseNotify, secondPurchaseNotify;
    /// <summary>Goes on while an offer is open.</summary>
    public AudioSource? loopTieng;

    public int topCampaignReached;

    private static bool IsBought(string offer) => CloudSaving.GetBool(offer);

    protected override void Started()
    {
        topCampaignReached = CloudSaving.GetInt(CloudSaving.STAGE_PROGRESS);
        PackManager.Fill(firstPurchase.cells, first.packReward);
        PackManager.Fill(secondPurchase.cells, second.packReward);
        Refresh();
        firstPurchaseNotify.Active = firstPurchase.IsForSale;
        secondPurchaseNotify.Active = secondPurchase.IsForSale;
        if (secondPurchase.IsForSale)
            Run(OfferAfterGifts(secondPurchase, SecondPurchaseButton));
        else if (firstPurchase.IsForSale && CloudSaving.GetBool(CloudSaving.FINISH_TUTORIAL))
            Run(OfferAfterGifts(firstPurchase, FirstPurchaseButton));
    }

    // ---- buttons ----

    public void FirstPurchaseButton() => Open(firstPurchase, firstPurchaseNotify);
    public void SecondPurchaseButton() => Open(secondPurchase, secondPurchaseNotify);
    public void CloseFirstPurchaseButton() => Close(firstPurchase);
    public void CloseSecondPurchaseButton() => Close(secondPurchase);
    public void BuyFirstPurchase() => IAPController.Instance.BuyFirstPurchase();
    public void BuySecondPurchase() => IAPController.Instance.BuySecondPurchase();

    /// <summary>Closes whichever offer is open.</summary>
    public void CloseSalePackManager()
    {
        CloseFirstPurchaseButton();
        CloseSecondPurchaseButton();
        AudioManager.Instance?.PlayVFXMusicUI(VFX_Music_UI.ButtonClick);
    }

    // ---- after the purchase ----

    public void RewardFirstPurchase() => Grant(first, firstPurchase, CloudSaving.IS_FIRST_PURCHASE);
    public void RewardSecondPurchase() => Grant(second, secondPurchase, CloudSaving.IS_SECOND_PURCHASE);

    private void Grant(PackInfo pack, SaleOffer offer, string bought)
    {
        PackManager.Give(pack.packReward);
        CloudSaving.SetBool(bought, true);
        ShopManager.RunUI("SalePack", () =>
        {
            Close(offer);
            Refresh();
        });
    }

    private void Refresh()
    {
        var hasFirst = IsBought(CloudSaving.IS_FIRST_PURCHASE);
        firstPurchase.Show(isOpen: true, hasFirst);
        var isLate = topCampaignReached > SecondAfterStage;
        secondPurchase.Show(isOpen: hasFirst && isLate, IsBought(CloudSaving.IS_SECOND_PURCHASE));
        secondPurchase.opens.Text = isLate ? "After the first sword" : $"Win level {SecondAfterStage + 1}";
    }

    /// <summary>Tonight's gift and the board with what was in it come first: the page has the keys again when they are gone.</summary>
    private static IEnumerator<Wait> OfferAfterGifts(SaleOffer offer, Action open)
    {
        yield return Wait.Until(() => MenuUIManager.Instance is { } menu && menu.menuTabContainer[menu.currentTab] is { } page && MenuKeys.Listens(page));
        // The store may have handed it over meanwhile.
        if (offer.IsForSale)
            open();
    }

    private void Open(SaleOffer offer, Entity notify)
    {
        notify.Active = false;
        offer.panel.Open();
        if (loopTieng.Alive() is not { } chimes)
            return;
        chimes.Volume = AudioManager.Instance?.InterfaceVolume ?? 1;
        chimes.Play();
    }

    private void Close(SaleOffer offer)
    {
        offer.panel.Close();
        loopTieng.Alive()?.Stop();
    }
}
