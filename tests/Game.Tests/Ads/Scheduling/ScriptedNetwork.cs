using duzero.sdk;

namespace Game.Tests;

/// <summary>An ad network scripted by a test: which kinds are loaded, and what a show reports and when.</summary>
sealed class ScriptedNetwork : AdsBase
{
    public static readonly (float, AD_State)[] Watched = [(0.1f, AD_State.AD_SHOW), (3, AD_State.AD_CLOSE)];

    /// <summary>
    /// Kinds that have an ad loaded: "full", "gift", "native", "icon", "rwinter", "rwrw", "open"; and for banners "bn", "cl",
    /// "ntcl", "rect".
    /// </summary>
    public readonly HashSet<string> Ready = [];

    /// <summary>Kinds that can be loaded.</summary>
    public readonly HashSet<string> Fill = [];

    /// <summary>Every call, as "load full full_default" or "show gift gift_revive".</summary>
    public readonly List<string> Calls = [];

    /// <summary>What a show reports: seconds after the call, and the state; AD_NONE closes the ad without a callback.</summary>
    public readonly Dictionary<string, (float After, AD_State State)[]> Answers = [];

    public override string getname() => "scripted";
    public override void AdsAwake() => isEnable = true;
    public override void InitAds() => isEnable = true;

    public override void loadFull(string placement, AdCallBack? cb) => Load("full", placement, cb);
    public override void loadGift(string placement, AdCallBack? cb) => Load("gift", placement, cb);
    public override void loadNativeFull(string placement, AdCallBack? cb) => Load("native", placement, cb);
    public override void loadNativeIcFull(string placement, AdCallBack? cb) => Load("icon", placement, cb);
    public override void loadFullRwInter(string placement, AdCallBack? cb) => Load("rwinter", placement, cb);
    public override void loadFullRwRw(string placement, AdCallBack? cb) => Load("rwrw", placement, cb);
    public override void loadOpenAd(string placement, AdCallBack? cb) => Load("open", placement, cb);
    public override void loadBanner(string placement, AdCallBack? cb) => Load("bn", placement, cb);
    public override void loadNtCl(string placement, AdCallBack? cb) => Load("ntcl", placement, cb);

    public override int getFullLoaded(string placement) => IsReady("full");
    public override int getGiftLoaded(string placement) => IsReady("gift");
    public override int getNativeFullLoaded(string placement) => IsReady("native");
    public override int getNativeIcFullLoaded(string placement) => IsReady("icon");
    public override int getFullRwInterLoaded(string placement) => IsReady("rwinter");
    public override int getFullRwRwLoaded(string placement) => IsReady("rwrw");
    public override int getOpenAdLoaded(string placement) => IsReady("open");

    public override bool showFull(string placement, float timeDelay, bool isShow2, AdCallBack? cb) => Show("full", placement, cb);
    public override bool showGift(string placement, float timeDelay, AdCallBack? cb) => Show("gift", placement, cb);
    public override bool showNativeFull(string placement, float timeDelay, int timeNtDl, bool isHideBtClose, bool isShow2, int timeClose,
        bool isAutoCloseWhenClick, AdCallBack? cb) =>
        Show("native", placement, cb);
    public override bool showNativeIcFull(string placement, float timeDelay, int timeNtDl, bool isHideBtClose, bool isShow2, int timeClose,
        bool isAutoCloseWhenClick, AdCallBack? cb) =>
        Show("icon", placement, cb);
    public override bool showFullRwInter(string placement, float timeDelay, bool isShow2, AdCallBack? cb) => Show("rwinter", placement, cb);
    public override bool showFullRwRw(string placement, float timeDelay, bool isShow2, AdCallBack? cb) => Show("rwrw", placement, cb);
    public override bool showOpenAd(string placement, float timeDelay, bool isShow2, bool isDelay, AdCallBack? cb) =>
        Show("open", placement, cb);
    public override bool showBanner(string placement, int pos, int width, int maxH, AdCallBack? cb, float dxCenter, bool highP) =>
        Show("bn", placement, cb);
    public override bool showNtCl(string placement, int pos, int width, float dxCenter, bool isHideBtClose, AdCallBack? cb) =>
        Show("ntcl", placement, cb);
    public override bool showCollapseBanner(string placement, int pos, int width, int maxH, float dxCenter, AdCallBack? cb) =>
        Show("cl", placement, cb);
    public override bool showRectBanner(string placement, int pos, float width, int maxH, float dxCenter, float dyVertical,
        AdCallBack? cb) =>
        Show("rect", placement, cb);

    public override void hideBanner() => Calls.Add("hide bn");
    public override void hideNtCl() => Calls.Add("hide ntcl");
    public override void hideRectBanner() => Calls.Add("hide rect");
    public override void destroyBanner() => Calls.Add("destroy bn");

    public override void tryLoadBanner(AdPlacementBanner adpl) { }
    public override void tryLoadFull(AdPlacementFull adpl) { }
    public override void tryloadGift(AdPlacementFull adpl) { }
    public override void clearCurrFull(string placement) { }
    public override void clearCurrGift(string placement) { }

    int IsReady(string kind) => Ready.Contains(kind) ? 1 : 0;

    void Load(string kind, string placement, AdCallBack? cb)
    {
        Calls.Add($"load {kind} {placement}");
        var filled = Fill.Contains(kind);
        AdsProcessCB.Instance().Enqueue(() =>
        {
            if (filled) Ready.Add(kind);
            cb?.Invoke(filled ? AD_State.AD_LOAD_OK : AD_State.AD_LOAD_FAIL);
        }, 0.1f);
    }

    bool Show(string kind, string placement, AdCallBack? cb)
    {
        if (!Ready.Remove(kind)) return false;
        Calls.Add($"show {kind} {placement}");
        foreach (var (after, state) in Answers.GetValueOrDefault(kind, Watched))
            AdsProcessCB.Instance().Enqueue(() => Answer(state, cb), after);
        return true;
    }

    static void Answer(AD_State state, AdCallBack? cb)
    {
        if (state == AD_State.AD_SHOW) MainLoop.Suspend();
        if (state is AD_State.AD_CLOSE or AD_State.AD_NONE) MainLoop.Resume();
        if (state != AD_State.AD_NONE) cb?.Invoke(state);
    }
}
