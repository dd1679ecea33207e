using duzero.sdk;
using PimbrelMain;

namespace Hub;

/// <summary>Adds rewards to the balances and boosters of the hub and of the games, and animates their arrival.</summary>
public static class HubRewards
{
    /// <summary>Every player starts the merge game with this many boosters of each kind.</summary>
    public const int InitialBoosters = 1;

    /// <summary>Banks all rewards in a single write.</summary>
    public static void Bank(DataResource[] rewards) => Prefs.Atomically(() =>
    {
        foreach (var reward in rewards) Bank(reward);
    });

    public static void Bank(DataResource reward)
    {
        var amount = reward.amount;
        if (CurrencyOf(reward) is { } currency)
        {
            Manager.Instance.Add(currency, amount);
            return;
        }

        var kind = reward.dataTypeResource;
        switch (kind.type)
        {
            case RES_type.JumpBooster:
                Manager.Instance.AddBoosters(EGameGet.Game_Jump, kind.id, amount);
                break;
            case RES_type.FishingPower:
                Manager.Instance.AddBoosters(EGameGet.Game_Fishing, 0, amount);
                break;
            case RES_type.FishingTime:
                Manager.Instance.AddBoosters(EGameGet.Game_Fishing, 1, amount);
                break;
            default:
                if (kind.type == RES_type.BOOSTER) GameRes.GetRes(kind, InitialBoosters);
                GameRes.AddRes(kind, amount, "hub", isLog: true);
                break;
        }
    }

    /// <summary>Flies the already banked rewards of a row to their balances; skips those that aren't visible.</summary>
    public static void Show(IReadOnlyList<ResUI> entries)
    {
        foreach (var entry in entries)
        {
            if (entry.Owner.IsActive && entry.GetVisual()?.GetData() is { } reward)
                Show(reward, entry.Owner);
        }
    }

    /// <summary>Flies an already banked reward to its balance in the top bar; if it has none, only shows the amount.</summary>
    public static void Show(DataResource reward, SceneObject from)
    {
        if (CurrencyOf(reward) is { } currency)
        {
            HearTicker.Instance?.FlyReward(currency, reward.amount, from);
            return;
        }
        TextPool.Instance?.CreatePointPopup(from.Position, reward.amount);
        from.PunchScale(0.35f, 0.7f, 2);
    }

    public static HubCurrency? CurrencyOf(DataResource reward) => reward.dataTypeResource.type switch
    {
        RES_type.TICKET => HubCurrency.Ticket,
        RES_type.BUILDING_HAMMER => HubCurrency.Hammer,
        RES_type.STAR => HubCurrency.Star,
        _ => null,
    };
}
