using Platform;

namespace Simulator;

/// <summary>An order in the simulated store's ledger.</summary>
sealed class LedgerOrder
{
    public string Id { get; set; } = "";
    public string Sku { get; set; } = "";
    public ProductType Type { get; set; }
    public LedgerState State { get; set; }
    public DateTime Bought { get; set; }

    /// <summary>The end of a subscription's period.</summary>
    public DateTime? Ends { get; set; }
}
