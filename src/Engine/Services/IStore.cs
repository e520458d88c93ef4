namespace Duskfable.Engine.Services;

/// <summary>The platform's shop. A purchase stays pending, over restarts too, until the game has granted and confirmed it.</summary>
public interface IStore
{
    event Action<StoreOrder> PurchasePending;
    /// <summary>The pending and the confirmed orders.</summary>
    event Action<IReadOnlyList<StoreOrder>, IReadOnlyList<StoreOrder>> PurchasesFetched;
    /// <summary>The message, and whether connecting again may help.</summary>
    event Action<string, bool> Disconnected;
    /// <summary>The reason, and how many products failed.</summary>
    event Action<string, int> ProductsFailed;
    event Action<StoreOrder> PurchaseFailed;

    /// <summary>Each answers with an error, or null.</summary>
    void Initialise(Action<string?> done);
    void Connect(Action<string?> done);

    void FetchProducts(IReadOnlyList<StoreProduct> products);
    void FetchPurchases();
    void Buy(string product);
    void Confirm(StoreOrder order);
}
