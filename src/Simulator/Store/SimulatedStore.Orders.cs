using System.Text.Json;
using Platform;

namespace Simulator;

/// <summary>The life of an order, from the purchase sheet to its confirmation.</summary>
sealed partial class SimulatedStore
{
    public void Purchase(StoreProduct product)
    {
        var offer = prices!.Result.Of(product.Id)!;
        phone.Log.Write("call", Name, nameof(Purchase), [product.Id]);
        if (ledger.Orders.Exists(order => order.Sku == product.Id && order.State != LedgerState.Used && !HasEnded(order)))
        {
            Refuse(product, "DuplicateTransaction");
            return;
        }
        var rule = Script.RuleFor(offer.Name);
        Later(rule.Seconds, () =>
        {
            if (rule.Answer == StoreAnswer.Ask) StoreSheet.Open(offer, answer => Answer(offer, answer));
            else Answer(offer, rule.Answer);
        });
    }

    public void Confirm(StoreOrder pending)
    {
        var known = ledger.Orders.Find(order => order.Id == pending.TransactionId);
        var rule = Script.RuleFor(pending.Product is { } product && prices!.Result.Of(product.Id) is { } offer ? offer.Name : "");
        Reply(known == null ? StoreReply.Fail : rule.Confirm, rule.Seconds, nameof(Confirm), () =>
        {
            known!.State = known.Type == ProductType.Consumable ? LedgerState.Used : LedgerState.Confirmed;
            ledger.Save();
            Tell(Confirmed, Order(known), nameof(Confirmed));
        }, () => Tell(Confirmed, pending with { Failure = "NotConfirmed" }, nameof(Confirmed)));
    }

    void Answer(StoreOffer offer, StoreAnswer answer)
    {
        switch (answer)
        {
            case StoreAnswer.Buy: Tell(Pending, Order(Note(offer, LedgerState.Paid)), nameof(Pending)); break;
            case StoreAnswer.PayLater:
                Tell(Deferred, Order(Note(offer, LedgerState.Deferred)), nameof(Deferred));
                if (Script.PayLaterSeconds >= 0)
                    Later(Script.PayLaterSeconds, () =>
                    {
                        foreach (var order in PayDeferred()) Tell(Pending, Order(order), nameof(Pending));
                    });
                break;
            case StoreAnswer.Cancel: Refuse(offer.Product, "UserCancelled"); break;
            case StoreAnswer.Fail: Refuse(offer.Product, "PaymentDeclined"); break;
        }
    }

    void Refuse(StoreProduct product, string reason) =>
        Later(0, () => Tell(Failed, new("", product, "", Now, Failure: reason), nameof(Failed)));

    LedgerOrder Note(StoreOffer offer, LedgerState state)
    {
        var type = types[offer.Product.Id];
        EndSubscriptions();
        var order = new LedgerOrder { Id = "SIM-" + Guid.NewGuid().ToString("N"), Sku = offer.Product.Id, Type = type, State = state, Bought = Now };
        if (type == ProductType.Subscription) order.Ends = Now.AddDays(offer.Days);
        ledger.Orders.Add(order);
        ledger.Save();
        return order;
    }

    /// <summary>Marks deferred orders as paid once the scripted time is up, and returns them.</summary>
    List<LedgerOrder> PayDeferred()
    {
        var paid = ledger.Orders.FindAll(order => order.State == LedgerState.Deferred && Script.PayLaterSeconds >= 0 && (Now - order.Bought).TotalSeconds >= Script.PayLaterSeconds - 0.1);
        foreach (var order in paid)
        {
            order.State = LedgerState.Paid;
            if (order.Ends is { } end) order.Ends = end + (Now - order.Bought);
            order.Bought = Now;
        }
        if (paid.Count > 0) ledger.Save();
        return paid;
    }

    /// <summary>Starts the next period of each subscription whose current one is over.</summary>
    void RenewSubscriptions()
    {
        if (!Script.Renews) return;
        var renewed = ledger.Orders.FindAll(IsOver);
        foreach (var order in renewed)
            while (IsOver(order))
                (order.Bought, order.Ends) = (order.Ends!.Value, order.Ends + (order.Ends - order.Bought));
        if (renewed.Count > 0) ledger.Save();
    }

    /// <summary>Marks ended subscriptions as used, so that they are no longer listed.</summary>
    void EndSubscriptions()
    {
        var ended = ledger.Orders.FindAll(HasEnded);
        foreach (var order in ended) order.State = LedgerState.Used;
        if (ended.Count > 0) ledger.Save();
    }

    List<StoreOrder> In(LedgerState state) => [.. ledger.Orders.Where(order => order.State == state).Select(Order)];

    bool HasEnded(LedgerOrder order) => !Script.Renews && IsOver(order);
    static bool IsOver(LedgerOrder order) => order.State == LedgerState.Confirmed && order.Ends <= Now;

    StoreOrder Order(LedgerOrder order) => new(order.Id, prices!.Result.Of(order.Sku)?.Product, Receipt(order), order.Bought,
        order.Ends is { } end ? new(order.Bought, end, HasEnded(order)) : null);

    string Receipt(LedgerOrder order)
    {
        var json = JsonSerializer.Serialize(new { orderId = order.Id, purchaseType = Script.IsTest ? 1 : 0 });
        return JsonSerializer.Serialize(new { Payload = JsonSerializer.Serialize(new { json }) });
    }

    static DateTime Now => Time.UtcNow.UtcDateTime;
}
