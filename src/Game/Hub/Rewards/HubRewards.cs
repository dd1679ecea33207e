using duzero.sdk;
using PimbrelMain;

/// <summary>Pays a reward record into the hub's balances.</summary>
public static class HubRewards
{
    public static void Bank(DataResource reward)
    {
        switch (reward.dataTypeResource.type)
        {
            case RES_type.TICKET: Manager.Instance.SetTicket(Manager.Instance.GetTicket() + reward.amount); break;
            case RES_type.BUILDING_HAMMER: Manager.Instance.SetHeart(Manager.Instance.GetHeart() + reward.amount); break;
            case RES_type.STAR: PlayerPrefsUtil.StarValue += reward.amount; break;
            default: GameRes.AddRes(reward.dataTypeResource, reward.amount, "event", true); break;
        }
    }
}
