using duzero.sdk;

// Rewards that packs give while this game is open.
public partial class DataManager
{
    /// <summary>Saves the rewards in one step, then shows them. The callback runs when they have been shown.</summary>
    void OnReceiveResource(ETypeReceiveGiftt typePopup, string location, Action? onClose, DataResource[] resources)
    {
        if (resources is not { Length: > 0 }) return;
        Prefs.Atomically(() =>
        {
            foreach (var resource in resources) Grant(resource, location);
        });
        if (location != "") LogEventHub.LogSourceSink(location, true, resources, null, -1);
        if (typePopup == ETypeReceiveGiftt.none) onClose?.Invoke();
        else UIManager.Instance!.ShowPopup<PopupReceiveGift>(onClose).VisualShowGift(typePopup, resources);
    }

    void Grant(DataResource resource, string location)
    {
        switch (resource.dataTypeResource.type)
        {
            case RES_type.GOLD: AddCoin(resource.amount, location, 0); break;
            case RES_type.TICKET: AddTicket(resource.amount, "", 0); break;
            case RES_type.BUILDING_HAMMER: AddHammer(resource.amount, "", 0); break;
            case RES_type.BOOSTER: BoosterStock.Change((EBoosterType)resource.dataTypeResource.id, resource.amount, location); break;
        }
    }
}
