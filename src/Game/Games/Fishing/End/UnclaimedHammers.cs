using PimbrelMain;

namespace Fishing;

/// <summary>The hammers of a round until they are claimed. A game that ends before gives them to the player all the same.</summary>
static class UnclaimedHammers
{
    const string Key = "FishingUnclaimed";

    public static void Note(int hammers) => Prefs.SetInt(Key, hammers);

    /// <summary>Pays them out, or another number in their place, in one step.</summary>
    public static void Bank(int? instead = null)
    {
        if (!Prefs.Has(Key)) return;
        Prefs.Together(() =>
        {
            Manager.Instance.Add(HubCurrency.Hammer, instead ?? Prefs.GetInt(Key));
            Prefs.Delete(Key);
        });
    }
}
