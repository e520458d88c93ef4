using System.Text.Json.Nodes;

namespace Duskfable.Engine.Services;

/// <summary>A shop without money: every purchase is approved, and its orders are kept on disk.</summary>
public sealed class LocalStore(LocalSignIn signIn) : LocalService, IStore
{
    private readonly HashSet<string> _products = [];
    private JsonObject? _orders;

    private static string FilePath => Path.Combine(Online.ServerFolder, "orders.json");

    /// <summary>By transaction: the product and whether the game has confirmed it.</summary>
    private JsonObject Orders => _orders ??= JsonFile.Read(FilePath) ?? [];

    /// <summary>
    /// Shows a product to the player, who buys it or leaves it. Where nobody asks, every purchase is approved.
    /// </summary>
    public Action<string, Action<bool>>? Asks { get; set; }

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
        if (failure == null && Asks is { } ask)
            ask(product, agreed => Finish(product, agreed ? null : "UserCancelled"));
        else
            Finish(product, failure);
    });

    public void Confirm(StoreOrder order)
    {
        if (Orders[order.TransactionId] is not JsonObject kept)
            return;

        kept["confirmed"] = true;
        if (JsonFile.Write(FilePath, Orders) is not { } problem)
            return;
        kept["confirmed"] = false;
        Log.Warn($"The order {order.TransactionId} stays unconfirmed and comes again at the next start: {problem}");
    }

    private void Finish(string product, string? failure)
    {
        var order = new StoreOrder([product], Guid.NewGuid().ToString("N"));
        failure ??= Keep(order);
        if (failure == null)
            PurchasePending?.Invoke(order);
        else
            PurchaseFailed?.Invoke(new StoreOrder([product], "", failure));
    }

    private string? Keep(StoreOrder order)
    {
        Orders[order.TransactionId] = new JsonObject { ["product"] = order.Products[0], ["player"] = signIn.Player, ["confirmed"] = false };
        var problem = JsonFile.Write(FilePath, Orders);
        if (problem != null)
            Orders.Remove(order.TransactionId);
        return problem;
    }

    private List<StoreOrder> OrdersThatAre(bool confirmed) =>
    [
        .. from order in Orders
           let product = order.Value.Member<string>("product")
           where product != null && order.Value.Member<bool>("confirmed") == confirmed
           where (order.Value.Member<string>("player") ?? signIn.Player) == signIn.Player
           select new StoreOrder([product], order.Key),
    ];
}
