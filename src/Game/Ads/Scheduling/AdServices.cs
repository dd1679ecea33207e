using duzero.sdk;

/// <summary>Puts the ad layer together: the scheduler, its networks, and what hears the phone.</summary>
static class AdServices
{
    const int WaitOrder = 530;

    public static void Add(SceneObject services)
    {
        var scheduler = services.Service<AdsHelper>(ads =>
        {
            ads.OpenAdIdAndroid = AdIdsConfig.AppOpenAd;
            ads.isGiftLoadStart = ads.isGiftLoadWhenClose = true;
        });
        services.Service<AdsAdmobMyBridge>();
        services.Service<AdsAdmobMyLowBridge>();
        scheduler.adsAdmobMy = services.Service<AdsAdmobMy>(a => a.advhelper = scheduler);
        scheduler.adsAdmobMyLower = services.Service<AdsAdmobMyLow>(a => (a.advhelper, a.adsType) = (scheduler, AdsHelper.LowFloor));
        services.Service<GameAdsHelperBridge>();
        BaseAdAudio[] audio = [services.Service<OdeeoAd>(), services.Service<AudiomobAd>()];
        services.Service<AdAudioHelper>(a => a.listAdRes = [.. audio]);
        BaseAdCanvas[] boards = [services.Service<GadsmeHelper>(), services.Service<AdvertyHelper>(), services.Service<BidstackHelper>(), services.Service<GoogleHelper>(), services.Service<AdInMoHelper>()];
        services.Service<AdCanvasHelper>(a => a.listAdRes = [.. boards]);

        var cover = UiBuilding.NewCanvas("WaitAd", WaitOrder);
        cover.KeepAcrossScenes();
        scheduler.obWaitAd = WaitCover.Build(cover);
    }
}
