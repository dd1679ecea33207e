using duzero.sdk;

/// <summary>The advertisement that follows the first-run questions.</summary>
static class FirstRunInterstitial
{
    const string Placement = "full_chooseage";
    const int UsualFlag = 3;

    public static void Preload()
    {
        if (PictureType() is { } type) AdsHelper.Instance!.loadFull4ThisTurn(Placement, false, GameRes.LevelCommon(), type, true, null);
    }

    public static void Show()
    {
        if (PictureType() is { } type)
            AdsHelper.Instance!.showFull(Placement, GameRes.LevelCommon(), 0, type, 0, false, false, false, null, false, false);
    }

    /// <summary>Returns null if the placement is disabled.</summary>
    static int? PictureType()
    {
        if (!AdsHelper.Instance.Exists()) return null;
        var flag = AdsHelper.Instance.getCfAdsPlacement(Placement, UsualFlag)?.flagShow ?? UsualFlag;
        return flag < 1 ? null : flag - 1;
    }
}
