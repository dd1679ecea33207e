namespace duzero.sdk;

/// <summary>Bits of the profile's fullFlagFor2vscl.</summary>
[Flags]
enum ExtraAds { AfterFull = 1, AfterGift = 2, CollapsibleBanners = 4 }
