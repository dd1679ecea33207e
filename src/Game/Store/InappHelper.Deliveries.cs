namespace duzero.sdk;

/// <summary>Goods that arrive without a purchase in progress: from an order of an earlier run, or as a daily reward.</summary>
public sealed partial class InappHelper
{
    /// <summary>
    /// Goods that were credited but not yet shown to the player: the product, and the day counted from 1, or 0 if there is none.
    /// </summary>
    public readonly Queue<(string Id, int Day)> deliveries = [];

    /// <summary>Queues a product to be shown to the player as soon as possible, unless it only removes ads.</summary>
    public void QueueDelivery(string id, int day)
    {
        if (Entry(id) is { rcv.Goods.Length: > 0 } entry && !IsAwaited(entry.sku)) deliveries.Enqueue((id, day));
    }
}
