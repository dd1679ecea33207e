using master;

/// <summary>Which summer packs were bought and seen. Nothing in the game uses this.</summary>
public sealed class DataPackSummer
{
    public long id, timeStart;
    public List<WrapDataPackSummer> data = [];

    public bool IsActivePack(PackType packType) => data.Exists(pack => pack.packType == packType && pack.purchase > 0);
    public void AddPurchase(PackType packType) => EntryOf(packType).purchase++;
    public void ViewPack(PackType packType) => EntryOf(packType).hasViewPack = true;

    WrapDataPackSummer EntryOf(PackType packType)
    {
        var entry = data.Find(pack => pack.packType == packType);
        if (entry == null)
        {
            entry = new() { packType = packType };
            data.Add(entry);
        }
        return entry;
    }

    public sealed class WrapDataPackSummer
    {
        public PackType packType;
        public int purchase;
        public bool hasViewPack;
    }
}
