using Myapi;
using time;

namespace duzero.sdk;

// Daily rewards of daily packs and subscriptions, granted when the game starts. Days are counted by a server's time, so that players gain
// nothing by changing their clock. Missed days aren't made up for.
public sealed partial class InappHelper
{
    const int MaxTries = 4;
    const float RetryInterval = 60;

    int countTryCheckFakeSub;

    internal bool IsRequestingTime { get; private set; }

    /// <summary>Converts a UTC time to days since 1970.</summary>
    static int DayOf(DateTime date) => (int)((date - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerDay);

    void StartDailyCheck()
    {
        countTryCheckFakeSub = 0;
        checkTime4FakeSub();
    }

    void checkTime4FakeSub()
    {
        Log.Info("mysdk: IAP checkTime4FakeSub");
        countTryCheckFakeSub++;
        if (!RunningPacks().Any() && _handleSub.listSubs.Count == 0) return;
        if (SDKManager.Instance is { timeOnline: >= 1 } manager)
        {
            CheckDay(manager.timeOnline);
            return;
        }
        if (IsRequestingTime || ApiManager.Instance is not { } backend) return;
        IsRequestingTime = true;
        backend.getTimeOnline(OnTimeReceived, 0);
    }

    void OnTimeReceived(bool isAvailable, long milliseconds)
    {
        IsRequestingTime = false;
        if (!isAvailable)
        {
            if (countTryCheckFakeSub < MaxTries) After(RetryInterval, checkTime4FakeSub, unscaled: true);
            return;
        }

        var minutes = (int)(milliseconds / MGTime.Minute);
        if (SDKManager.Instance is { } manager)
        {
            manager.timeOnline = minutes;
            manager.timeWhenGetOnline = (int)(GameHelper.CurrentTimeMilisReal() / MGTime.Minute);
        }
        CheckDay(minutes);
    }

    void CheckDay(int minutes)
    {
        checkFakeSub(DayOf(SdkUtil.timeStamp2DateTime(minutes * 60L)));
        _handleSub.handleDailySub(minutes * 60L);
    }

    IEnumerable<PkgObject> RunningPacks() =>
        listCurr.listWithId.Values.Where(static pack => pack is { IsDailyPack: true, dayPurchased: > 0 });

    void checkFakeSub(int today)
    {
        foreach (var pack in RunningPacks().ToList())
        {
            var day = today - pack.dayPurchased;
            if (day >= pack.periodSub)
            {
                Log.Info($"mysdk: IAP checkFakeSub pack:{pack.id} daybuy={pack.dayPurchased} out of date");
                pack.dayPurchased = 0;
                DailyPack.Save(pack);
            }
            else if (pack.dayRcvFakeSub >= today)
            {
                Log.Info($"mysdk: IAP checkFakeSub pack:{pack.id} daybuy={pack.dayPurchased} dayrcv={pack.dayRcvFakeSub} has rcv");
            }
            else
            {
                Log.Info($"mysdk: IAP checkFakeSub pack:{pack.id} daybuy={pack.dayPurchased} rcv day={day}");
                GrantDailyReward(pack, today);
            }
        }
    }

    void StartPack(PkgObject pack)
    {
        pack.dayPurchased = DayOf(mPurchaseDate);
        pack.countRcvDaily = 0;
        GrantDailyReward(pack, pack.dayPurchased);
    }

    void GrantDailyReward(PkgObject pack, int today) => Prefs.Atomically(() =>
    {
        pack.dayRcvFakeSub = today;
        pack.countRcvDaily++;
        DailyPack.Save(pack);
        StoreGoods.Grant(pack.rcv.Goods);
        AnnounceReward(FakeSubDailyCallback, pack.id, today - pack.dayPurchased + 1);
    });

    /// <summary>Grants the reward for one day of a subscription; it is saved together with the record of that day.</summary>
    public void handleSub(string id, int dayRcv)
    {
        Log.Info($"mysdk: IAP handleSub skuid={id} dayRcv={dayRcv}");
        if (Entry(id) is not { } entry) return;
        StoreGoods.Grant(entry.rcv.Goods);
        AdsHelper.setRemoveAds(entry.rcv.removeads, 0, 0);
        AnnounceReward(SubCallback, id, dayRcv);
    }

    // Listeners are called once everything has been saved.
    void AnnounceReward(Action<string, int>? listeners, string id, int day)
    {
        QueueDelivery(id, day);
        if (listeners != null) MainThread.Post(() => listeners(id, day));
    }

    /// <summary>Returns the day on which a daily pack was bought, or 0 if it isn't running.</summary>
    public int GetPurchaseDate(string id) => Entry(id)?.dayPurchased ?? 0;

    public bool BuySubscription(string id, string where, Action<PurchaseCallback>? cb) => BuyPackage(id, where, cb);
    public bool isExpireSub(string id) => Entry(id) is not { typeInapp: Platform.ProductType.Subscription } || _handleSub.isExpired(id);
}
