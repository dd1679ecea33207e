using duzero.sdk;

// Rewards that packs give while this game is open.
public partial class DataManager
{
    /// <summary>Saves the rewards in one step, then shows them. The callback runs when they have been shown.</summary>
    void OnReceiveResource(ETypeReceiveGiftt typePopup, string where, Action? onClose, DataResource[] resources)
    {
        if (resources is not { Length: > 0 }) return;
        Prefs.Together(() =>
        {
            foreach (var resource in resources) Grant(resource, where);
        });
        if (where != "") LogEventHub.LogSourceSink(where, true, resources, null, -1);
        if (typePopup == ETypeReceiveGiftt.none) onClose?.Invoke();
        else UIManager.Instance!.ShowPopup<PopupReceiveGift>(onClose).VisualShowGift(typePopup, resources);
    }

    void Grant(DataResource resource, string where)
    {
        switch (resource.dataTypeResource.type)
        {
            case RES_type.GOLD: AddCoin(resource.amount, where, 0); break;
            case RES_type.TICKET: AddTicket(resource.amount, "", 0); break;
            case RES_type.BUILDING_HAMMER: AddHammer(resource.amount, "", 0); break;
            case RES_type.BOOSTER: BoosterStock.Change((EBoosterType)resource.dataTypeResource.id, resource.amount, where); break;
        }
    }
}
