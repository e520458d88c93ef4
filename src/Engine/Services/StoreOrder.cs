namespace Duskfable.Engine.Services;

/// <summary>One purchase, as the store tells of it.</summary>
public sealed record StoreOrder(string[] Products, string TransactionId, string FailureReason = "", string Details = "");
