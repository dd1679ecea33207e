using System.Text.Json;
using duzero.sdk;

/// <summary>Checks that a killed game costs the player nothing, and that a purchase in progress is delivered exactly once.</summary>
sealed class KillCheck
{
    (Balance Balance, int Orders)? before;
    Balance expected;
    List<string> expectedItems = [];
    List<SubResultOb> subscriptions = [];

    /// <summary>Number of checks after a kill.</summary>
    public int Checks { get; private set; }

    /// <summary>Number of checks that found a fault.</summary>
    public int Faults { get; private set; }

    static Dictionary<string, SubResultOb> Subscriptions => InappHelper.Instance!._handleSub.listSubs;

    /// <summary>Called before a purchase: if the game is killed during it, only orders that were paid count.</summary>
    public void BeginPurchase() => before = (Balance.Current, PaidOrders().Count);

    public void EndPurchase() => before = null;

    /// <summary>Called after a kill: records what the player must own at the next start.</summary>
    public void RecordExpected(IEnumerable<string> owned)
    {
        expectedItems = [.. owned];
        subscriptions = [.. Subscriptions.Values];
        if (before is { } purchase)
        {
            expected = purchase.Balance;
            foreach (var sku in PaidOrders().Skip(purchase.Orders))
                expected += Balance.Of(InappHelper.Instance!.listCurr.listWithSku[sku].rcv.Goods);
        }
        else
        {
            expected = Balance.Current + new Balance(Prefs.GetInt(PrefKeys.UnclaimedHammers), Prefs.GetInt(PrefKeys.UnclaimedTickets), 0);
        }
        before = null;
    }

    public void Check(IEnumerable<string> owned)
    {
        Checks++;
        // Subscriptions pay their daily reward at the first start of a day.
        foreach (var sub in subscriptions)
        {
            if (Subscriptions.GetValueOrDefault(sub.skuId) is { } current && SdkUtil.SubDay(current.dayDailyRcv, sub.dayDailyRcv) > 0)
                expected += Balance.Of(sub.objInapp.rcv.Goods);
        }
        var lost = expectedItems.Except(owned).ToList();
        if (Balance.Current == expected && lost.Count == 0) return;
        Faults++;
        Console.Error.WriteLine($"after a kill: expected {expected}, found {Balance.Current}; lost: {string.Join(", ", lost)}");
    }

    /// <summary>Returns the products of all paid orders, from the simulated store's own records.</summary>
    static List<string> PaidOrders()
    {
        using var ledger = JsonDocument.Parse(DataFolder.ReadText("store-orders.json") ?? "[]");
        return [.. ledger.RootElement.EnumerateArray().Where(static o => o.GetProperty("State").GetString() != "Deferred")
            .Select(static o => o.GetProperty("Sku").GetString()!)];
    }
}
