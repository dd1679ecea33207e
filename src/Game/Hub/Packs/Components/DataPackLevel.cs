using master;
using time;

namespace Snarvel;

/// <summary>The level packs, each with its own time window. Nothing in the game uses this.</summary>
public sealed class DataPackLevel
{
    public List<WrapDataPackLevel> data = [];

    /// <summary>The first pack that can be bought now.</summary>
    public WrapDataPackLevel? currentPack => data.Find(static pack => pack.IsActive(MGTime.Clock()));

    public void AddPurchase(PackType packType) => EntryOf(packType).purchase++;
    public void ViewPack(PackType packType) => EntryOf(packType).hasViewPack = true;

    public void AddPackWait(PackType packType, int timeActive)
    {
        var pack = EntryOf(packType);
        pack.isWait = true;
        pack.timeActive = timeActive;
    }

    public void SetCurrentPack(PackType packType, long curTime, int timeActive)
    {
        var pack = EntryOf(packType);
        pack.isWait = false;
        pack.timeActive = timeActive;
        pack.startTime = curTime;
    }

    public void SetShowPackOnBackMenu(PackType packType)
    {
        if (data.Find(pack => pack.packType == packType) is { } pack) pack.hasShowOnBackMenu = true;
    }

    WrapDataPackLevel EntryOf(PackType packType)
    {
        var entry = data.Find(pack => pack.packType == packType);
        if (entry == null)
        {
            entry = new() { packType = packType };
            data.Add(entry);
        }
        return entry;
    }

    public sealed class WrapDataPackLevel
    {
        public PackType packType;

        /// <summary>Unix milliseconds; 0: not started.</summary>
        public long startTime;

        /// <summary>Hours.</summary>
        public int timeActive;
        public int purchase;
        public bool hasShowOnBackMenu, hasViewPack, isWait;

        public bool IsActive(long curTime) =>
            startTime > 0 && curTime >= startTime && purchase <= 0 && curTime <= startTime + timeActive * MGTime.Hour;
    }
}
