namespace Platform;

/// <summary>A product as the store sells it to this player.</summary>
/// <param name="Id">The store's own id of the product.</param>
/// <param name="Price">Formatted by the store, including the currency.</param>
/// <param name="Currency">ISO 4217 code.</param>
public sealed record StoreProduct(string Id, string Price, decimal Amount, string Currency, bool IsAvailable = true);
