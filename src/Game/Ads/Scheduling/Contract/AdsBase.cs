namespace duzero.sdk;

/// <summary>
/// An ad network as the scheduler sees it. After <see cref="AdsAwake"/> (on creation) and <see cref="InitAds"/> (once, by the
/// scheduler) it loads and shows ads by placement name. An accepted show (true) reports exactly one final state, AD_CLOSE or
/// AD_SHOW_FAIL. All states are reported through the main-thread queue, never from within the call.
/// </summary>
public abstract partial class AdsBase : Component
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

    /// <summary>Set by the network when it can serve ads; until then, the scheduler skips it.</summary>
    public bool isEnable { get; set; }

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

    /// <summary>Whether the current ad of that kind is the second one of a sequence.</summary>
    public bool isOpenAd2;
    public bool isFullNt2;
    public bool isFull2;

    public string fullAdNetwork = "";
    public string fullRwInterAdNetwork = "";
    public string fullRwRwAdNetwork = "";
    public string giftAdNetwork = "";
    public long timeLoadFull;
    public long timeLoadFullRwInter;
    public long timeLoadFullRwRw;
    public long timeLoadGift;
    public int adsFullSubType { get; set; }
    public int tLoadGiftErr = 15;

    /// <summary>Whether the reward of the current ad has been earned; read when the ad closes.</summary>
    public bool isRewardCom;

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
}
