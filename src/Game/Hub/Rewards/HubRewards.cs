using duzero.sdk;
using PimbrelMain;

/// <summary>Pays a reward record into the hub's balances.</summary>
public static class HubRewards
{
    public static void Bank(DataResource reward)
    {
        switch (reward.dataTypeResource.type)
        {
            case RES_type.TICKET: Manager.Instance.Add(HubCurrency.Ticket, reward.amount); break;
            case RES_type.BUILDING_HAMMER: Manager.Instance.Add(HubCurrency.Hammer, reward.amount); break;
            case RES_type.STAR: Manager.Instance.Add(HubCurrency.Star, reward.amount); break;
            default: GameRes.AddRes(reward.dataTypeResource, reward.amount, "event", true); break;
        }
    }
}
