namespace Duskfable.Game.Older;

/// <summary>
/// The older way to the store, for the whole run of the game: a pack without advertisements, eight artifacts, and gems for the hub or for a
/// stage. What was paid waits until whoever hands it over is there. Orders that it doesn't know are left to <see cref="IAPController"/>.
/// </summary>
public class IAPManager : Component
{
    /// <summary>The entry that is 1 for who has bought the pack without advertisements.</summary>
    [PaidFor] public const string NoAds = "NoAds";

    public static IAPManager Instance { get => field.Alive()!; private set; }

    private const float RetrySeconds = 1;

    private static readonly Ware[] Wares =
    [
        new("noads", false, "mua remove ads", () => Hub.BuyRemoveAdsSuccessed()),
        .. Enumerable.Range(1, Stages.Artifacts).Select(n => new Ware($"a{n}", false, $"mua artifact {n}", () => Hub.BuyArtifactSuccessed(n))),
        .. MainEventsLog.GemPacks.SelectMany(static gems => PacksOf(gems.Pack)),
    ];

    /// <summary>Paid, but not handed over yet.</summary>
    private readonly List<StoreOrder> _paid = [];
    private IStore? _store;

    private static MainCanvas Hub => MainCanvas.Instance!;

    private sealed record Ware(string Id, bool IsConsumable, string Note, Action Grant, bool IsForStage = false)
    {
        /// <summary>Whoever hands it over is there.</summary>
        public bool CanBeGranted => !CloudSaving.HasAccountChanged && (IsForStage ? MainEventsLog.Instance != null : MainCanvas.Instance is not null);
    }

    protected override void Created() => Instance = this.StaysUnless(Instance);

    protected override void Started()
    {
        InitializePurchasing();
        CallEvery(nameof(Deliver), RetrySeconds, RetrySeconds);
    }

    protected override void Destroyed()
    {
        if (_store is null)
            return;
        _store.PurchasePending -= Keep;
        _store.PurchasesFetched -= KeepAll;
        _store.PurchaseFailed -= OnPurchaseFailed;
    }

    // ---- the store ----

    public bool IsInitialized() => _store is not null;

    public void InitializePurchasing()
    {
        if (IsInitialized())
            return;
        var store = Online.Store;
        store.Initialise(failure => Answer(failure, () => store.Connect(refusal => Answer(refusal, () => OnInitialized(store)))));
    }

    public void OnInitialized(IStore store)
    {
        Log.Info("OnInitialized: PASS");
        _store = store;
        store.PurchasePending += Keep;
        store.PurchasesFetched += KeepAll;
        store.PurchaseFailed += OnPurchaseFailed;
        store.FetchProducts([.. Wares.Select(ware => new StoreProduct(ware.Id, ware.IsConsumable))]);
        store.FetchPurchases();
    }

    public void OnInitializeFailed(string reason) => Log.Info("OnInitializeFailed InitializationFailureReason:" + reason);

    private void Answer(string? failure, Action next)
    {
        if (this == null)
            return;
        if (failure is null)
            next();
        else
            OnInitializeFailed(failure);
    }

    // ---- buying ----

    public void BuyRemoveAds()
    {
        if (CloudSaving.GetInt(NoAds) == 0)
            BuyProductID("noads");
    }

    public void BuyArtifact_1() => BuyProductID("a1");
    public void BuyArtifact_2() => BuyProductID("a2");
    public void BuyArtifact_3() => BuyProductID("a3");
    public void BuyArtifact_4() => BuyProductID("a4");
    public void BuyArtifact_5() => BuyProductID("a5");
    public void BuyArtifact_6() => BuyProductID("a6");
    public void BuyArtifact_7() => BuyProductID("a7");
    public void BuyArtifact_8() => BuyProductID("a8");

    public void BuyDiamond_1() => BuyProductID("d1");
    public void BuyDiamond_2() => BuyProductID("d2");
    public void BuyDiamond_5() => BuyProductID("d5");
    public void BuyDiamond_10() => BuyProductID("d10");

    // In a stage.
    public void BuyDiamond_1a() => BuyProductID("d1a");
    public void BuyDiamond_2a() => BuyProductID("d2a");
    public void BuyDiamond_5a() => BuyProductID("d5a");
    public void BuyDiamond_10a() => BuyProductID("d10a");

    public void BuyProductID(string productId)
    {
        if (_store is null)
        {
            Log.Info("BuyProductID FAIL. Not initialized.");
            return;
        }
        if (Find(productId) is null)
        {
            Log.Info("BuyProductID: FAIL. Not purchasing product, either is not found or is not available for purchase");
            return;
        }
        Log.Info($"Purchasing product asychronously: '{productId}'");
        _store.Buy(productId);
    }

    public void OnPurchaseFailed(StoreOrder order)
    {
        if (Find(order) is not null)
            Log.Info($"OnPurchaseFailed: FAIL. Product: '{order.Products[0]}', PurchaseFailureReason: {order.FailureReason}");
    }

    // ---- from the payment to the player ----

    /// <summary>Hands over what was paid, and says whether the order is complete.</summary>
    public bool ProcessPurchase(StoreOrder order)
    {
        if (Find(order) is not { } ware)
            return false;
        if (!IAPReceiptGuard.IsAlreadyGranted(order.TransactionId))
        {
            if (!ware.CanBeGranted)
                return false;
            // The receipt comes first: gems go to the disk as soon as they are given.
            IAPReceiptGuard.MarkGranted(order.TransactionId);
            ware.Grant();
            Log.Info(ware.Note);
            Preferences.Flush();
        }
        // Where the disk takes nothing, the store has to deliver it again.
        if (!Preferences.Refused)
            _store?.Confirm(order);
        return true;
    }

    public void Deliver()
    {
        if (_paid.Count > 0)
            _paid.RemoveAll(ProcessPurchase);
    }

    private void Keep(StoreOrder order)
    {
        if (Find(order) is null)
            return;
        _paid.Add(order);
        Deliver();
    }

    private void KeepAll(IReadOnlyList<StoreOrder> pending, IReadOnlyList<StoreOrder> confirmed)
    {
        foreach (var order in pending)
            Keep(order);
    }

    /// <summary>The same gems are sold in the hub and in stages.</summary>
    private static Ware[] PacksOf(int n) =>
    [
        new($"d{n}", true, $"mua diamond {n} ngoai sellect", () => Hub.BuyDiamondsSuccessed(n)),
        new($"d{n}a", true, $"mua diamond {n} Trong game", () => MainEventsLog.Instance.BuyDiamondSuccessed(n), IsForStage: true),
    ];

    /// <summary>It hands this product over, now or when the player comes by.</summary>
    internal static bool Sells(string product) => Find(product) is not null;

    private static Ware? Find(StoreOrder order) => order.Products.Length == 0 ? null : Find(order.Products[0]);
    private static Ware? Find(string productId) => Array.Find(Wares, ware => ware.Id == productId);
}
