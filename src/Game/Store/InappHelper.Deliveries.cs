namespace duzero.sdk;

/// <summary>Goods that came without a buyer who waits for them: from an order of an earlier run, or for a day of a pack.</summary>
public sealed partial class InappHelper
{
    /// <summary>Banked, but not yet shown to the player: the product, and the day from 1 on or 0 where there is none.</summary>
    public readonly Queue<(string Id, int Day)> deliveries = [];

    /// <summary>Notes what the player is to be shown as soon as he can see it; what only removes ads needs no parcel.</summary>
    public void Deliver(string id, int day)
    {
        if (Entry(id) is { rcv.Goods.Length: > 0 } entry && !IsAwaited(entry.sku)) deliveries.Enqueue((id, day));
    }
}
