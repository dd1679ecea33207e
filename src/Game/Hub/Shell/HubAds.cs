using duzero.sdk;

namespace Hub;

/// <summary>The hub's requests to the ad service; they do nothing if there is no ad service.</summary>
public static class HubAds
{
    /// <summary>The rewarded ads that the games offer.</summary>
    static readonly string[] gamePlacements = ["X2HeartFishing", "revive", "adsBonus", "buy_booster", "X2HammerPomzig"];

    static AdsHelper? Ads => AdsHelper.Instance;

    public static void PreloadGifts(params ReadOnlySpan<string> placements)
    {
        foreach (var placement in placements) Ads?.loadGift4ThisTurn(placement, GameRes.LevelCommon(), null);
    }

    public static void PreloadGameGifts() => PreloadGifts(gamePlacements);

    /// <summary>Preloads the expanding ads of the win and lose screens, and the hub's own for the return from a game.</summary>
    public static void PreloadEndScreens()
    {
        Ads?.loadNativeCl4NextShow("cl_default");
        Ads?.loadNativeCl4NextShow("cl_win_lose1");
        Ads?.loadNativeCl4NextShow("cl_win_lose2");
    }
}
