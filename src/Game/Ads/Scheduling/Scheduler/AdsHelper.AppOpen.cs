namespace duzero.sdk;

public sealed partial class AdsHelper
{
    /// <summary>Whether an app-open ad is due; for the first one after the start its mode, 0 for none.</summary>
    public int isShowOpenAds(bool isShowFirst)
    {
        if (isRemoveAds(0) || currConfig.OpenAdShowat <= 0 || Sessions < currConfig.OpenAdShowat) return 0;
        if (PlaySeconds < currConfig.OpenAdTimeShowStart || GameRes.LevelCommon() < currConfig.OpenadLvshow) return 0;
        return isShowFirst ? Math.Max(0, currConfig.OpenAdIsShowFirstOpen) : 1;
    }
}
