namespace Simulator;

/// <summary>A kind of ad: the plug-ins' number for it, its name in the script, and what it looks like.</summary>
public sealed record AdKind(int Code, string Name, AdLook Look, bool PaysReward = false)
{
    public static readonly AdKind
        Banner = new(0, "banner", AdLook.Strip),
        Collapsible = new(1, "banner_collapse", AdLook.Collapsible),
        Rectangle = new(2, "banner_rect", AdLook.Rectangle),
        NativeFull = new(3, "native_full", AdLook.Card),
        Interstitial = new(4, "interstitial", AdLook.Poster),
        Rewarded = new(5, "rewarded", AdLook.Poster, PaysReward: true),
        NativeCollapse = new(6, "native_collapse", AdLook.Closable),
        OpenAd = new(7, "openad", AdLook.Poster),
        BannerNative = new(10, "native_banner", AdLook.Strip),
        RewardedInterstitial = new(11, "rewarded_interstitial", AdLook.Poster, PaysReward: true),
        RewardedInterstitialAsRewarded = new(12, "rewarded_interstitial_rw", AdLook.Poster, PaysReward: true),
        NativeRectangle = new(13, "native_rect", AdLook.Rectangle),
        NativeIconFull = new(30, "native_icon_full", AdLook.Card);
}
