namespace PimbrelJump;

/// <summary>The price list of the boosters.</summary>
public sealed class BoosterSO
{
    public List<BoosterEntry> boosterPrices = [];

    /// <summary>Tickets, or -1 for a booster that is not sold.</summary>
    public int GetBoosterPrice(BoosterType type) => boosterPrices.Find(entry => entry.type == type)?.price ?? -1;
}
