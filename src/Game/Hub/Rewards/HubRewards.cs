using duzero.sdk;
using PimbrelMain;

/// <summary>Reward records and the hub's balances.</summary>
public static class HubRewards
{
    public static void Bank(DataResource reward)
    {
        if (CurrencyOf(reward) is { } currency) Manager.Instance.Add(currency, reward.amount);
        else GameRes.AddRes(reward.dataTypeResource, reward.amount, "event", true);
    }

    /// <summary>Flies a reward that is already banked to its balance.</summary>
    public static void Show(DataResource reward, SceneObject from)
    {
        if (CurrencyOf(reward) is { } currency) HearTicker.Instance.OrNull()?.ShowEarned(currency, reward.amount, from);
    }

    static HubCurrency? CurrencyOf(DataResource reward) => reward.dataTypeResource.type switch
    {
        RES_type.TICKET => HubCurrency.Ticket,
        RES_type.BUILDING_HAMMER => HubCurrency.Hammer,
        RES_type.STAR => HubCurrency.Star,
        _ => null,
    };
}
