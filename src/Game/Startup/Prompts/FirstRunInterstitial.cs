using duzero.sdk;

namespace Startup;

/// <summary>The ad that follows the first-run questions.</summary>
static class FirstRunInterstitial
{
    const string Placement = "full_chooseage";
    const int DefaultFlag = 3;

    public static void Preload()
    {
        if (ImageType() is { } type)
            AdsHelper.Instance!.loadFull4ThisTurn(Placement, isSplash: false, GameRes.LevelCommon(), type, ischecknumover: true, null);
    }

    public static void Show()
    {
        if (ImageType() is { } type)
        {
            AdsHelper.Instance!.showFull(Placement, GameRes.LevelCommon(), 0, type, 0, isWaitAd: false, isHideBtClose: false,
                ischecknumover: false, null, isCheckDeltaTime: false, isAllowShow2: false);
        }
    }

    /// <summary>Returns the image type, which is one less than the placement's flag, or null if the placement is disabled.</summary>
    static int? ImageType()
    {
        if (AdsHelper.Instance == null) return null;
        var flag = AdsHelper.Instance.getCfAdsPlacement(Placement, DefaultFlag)?.flagShow ?? DefaultFlag;
        return flag < 1 ? null : flag - 1;
    }
}
