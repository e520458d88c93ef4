using System.Text.Json.Nodes;

namespace Duskfable.Engine.Services;

/// <summary>A shop without money: every purchase is approved, and its orders are kept on disk.</summary>
public sealed class LocalStore : LocalService, IStore
{
    private readonly HashSet<string> _products = [];
    private JsonObject? _orders;

    private static string FilePath => Path.Combine(Online.ServerFolder, "orders.json");

    /// <summary>By transaction: the product and whether the game has confirmed it.</summary>
    private JsonObject Orders => _orders ??= JsonFile.Read(FilePath) ?? [];

    public event Action<StoreOrder>? PurchasePending;
    public event Action<IReadOnlyList<StoreOrder>, IReadOnlyList<StoreOrder>>? PurchasesFetched;
    public event Action<string, bool>? Disconnected;
    public event Action<string, int>? ProductsFailed;
    public event Action<StoreOrder>? PurchaseFailed;

    public void Initialise(Action<string?> done) => Answer(done);

    public void Connect(Action<string?> done) => Answer(failure =>
    {
        if (failure != null)
            Disconnected?.Invoke(failure, true);
        done(failure);
    });

    public void FetchProducts(IReadOnlyList<StoreProduct> products) => Answer(failure =>
    {
        if (failure == null)
            _products.UnionWith(products.Select(product => product.Id));
        else
            ProductsFailed?.Invoke(failure, products.Count);
    });

    public void FetchPurchases() => Answer(failure =>
    {
        if (failure == null)
            PurchasesFetched?.Invoke(OrdersThatAre(confirmed: false), OrdersThatAre(confirmed: true));
    });

    public void Buy(string product) => Answer(failure =>
    {
        failure ??= _products.Contains(product) ? null : "ProductUnavailable";
        if (failure != null)
        {
            PurchaseFailed?.Invoke(new StoreOrder([product], "", failure));
            return;
        }

        var order = new StoreOrder([product], Guid.NewGuid().ToString("N"));
        Orders[order.TransactionId] = new JsonObject { ["product"] = product, ["confirmed"] = false };
        JsonFile.Write(FilePath, Orders);
        PurchasePending?.Invoke(order);
    });

    public void Confirm(StoreOrder order)
    {
        if (Orders[order.TransactionId] is not JsonObject kept)
            return;

        kept["confirmed"] = true;
        JsonFile.Write(FilePath, Orders);
    }

    private List<StoreOrder> OrdersThatAre(bool confirmed) =>
    [
        .. from order in Orders
           where order.Value!["confirmed"]!.GetValue<bool>() == confirmed
           select new StoreOrder([order.Value!["product"]!.GetValue<string>()], order.Key),
    ];
}
