/*
 * Creates the ad objects as services of one scene object and links them. `Add` makes the scheduler
 * first, because each network receives a reference to it. `AddNetworks` then stores each network
 * in its own scheduler field, and the audio and board services go to their helpers as lists. The
 * cover for waiting comes last and is also handed to the scheduler.
 */
using duzero.sdk;
using Startup;

namespace Ads;

/// <summary>
/// Creates the ad layer: the scheduler and its networks, audio ads, ad boards, and the listener for the phone's messages.
/// </summary>
static class AdServices
{
    const int WaitOrder = 530;

    public static void Add(SceneObject services)
    {
        var scheduler = services.Service<AdsHelper>(ads =>
        {
            ads.OpenAdIdAndroid = AdIdsConfig.AppOpenAd;
            ads.isGiftLoadStart = true;
            ads.isGiftLoadWhenClose = true;
        });
        AddNetworks(services, scheduler);
        services.Service<GameAdsHelperBridge>();
        // `AdAudioHelper` builds its turns from this list and starts, hides and closes the
        // services through it, so a service missing here takes no part in any of that.
        BaseAdAudio[] audio = [services.Service<OdeeoAd>(), services.Service<AudiomobAd>()];
        services.Service<AdAudioHelper>(a => a.listAdRes = [.. audio]);
        BaseAdCanvas[] boards =
        [
            services.Service<GadsmeHelper>(), services.Service<AdvertyHelper>(), services.Service<BidstackHelper>(),
            services.Service<GoogleHelper>(), services.Service<AdInMoHelper>(),
        ];
        services.Service<AdCanvasHelper>(a => a.listAdRes = [.. boards]);

        var cover = UiBuilding.NewCanvas("WaitAd", WaitOrder);
        // The scheduler keeps a reference to this cover, so it has to outlive the scene it was
        // created in.
        cover.KeepAcrossScenes();
        scheduler.obWaitAd = WaitCover.Build(cover);
    }

    /// <summary>Adds every network; the profile decides their order. Bridges are created before the networks that use them.</summary>
    public static void AddNetworks(SceneObject services, AdsHelper scheduler)
    {
        services.Service<AdsAdmobMyBridge>();
        services.Service<AdsAdmobMyLowBridge>();
        services.Service<AdsFbMyBridge>();
        services.Service<AdsMaxMyBridge>();
        services.Service<AdsMyTargetBridge>();
        services.Service<AdsMyYandexBridge>();

        scheduler.adsAdmobMy = Network<AdsAdmobMy>(AdCode.AdMob);
        scheduler.adsFb = Network<AdsAFbMy>(AdCode.Meta, a => a.android_native_full_id = AdIdsConfig.MetaNativeFull);
        scheduler.adsIron = Network<AdsIron>(AdCode.LevelPlay, a =>
        {
            a.android_app_id = AdIdsConfig.IronAppKey;
            a.android_bn_id = AdIdsConfig.IronBanner;
            a.android_full_id = AdIdsConfig.IronFull;
            a.android_gift_id = AdIdsConfig.IronGift;
        });
        scheduler.adsMyTarget = Network<AdsMyTarget>(AdCode.MyTarget);
        scheduler.adsMyYandex = Network<AdsMyYandex>(AdCode.Yandex);
        scheduler.adsAdmobMyLower = Network<AdsAdmobMyLow>(AdCode.LowFloor);
        scheduler.adsToponMe = Network<AdsToponMe>(AdCode.TopOn);
        scheduler.adsApplovinMaxMy = Network<AdsMaxMy>(AdCode.MaxNative, a =>
        {
            a.android_native_id = AdIdsConfig.MaxOpenAd;
            a.android_native_full_id = AdIdsConfig.MaxNativeFull;
        });

        // Creates one network and returns it for its scheduler field. Scheduler and code are set
        // before `setIds` runs, so that callback can already rely on both; networks without IDs of
        // their own here pass none.
        T Network<T>(int code, Action<T>? setIds = null) where T : AdsBase, new() => services.Service<T>(ads =>
        {
            ads.advhelper = scheduler;
            ads.adsType = code;
            setIds?.Invoke(ads);
        });
    }
}
