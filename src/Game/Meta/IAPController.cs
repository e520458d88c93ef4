namespace Duskfable.Game;

/// <summary>
/// Sells what costs money, for the whole run of the game. A paid order waits until the menu is there to hand over what was bought. It is
/// granted once, and the store hears that it was delivered when the disk has it.
/// </summary>
public partial class IAPController : Component
{
    /// <summary>Seconds until a store that did not answer is called again.</summary>
    private const float RetrySeconds = 20;

    public static IAPController Instance { get => field.Alive()!; private set; }

    /// <summary>Paid, but not handed over yet.</summary>
    private readonly List<StoreOrder> _paid = [];
    /// <summary>Artifacts that the store knows as his.</summary>
    private readonly List<string> _owned = [];
    private IStore? _store;
    private Routine? _retry;

    /// <summary>
    /// Everything that hands something over stands in the menu, and has started before the first frame there. What somebody else has paid for
    /// waits for the next start, which opens his save.
    /// </summary>
    private static bool CanDeliver =>
        ShopManager.Instance != null && ReceiveItemManager.Instance is { IsReceivePopupOpen: false } && !CloudSaving.HasAccountChanged;

    protected override void Created() => Instance = this.StaysUnless(Instance);

    protected override void Started() => Initialise();

    protected override void Frame()
    {
        if (_paid.Count + _owned.Count > 0 && CanDeliver)
            DeliverNext();
    }

    protected override void Destroyed()
    {
        if (_store is null)
            return;
        _store.PurchasePending -= OnPurchasePendingHandler;
        _store.PurchasesFetched -= OnPurchasesFetchedHandler;
        _store.Disconnected -= OnStoreDisconnectedHandler;
        _store.ProductsFailed -= OnProductsFetchFailedHandler;
        _store.PurchaseFailed -= OnPurchaseFailedHandler;
    }

    public void MakePurchase(string productId)
    {
        if (_store is null)
        {
            Log.Error("Purchase Failed: IAP not initialized yet.");
            return;
        }
        Log.Info("Initiating purchase window for: " + productId);
        try
        {
            _store.Buy(productId);
        }
        catch (Exception problem)
        {
            Log.Error("Purchase initiation threw an exception: " + problem.Message);
        }
    }

    // ---- the way to the store, which may take several attempts ----

    private void Initialise() => Online.Store.Initialise(failure =>
    {
        if (this == null || HasFailed(failure, Initialise))
            return;
        Log.Info("The store's services are initialised.");
        _store = Online.Store;
        _store.PurchasePending += OnPurchasePendingHandler;
        _store.PurchasesFetched += OnPurchasesFetchedHandler;
        _store.Disconnected += OnStoreDisconnectedHandler;
        _store.ProductsFailed += OnProductsFetchFailedHandler;
        _store.PurchaseFailed += OnPurchaseFailedHandler;
        Connect();
    });

    private void Connect()
    {
        Log.Info("Connecting to App Stores...");
        _store!.Connect(failure =>
        {
            if (this == null || HasFailed(failure, Connect))
                return;
            _store.FetchProducts(Products);
            _store.FetchPurchases();
            Log.Info("The store is initialised and synchronised.");
        });
    }

    private bool HasFailed(string? failure, Action attempt)
    {
        if (failure is null)
            return false;
        Log.Error("The store can't be set up: " + failure);
        TryLater(attempt);
        return true;
    }

    private void TryLater(Action attempt)
    {
        Stop(_retry);
        _retry = Run(Managers.After(RetrySeconds, attempt));
    }

    // ---- from the payment to the player ----

    public void OnPurchasePendingHandler(StoreOrder order)
    {
        if (order.Products.Length == 0)
        {
            Log.Error("Pending order contains no valid product information.");
            return;
        }
        var product = order.Products[0];
        Log.Info("Processing pending purchase for: " + product);
        if (Grants.ContainsKey(product) || IsArtifactProduct(product))
        {
            _paid.Add(order);
            return;
        }
        if (!Older.IAPManager.Sells(product))
            Log.Warn("Unknown product id, purchase not confirmed: " + product);
        CloudSaving.SyncNow();
    }

    /// <summary>One at a time, so that the player sees everything he gets.</summary>
    private void DeliverNext()
    {
        if (_owned.Count > 0)
        {
            foreach (var product in _owned)
                Restore(product);
            _owned.Clear();
            return;
        }
        var next = _paid.FindIndex(order => order.Products[0] is not (PRODUCT_BATTLE_PASS or PRODUCT_GOLDEN_PASS) || BattlePass.Instance is { IsOver: false });
        if (next < 0)
            return;
        var paid = _paid[next];
        _paid.RemoveAt(next);
        Deliver(paid);
    }

    private void Deliver(StoreOrder order)
    {
        var product = order.Products[0];
        if (IAPReceiptGuard.IsAlreadyGranted(order.TransactionId))
        {
            Log.Warn($"[IAP] Giao dich {product} da phat qua truoc do; chi confirm lai.");
            Confirm(order);
            return;
        }

        if (!Grant(product))
            return;
        IAPReceiptGuard.MarkGranted(order.TransactionId);
        if (Confirm(order))
            Log.Info($"Purchase confirmed for {product}. Transaction finalized.");
    }

    /// <summary>The disk takes the goods and the receipt in one piece. Where it takes nothing, the store has to deliver again.</summary>
    private bool Confirm(StoreOrder order)
    {
        CloudSaving.SyncNow();
        if (Preferences.Refused)
            return false;
        _store!.Confirm(order);
        return true;
    }

    /// <summary>
    /// What fails halfway has given something already, so it counts as granted. What gave nothing stays with the store, which delivers it again.
    /// </summary>
    private static bool Grant(string product)
    {
        var before = ReceiveItemManager.Instance.Gifts;
        try
        {
            if (Grants.TryGetValue(product, out var grant))
                grant();
            else
                UnlockArtifactProduct(product);
            return true;
        }
        catch (Exception problem)
        {
            Log.Error($"[IAP] {product} was not handed over to the end: {problem}");
            return ReceiveItemManager.Instance.Gifts > before;
        }
    }

    private static void Restore(string product)
    {
        TryGetArtifactSaveId(product, out var saveId);
        if (!ArtifactProgress.TryGetArtifactData(saveId, out var artifact) || !ArtifactProgress.IsUnlocked(artifact))
            UnlockArtifactProduct(product);
    }

    // ---- what else the store tells ----

    public void OnPurchasesFetchedHandler(IReadOnlyList<StoreOrder> pending, IReadOnlyList<StoreOrder> confirmed)
    {
        Log.Info("Synchronizing past purchases/restorations...");
        foreach (var order in pending)
            OnPurchasePendingHandler(order);
        foreach (var order in confirmed)
            if (order.Products.Length > 0 && IsArtifactProduct(order.Products[0]))
                _owned.Add(order.Products[0]);
    }

    public void OnStoreDisconnectedHandler(string message, bool canRetry)
    {
        Log.Info($"Store disconnected. Message: {message} | Can Retry: {canRetry}");
        if (canRetry)
            TryLater(Connect);
    }

    public void OnProductsFetchFailedHandler(string reason, int failed) =>
        Log.Info($"Failed to fetch product profiles from store server. Error Reason: {reason} | Total Failed Items: {failed}");

    public void OnPurchaseFailedHandler(StoreOrder order)
    {
        var product = order.Products.Length > 0 ? order.Products[0] : "Unknown Product";
        Log.Info($"Purchase Failed! Product ID: {product} | Reason: {order.FailureReason} | Details: {order.Details}");
    }
}
