namespace Duskfable.Game;

/// <summary>
/// Two offers that are made once each. They wait in the shop; the first time in a day that the player comes there, the one that is open to
/// him shows itself.
/// </summary>
[Order(StartOrder.MenuScreens)]
public class SalePackManager : Component
{
    /// <summary>The second offer comes after the first chapter.</summary>
    private const int SecondAfterStage = 15;
    private const string LastShown = "offerShownDay";

    public PackInfo first = new(), second = new();
    public SaleOffer firstPurchase, secondPurchase;
    /// <summary>The page of the shop: nothing shows itself anywhere else.</summary>
    public Entity shopPage;
    /// <summary>Goes on while an offer is open.</summary>
    public AudioSource? loopTieng;

    public int topCampaignReached;

    /// <summary>The player has come for something: no offer steps before it.</summary>
    private bool _isAskedFor;

    private static bool IsBought(string offer) => CloudSaving.GetBool(offer);

    protected override void Started()
    {
        topCampaignReached = CloudSaving.GetInt(CloudSaving.STAGE_PROGRESS);
        PackManager.Fill(firstPurchase.cells, first.packReward);
        PackManager.Fill(secondPurchase.cells, second.packReward);
        Refresh();
    }

    protected override void Frame()
    {
        if (!shopPage.ActiveInScene)
            _isAskedFor = false;
        else if (!_isAskedFor && MenuKeys.Listens(shopPage))
            ShowOncePerDay();
    }

    /// <summary>The offers keep to the wall until the player comes again.</summary>
    public void StandAside() => _isAskedFor = true;

    // ---- buttons ----

    public void FirstPurchaseButton() => Open(firstPurchase);
    public void SecondPurchaseButton() => Open(secondPurchase);
    public void CloseFirstPurchaseButton() => Close(firstPurchase);
    public void CloseSecondPurchaseButton() => Close(secondPurchase);
    public void BuyFirstPurchase() => IAPController.Instance.BuyFirstPurchase();
    public void BuySecondPurchase() => IAPController.Instance.BuySecondPurchase();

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

    private void ShowOncePerDay()
    {
        var today = DateOnly.FromDateTime(GameTime.Today).DayNumber;
        if (CloudSaving.GetInt(LastShown) == today || !CloudSaving.GetBool(CloudSaving.FINISH_TUTORIAL))
            return;
        CloudSaving.SetInt(LastShown, today);
        if (firstPurchase.IsForSale)
            Open(firstPurchase);
        else if (secondPurchase.IsForSale)
            Open(secondPurchase);
    }

    private void Open(SaleOffer offer)
    {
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
