namespace Simulator;

/// <summary>A kind of ad: the plug-ins' number for it, its name in the script, and what it looks like.</summary>
public sealed record AdKind(int Code, string Name, AdStyle Style, bool PaysReward = false)
{
    public static readonly AdKind
        Banner = new(0, "banner", AdStyle.Strip),
        Collapsible = new(1, "banner_collapse", AdStyle.Collapsible),
        Rectangle = new(2, "banner_rect", AdStyle.Rectangle),
        NativeFull = new(3, "native_full", AdStyle.Card),
        Interstitial = new(4, "interstitial", AdStyle.Poster),
        Rewarded = new(5, "rewarded", AdStyle.Poster, PaysReward: true),
        NativeCollapse = new(6, "native_collapse", AdStyle.Closable),
        OpenAd = new(7, "openad", AdStyle.Poster),
        BannerNative = new(10, "native_banner", AdStyle.Strip),
        RewardedInterstitial = new(11, "rewarded_interstitial", AdStyle.Poster, PaysReward: true),
        RewardedAsInterstitial = new(12, "rewarded_interstitial_rw", AdStyle.Poster, PaysReward: true),
        NativeRectangle = new(13, "native_rect", AdStyle.Rectangle),
        NativeIconFull = new(30, "native_icon_full", AdStyle.Card);
}
