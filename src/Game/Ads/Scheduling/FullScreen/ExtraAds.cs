namespace duzero.sdk;

/// <summary>
/// What <see cref="ObjectAdsCf.fullFlagFor2vscl"/> allows: a second ad after an interstitial or a rewarded ad, and collapsible banners.
/// </summary>
[Flags]
enum ExtraAds { AfterFull = 1, AfterGift = 2, CollapsibleBanners = 4 }
