using duzero.sdk;
using Hub;

namespace Merge;

/// <summary>How many boosters of each type the player has; everyone starts with one.</summary>
public static class BoosterStock
{
    public static DataTypeResource KeyOf(EBoosterType type) => new(RES_type.BOOSTER, (int)type);

    /// <summary>Returns one booster of a type, for analytics.</summary>
    public static DataResource[] One(EBoosterType type) => [new(KeyOf(type), 1)];

    public static int GetAmount(EBoosterType type) => GameRes.GetRes(KeyOf(type), HubRewards.InitialBoosters);

    public static void Change(EBoosterType type, int amount, string reason)
    {
        // The first read stores the initial amount, which the change then adds to.
        GetAmount(type);
        GameRes.AddRes(KeyOf(type), amount, reason, isLog: true);
    }

    /// <summary>Returns the preference key that marks a booster's introduction as shown or no longer needed.</summary>
    public static string IntroductionKey(EBoosterType type) => $"HasShownUnlockBooster_Level{type}";
}
