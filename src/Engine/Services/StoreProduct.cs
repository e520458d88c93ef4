namespace Duskfable.Engine.Services;

/// <summary>Something to buy for money; what is consumable can be bought again.</summary>
public readonly record struct StoreProduct(string Id, bool Consumable);
