using duzero.sdk;

namespace PimbrelMain;

/// <summary>Puts what the store has sold where each game looks for it.</summary>
static class PaidGoods
{
    /// <summary>Everyone has one booster of each kind in the merge game before he counts them.</summary>
    const int FirstBoosters = 1;

    public static void Bank(DataResource[] goods) => Prefs.Together(() =>
    {
        foreach (var resource in goods) Bank(resource.dataTypeResource, resource.amount);
    });

    static void Bank(DataTypeResource kind, int amount)
    {
        switch (kind.type)
        {
            case RES_type.TICKET: Manager.Instance.Add(HubCurrency.Ticket, amount); break;
            case RES_type.BUILDING_HAMMER: Manager.Instance.Add(HubCurrency.Hammer, amount); break;
            case RES_type.STAR: Manager.Instance.Add(HubCurrency.Star, amount); break;
            case RES_type.JumpBooster: Manager.Instance.AddBoosters(EGameGet.Game_Jump, kind.id, amount); break;
            case RES_type.FishingPower: Manager.Instance.AddBoosters(EGameGet.Game_Fishing, 0, amount); break;
            case RES_type.FishingTime: Manager.Instance.AddBoosters(EGameGet.Game_Fishing, 1, amount); break;
            default:
                if (kind.type == RES_type.BOOSTER) GameRes.GetRes(kind, FirstBoosters);
                GameRes.AddRes(kind, amount, "store", true);
                break;
        }
    }
}
