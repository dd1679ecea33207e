namespace PimbrelJump;

/// <summary>The price list of the boosters.</summary>
public sealed class BoosterSO
{
    public List<BoosterEntry> boosterPrices = [];

    /// <summary>Returns the price in tickets, or -1 if the booster is not for sale.</summary>
    public int GetBoosterPrice(BoosterType type) => boosterPrices.Find(entry => entry.type == type)?.price ?? -1;
}
