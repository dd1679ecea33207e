using System.Globalization;

namespace duzero.sdk;

/// <summary>
/// An ad network as the scheduler sees it. After <see cref="AdsAwake"/> (on creation) and <see cref="InitAds"/> (once, by the
/// scheduler) it loads and shows ads by placement name. An accepted show (true) reports exactly one final state, AD_CLOSE or
/// AD_SHOW_FAIL. All states are reported through the main-thread queue, never from within the call. The default implementations
/// are for kinds of ads that a network doesn't serve.
/// </summary>
public abstract class AdsBase : Component
{
    public const string PLOpenDefault = "openad_default";
    public const string PLFullSplash = "full_splash";
    public const string PLFullResume = "full_resume";
    public const string PLBnDefault = "bn_default";
    public const string PLClDefault = "cl_default";
    public const string PLRectDefault = "rect_default";
    public const string PLNtDefault = "nt_default";
    public const string PLRectNtDefault = "rectnt_default";
    public const string PLFullDefault = "full_default";
    public const string PLFull2Default = "full_2_default";
    public const string PLGiftDefault = "gift_default";
    protected const float ReloadDelay = 2;

    public AdsHelper advhelper = null!;

    /// <summary>How many times a load request may go through all ids of a placement.</summary>
    public int toTryLoad = 1;

    /// <summary>The scheduler's code for this network.</summary>
    public int adsType;

    public string android_app_id = "";
    public string android_bn_id = "";
    public string android_bncl_id = "";
    public string android_native_id = "";
    public string android_native_full_id = "";
    public string android_full_id = "";
    public string android_gift_id = "";

    public string appId = "";
    public string bannerId = "";
    public string bannerCollapseId = "";
    public string nativeId = "";
    public string nativeFullId = "";
    public string fullId = "";
    public string giftId = "";
    public long timeLoadBN;
    public long timeLoadBNCollaspe;
    public long timeLoadBNRect;
    public int bnWidth;
    public int bnClWidth;
    public float bnRectWidth;
    public float rectntWith;
    public float rectntHeight;
    public float rectntdx;
    public float rectntdy;

    /// <summary>Whether the current app-open ad is the second ad of a sequence.</summary>
    public bool isOpenAd2;

    /// <summary>Whether the current full-screen native ad is the second ad of a sequence.</summary>
    public bool isFullNt2;

    /// <summary>Whether the current interstitial is the second ad of a sequence.</summary>
    public bool isFull2;

    public string fullAdNetwork = "";
    public string fullRwInterAdNetwork = "";
    public string fullRwRwAdNetwork = "";
    public string giftAdNetwork = "";
    public long timeLoadFull;
    public long timeLoadFullRwInter;
    public long timeLoadFullRwRw;
    public long timeLoadGift;
    public int tLoadGiftErr = 15;

    /// <summary>Whether the reward of the current ad has been earned; read when the ad closes.</summary>
    public bool isRewardCom;

    public OrderedDictionary<string, AdPlacementFull> dicPLOpenAd = [];
    public OrderedDictionary<string, AdPlacementBanner> dicPLBanner = [];
    public OrderedDictionary<string, AdPlacementBanner> dicPLCl = [];
    public OrderedDictionary<string, AdPlacementBanner> dicPLRect = [];
    public OrderedDictionary<string, AdPlacementNative> dicPLNative = [];
    public OrderedDictionary<string, AdPlacementNative> dicPLBnNt = [];
    public OrderedDictionary<string, AdPlacementNative> dicPLNativeCl = [];
    public OrderedDictionary<string, AdPlacementNative> dicPLRectNt = [];
    public OrderedDictionary<string, AdPlacementFull> dicPLNtFull = [];
    public OrderedDictionary<string, AdPlacementFull> dicPLNtIcFull = [];
    public OrderedDictionary<string, AdPlacementFull> dicPLFull = [];
    public OrderedDictionary<string, AdPlacementFull> dicPLFullRwInter = [];
    public OrderedDictionary<string, AdPlacementFull> dicPLFullRwRw = [];
    public OrderedDictionary<string, AdPlacementFull> dicPLGift = [];

    /// <summary>Set by the network when it can serve ads; until then, the scheduler skips it.</summary>
    public bool isEnable { get; set; }

    public int adsFullSubType { get; set; }

    protected override void OnCreate()
    {
        appId = android_app_id;
        bannerId = Prefs.GetString(IdKey("bn"), android_bn_id);
        bannerCollapseId = android_bncl_id;
        nativeId = android_native_id;
        nativeFullId = android_native_full_id;
        fullId = Prefs.GetString(IdKey("full"), android_full_id);
        giftId = Prefs.GetString(IdKey("gift"), android_gift_id);
        isEnable = false;
        adsFullSubType = adsType;
        AdsAwake();
    }

    public void setBannerId(string? adid) => SaveId("bn", adid, ref bannerId);
    public void setFullId(string? adid) => SaveId("full", adid, ref fullId);
    public void setGiftId(string? adid) => SaveId("gift", adid, ref giftId);
    public string getFullId() => fullId;
    public string getGiftId() => giftId;

    void SaveId(string kind, string? adid, ref string id)
    {
        if (adid is not { Length: >= 4 }) return;
        id = adid;
        Prefs.SetString(IdKey(kind), adid);
    }

    string IdKey(string kind) => $"mem_df{adsType}_{kind}_id";

    public abstract string getname();

    public virtual void tryLoadOpenAd(AdPlacementFull adpl) { }
    public virtual void loadOpenAd(string placement, AdCallBack? cb) => Refuse(cb);
    public virtual bool showOpenAd(string placement, float timeDelay, bool isShow2, bool isDelay, AdCallBack? cb) => false;

    public abstract void tryLoadBanner(AdPlacementBanner adpl);
    public abstract void loadBanner(string placement, AdCallBack? cb);
    public abstract bool showBanner(string placement, int pos, int width, int maxH, AdCallBack? cb, float dxCenter, bool highP);
    public abstract void hideBanner();
    public abstract void destroyBanner();

    public virtual void tryLoadCollapseBanner(AdPlacementBanner adpl) { }
    public virtual void loadCollapseBanner(string placement, AdCallBack? cb) { }
    public virtual bool showCollapseBanner(string placement, int pos, int width, int maxH, float dxCenter, AdCallBack? cb) => Refuse(cb);
    public virtual void hideCollapseBanner() { }
    public virtual void destroyCollapseBanner() { }

    public virtual void tryLoadRectBanner(AdPlacementBanner adpl) { }
    public virtual void loadRectBanner(string placement, AdCallBack? cb) { }
    public virtual bool showRectBanner(string placement, int pos, float width, int maxH, float dxCenter, float dyVertical,
        AdCallBack? cb) =>
        Refuse(cb);
    public virtual void hideRectBanner() { }
    public virtual void destroyRectBanner() { }

    public virtual void tryLoadBnNt(AdPlacementNative adpl) { }
    public virtual bool showBnNt(string placement, int pos, int width, int maxH, AdCallBack? cb, float dxCenter) => false;
    public virtual void loadBnNt(string placement, AdCallBack? cb) { }
    public virtual void hideBnNt() { }
    public virtual void destroyBnNt() { }

    public virtual void tryLoadRectNt(AdPlacementNative adpl) { }
    public virtual bool showRectNt(string placement, int pos, int orien, float width, float height, float dx, float dy, AdCallBack? cb) =>
        false;
    public virtual void loadRectNt(string placement, AdCallBack? cb) { }
    public virtual void hideRectNt() { }

    public virtual void tryLoadNative(AdPlacementNative adpl, int idxId, AdsNativeObject ad, AdCallBack? cb) { }
    public virtual void loadNative(string placement, AdsNativeObject ad, AdCallBack? cb) { }
    public virtual bool showNative(string placement, AdsNativeObject ad, bool isRefresh, AdCallBack? cb) => false;
    public virtual void freeNative(AdsNativeObject adsNative) { }
    public virtual void freeAllNative() { }

    public virtual void tryLoadNtCl(AdPlacementNative adpl, AdCallBack? cb) { }
    public virtual void loadNtCl(string placement, AdCallBack? cb) { }
    public virtual bool showNtCl(string placement, int pos, int width, float dxCenter, bool isHideBtClose, AdCallBack? cb) => false;
    public virtual void hideNtCl() { }

    public virtual void tryLoadNativeFull(AdPlacementFull adpl) { }
    public virtual void loadNativeFull(string placement, AdCallBack? cb) { }
    public virtual bool showNativeFull(string placement, float timeDelay, int timeNtDl, bool isHideBtClose, bool isShow2, int timeClose,
        bool isAutoCloseWhenClick, AdCallBack? cb) =>
        false;

    public virtual void tryLoadNativeIcFull(AdPlacementFull adpl) { }
    public virtual void loadNativeIcFull(string placement, AdCallBack? cb) { }
    public virtual bool showNativeIcFull(string placement, float timeDelay, int timeNtDl, bool isHideBtClose, bool isShow2, int timeClose,
        bool isAutoCloseWhenClick, AdCallBack? cb) =>
        false;

    public virtual string getFullNetName() => fullAdNetwork;

    /// <summary>Drops a loaded interstitial that didn't come from a high-priority id.</summary>
    public abstract void clearCurrFull(string placement);
    public abstract void tryLoadFull(AdPlacementFull adpl);
    public abstract void loadFull(string placement, AdCallBack? cb);
    public abstract bool showFull(string placement, float timeDelay, bool isShow2, AdCallBack? cb);

    public virtual string getFullRwInterNetName() => fullRwInterAdNetwork;
    public virtual void tryLoadFullRwInter(AdPlacementFull adpl) { }
    public virtual void loadFullRwInter(string placement, AdCallBack? cb) { }
    public virtual bool showFullRwInter(string placement, float timeDelay, bool isShow2, AdCallBack? cb) => false;

    public virtual string getFullRwRwNetName() => fullRwRwAdNetwork;
    public virtual void tryLoadFullRwRw(AdPlacementFull adpl) { }
    public virtual void loadFullRwRw(string placement, AdCallBack? cb) { }
    public virtual bool showFullRwRw(string placement, float timeDelay, bool isShow2, AdCallBack? cb) => false;

    public virtual string getGiftNetName() => giftAdNetwork;

    /// <summary>Drops a loaded rewarded ad that didn't come from a high-priority id.</summary>
    public abstract void clearCurrGift(string placement);
    public abstract void tryloadGift(AdPlacementFull adpl);
    public abstract void loadGift(string placement, AdCallBack? cb);
    public abstract bool showGift(string placement, float timeDelay, AdCallBack? cb);

    /// <summary>Builds the placement tables, starts the network and sets <see cref="isEnable"/>.</summary>
    public abstract void InitAds();

    /// <summary>Called at the end of the network's creation.</summary>
    public abstract void AdsAwake();

    // 0: nothing loaded, 1: loaded, 2: loaded from a high-priority id (only by networks that distinguish the two).
    public virtual int getOpenAdLoaded(string placement) => IsLoaded(getPlOpenAd(placement));
    public virtual int getNativeFullLoaded(string placement) => IsLoaded(getPlNtFull(placement, is4Show: true));
    public virtual int getNativeIcFullLoaded(string placement) => IsLoaded(getPlNtIcFull(placement, is4Show: true));
    public virtual int getFullLoaded(string placement) => IsLoaded(getPlFull(placement, is4Show: true));
    public virtual int getFullRwInterLoaded(string placement) => IsLoaded(getPlFullRwInter(placement, is4Show: true));
    public virtual int getFullRwRwLoaded(string placement) => IsLoaded(getPlFullRwRw(placement, is4Show: true));
    public virtual int getGiftLoaded(string placement) => IsLoaded(getPlGift(placement));

    static int IsLoaded(AdPlacementFull? adpl) => adpl is { isloaded: true } ? 1 : 0;

    protected static void Refuse(AdPlacementBase adpl)
    {
        var cb = adpl.cbLoad;
        adpl.cbLoad = null;
        Refuse(cb);
    }

    protected static bool Refuse(AdCallBack? cb)
    {
        Notify(cb, AD_State.AD_LOAD_FAIL);
        return false;
    }

    /// <summary>Queues a callback, so that it runs only after the call, when all state is up to date.</summary>
    internal static void Notify(AdCallBack? cb, AD_State state)
    {
        if (cb != null) AdsProcessCB.Instance().Enqueue(() => cb(state));
    }

    /// <summary>
    /// Adds an entry "names,priority index,ids", with names and ids separated by ';'. If <paramref name="isReplaceIds"/> is
    /// true, the ids go before those that a placement already has; otherwise, new ones are appended.
    /// A malformed priority throws, and the caller skips the rest of the list.
    /// </summary>
    public void addAdPlacement<T>(OrderedDictionary<string, T> dic, string data, bool isReplaceIds) where T : AdPlacementBase, new()
    {
        var fields = data.Split(',');
        if (fields.Length != 3 || fields[2].Length < 6) return;
        foreach (var name in fields[0].Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            if (name.Length < 3) continue;
            var waterfall = GetOrAdd(dic, name).adECPM;
            waterfall.idxHighPriority = int.Parse(fields[1], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture);
            if (isReplaceIds) Prepend(waterfall, fields[2]);
            else waterfall.listFromDstring(fields[2]);
        }
    }

    /// <summary>Sets the ids of a kind's only placement and marks it as not loaded. Pending callbacks are kept.</summary>
    protected static void SetOnlyPlacement<T>(OrderedDictionary<string, T> dic, string name, string ids) where T : AdPlacementBase, new()
    {
        var record = GetOrAdd(dic, name);
        record.isloaded = false;
        var old = record.adECPM.list;
        record.adECPM = new AdECPMs();
        record.adECPM.listFromDstring(ids);
        // The plug-in keeps the ads that it has loaded for unchanged ids.
        foreach (var item in record.adECPM.list) item.isLoaded = old.Exists(oldItem => oldItem.adsId == item.adsId && oldItem.isLoaded);
    }

    /// <summary>Returns the record of a placement, after creating it if there is none.</summary>
    internal static T GetOrAdd<T>(OrderedDictionary<string, T> dic, string name) where T : AdPlacementBase, new()
    {
        if (dic.TryGetValue(name, out var existing)) return existing;
        var record = new T { placement = name };
        dic[name] = record;
        return record;
    }

    static void Prepend(AdECPMs waterfall, string ids)
    {
        var old = waterfall.list;
        waterfall.list = [];
        waterfall.idxCurrEcpm = 0;
        waterfall.listFromDstring(ids);
        waterfall.MergeFrom(old);
    }

    public AdPlacementFull? getPlOpenAd(string placement)
    {
        var name = placement.Replace("full_", "openad_", StringComparison.Ordinal);
        return Find(dicPLOpenAd, name.WithPrefix("openad_"), PLOpenDefault);
    }

    /// <summary>Finds a placement by type: 0 is the plain banner, 1 the collapsible one, any other the rectangle.</summary>
    public AdPlacementBanner? getPlBanner(string placement, int type) => type switch
    {
        0 => Find(dicPLBanner, placement, PLBnDefault),
        1 => Find(dicPLCl, placement, PLClDefault),
        _ => Find(dicPLRect, placement, PLRectDefault),
    };

    public AdPlacementNative? getPlBnNt(string placement) => Find(dicPLBnNt, placement, PLBnDefault);
    public AdPlacementNative? getPlNt(string placement) => Find(dicPLNative, placement, PLNtDefault);
    public AdPlacementNative? getPlNtCl(string placement) => Find(dicPLNativeCl, placement, PLClDefault);
    public AdPlacementNative? getPlRectNt(string placement) => Find(dicPLRectNt, placement, PLRectNtDefault);
    public AdPlacementFull? getPlGift(string placement) => Find(dicPLGift, placement, PLGiftDefault);

    public AdPlacementFull? getPlNtFull(string placement, bool is4Show) => FindFull(dicPLNtFull, placement.WithPrefix("full_"), is4Show);
    public AdPlacementFull? getPlNtIcFull(string placement, bool is4Show) =>
        FindFull(dicPLNtIcFull, placement.WithPrefix("full_"), is4Show);
    public AdPlacementFull? getPlFull(string placement, bool is4Show) => FindFull(dicPLFull, placement, is4Show);
    public AdPlacementFull? getPlFullRwInter(string placement, bool is4Show) => FindFull(dicPLFullRwInter, placement, is4Show);
    public AdPlacementFull? getPlFullRwRw(string placement, bool is4Show) => FindFull(dicPLFullRwRw, placement, is4Show);

    static T? Find<T>(OrderedDictionary<string, T> dic, string name, string fallback) where T : class =>
        dic.GetValueOrDefault(name) ?? dic.GetValueOrDefault(fallback);

    static AdPlacementFull? FindFull(OrderedDictionary<string, AdPlacementFull> dic, string name, bool is4Show)
    {
        var found = dic.GetValueOrDefault(name);
        if (found == null && name.StartsWith("full_2_", StringComparison.Ordinal)) found = dic.GetValueOrDefault(PLFull2Default);
        found ??= dic.GetValueOrDefault(PLFullDefault);
        if (!is4Show || found is { isloaded: true }) return found;

        // Any other loaded ad of the kind can be shown instead; the last one in the table is used.
        return dic.Values.LastOrDefault(static record => record.isloaded) ?? found;
    }

    /// <summary>Loads the next interstitial. Called by the network whenever one ends.</summary>
    public void onFullClose(string placement)
    {
        var next = advhelper.isFullLoadWhenClose && placement != PLFullSplash ? placement : PLFullDefault;
        AdsProcessCB.Instance().Enqueue(LoadNext, ReloadDelay);

        void LoadNext() => advhelper.loadFull4ThisTurn(next, isSplash: false, advhelper.levelCurr4Full, 0, ischecknumover: false, null);
    }

    /// <summary>Loads the next rewarded ad. Called by the network whenever one ends.</summary>
    public void onGiftClose(string placement)
    {
        if (!advhelper.isGiftLoadWhenClose) return;
        AdsProcessCB.Instance().Enqueue(() => advhelper.loadGift4ThisTurn(placement, advhelper.levelCurr4Gift, null), ReloadDelay);
    }
}
