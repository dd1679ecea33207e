using System.Text.Json;
using duzero.sdk;

/// <summary>What a player must find again after his program was killed: all that was his, and what he has just paid for, once.</summary>
sealed class Books
{
    (Purse Purse, int Orders)? before;
    Purse expected;
    List<string> possessions = [];
    List<SubResultOb> subscriptions = [];

    /// <summary>How often he looked after a kill, and how often something was amiss.</summary>
    public int Checks { get; private set; }
    public int Faults { get; private set; }

    /// <summary>From now on an order may be on its way.</summary>
    public void BeginPurchase() => before = (Purse.Held, PaidOrders().Count);

    public void EndPurchase() => before = null;

    /// <summary>Notes what the killed game leaves.</summary>
    public void Close(IEnumerable<string> owned)
    {
        possessions = [.. owned];
        subscriptions = [.. Subscriptions.Values];
        expected = before is var (purse, orders)
            ? PaidOrders().Skip(orders).Aggregate(purse, static (sum, sku) => sum + Purse.Of(InappHelper.Instance!.listCurr.listWithSku[sku].rcv.Goods))
            : Purse.Held + new Purse(Prefs.GetInt("unclaimed_hammers"), Prefs.GetInt("unclaimed_tickets"), 0);
        before = null;
    }

    public void Check(IEnumerable<string> owned)
    {
        Checks++;
        // A subscription whose next period began meanwhile has paid its first day at this start.
        foreach (var sub in subscriptions)
            if (Subscriptions.GetValueOrDefault(sub.skuId) is { } now && SdkUtil.SubDay(now.dayDailyRcv, sub.dayDailyRcv) > 0)
                expected += Purse.Of(sub.objInapp.rcv.Goods);
        var lost = possessions.Except(owned).ToList();
        if (Purse.Held == expected && lost.Count == 0) return;
        Faults++;
        Console.Error.WriteLine($"after a kill: {expected} became {Purse.Held}, lost: {string.Join(", ", lost)}");
    }

    static Dictionary<string, SubResultOb> Subscriptions => InappHelper.Instance!._handleSub.listSubs;

    /// <summary>The store's own memory of what was paid.</summary>
    static List<string> PaidOrders()
    {
        using var ledger = JsonDocument.Parse(DataFolder.ReadText("store-orders.json") ?? "[]");
        return [.. ledger.RootElement.EnumerateArray().Where(static o => o.GetProperty("State").GetString() != "Deferred").Select(static o => o.GetProperty("Sku").GetString()!)];
    }
}
