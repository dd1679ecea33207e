using static duzero.sdk.AdCode;

namespace duzero.sdk;

/// <summary>A kind of full-screen ad: how a network loads it, reports that it is loaded, names its source and shows it.</summary>
sealed record AdFormat(
    Action<AdsBase, string, AdCallBack?> Load,
    Func<AdsBase, string, int> Loaded,
    Func<AdsBase, string> NetworkName,
    Func<AdsBase, AdShow, AdCallBack, bool> Show)
{
    public static readonly AdFormat Interstitial = new(
        (ads, placement, cb) => ads.loadFull(placement, cb),
        (ads, placement) => ads.getFullLoaded(placement),
        ads => ads.getFullNetName(),
        (ads, show, cb) => ads.showFull(show.Placement, show.Delay, show.IsSecond, cb));

    public static readonly AdFormat NativeFull = new(
        (ads, placement, cb) => ads.loadNativeFull(placement, cb),
        (ads, placement) => ads.getNativeFullLoaded(placement),
        ads => ads.getFullNetName(),
        (ads, show, cb) => ads.showNativeFull(show.Placement, show.Wait, show.HoldMs, show.HideClose, show.IsSecond, show.CloseAfter,
            show.CloseOnClick, cb));

    public static readonly AdFormat NativeIconFull = new(
        (ads, placement, cb) => ads.loadNativeIcFull(placement, cb),
        (ads, placement) => ads.getNativeIcFullLoaded(placement),
        ads => ads.getFullNetName(),
        (ads, show, cb) => ads.showNativeIcFull(show.Placement, show.Wait, show.HoldMs, show.HideClose, show.IsSecond, show.CloseAfter,
            show.CloseOnClick, cb));

    public static readonly AdFormat RewardedInterstitial = new(
        (ads, placement, cb) => ads.loadFullRwInter(placement, cb),
        (ads, placement) => ads.getFullRwInterLoaded(placement),
        ads => ads.getFullRwInterNetName(),
        (ads, show, cb) => ads.showFullRwInter(show.Placement, show.Delay, show.IsSecond, cb));

    public static readonly AdFormat RewardedAsInterstitial = new(
        (ads, placement, cb) => ads.loadFullRwRw(placement, cb),
        (ads, placement) => ads.getFullRwRwLoaded(placement),
        ads => ads.getFullRwRwNetName(),
        (ads, show, cb) => ads.showFullRwRw(show.Placement, show.Delay, show.IsSecond, cb));

    public static readonly AdFormat Rewarded = new(
        (ads, placement, cb) => ads.loadGift(placement, cb),
        (ads, placement) => ads.getGiftLoaded(placement),
        ads => ads.getGiftNetName(),
        (ads, show, cb) => ads.showGift(show.Placement, show.Delay, cb));

    public static readonly AdFormat OpenAd = new(
        (ads, placement, cb) => ads.loadOpenAd(placement, cb),
        (ads, placement) => ads.getOpenAdLoaded(placement),
        ads => ads.getFullNetName(),
        (ads, show, cb) => ads.showOpenAd(show.Placement, show.Delay, show.IsSecond, isDelay: true, cb));

    public static AdFormat Native(bool withIcon) => withIcon ? NativeIconFull : NativeFull;

    /// <summary>Returns the kind of ad that a code stands for in the orders of interstitials.</summary>
    public static AdFormat ForInterstitial(int code, bool iconNatives) => code switch
    {
        AdMobNative => Native(iconNatives),
        MaxNative or MetaNative or MetaNativeAlias => NativeFull,
        AdMobRewardedInterstitial => RewardedInterstitial,
        AdMobRewarded => RewardedAsInterstitial,
        LevelPlayRewarded or MaxRewarded => Rewarded,
        _ => Interstitial,
    };

    /// <summary>Returns the kind of ad that a code stands for in the orders of second ads, or null if it isn't allowed there.</summary>
    public static AdFormat? ForSecondAd(int code, bool iconNatives) => code switch
    {
        LowFloor => Interstitial,
        AdMobNative => Native(iconNatives),
        AdMobOpenAd or MaxOpenAd => OpenAd,
        MaxNative or MetaNative or MetaNativeAlias => NativeFull,
        _ => null,
    };
}
