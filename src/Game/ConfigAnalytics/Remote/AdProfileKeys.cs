/*
 * Maps the names used in the remote settings to actions that write the values into an ObjectAdsCf.
 * Each table is a collection of pairs, a remote name and a lambda that receives the profile and
 * the value, so the tables hold no profile of their own and can be applied to any instance. The
 * names often differ from the fields: "bnReload" sets timeReloadBanner, and "defaultFullNumover"
 * sets fullDefaultNumover. A field can therefore be renamed freely, but a changed string no longer
 * matches the setting that is sent.
 */
namespace duzero.sdk;

/// <summary>The remote names of the ad profile's settings. Times are in seconds, even if the profile stores them in milliseconds.</summary>
static class AdProfileKeys
{
    /// <summary>
    /// Despite its name, this table leaves out the second ad, the price floors and the placements,
    /// which have their own tables below. Units differ by entry: 30 for "fullDeltatime" passes
    /// through ObjectAdsCf.Milliseconds, while 30 for "bnReload" is assigned as it is, so check the
    /// field's unit before adding a time. Most text entries both keep the raw text and hand it to a
    /// parser; leaving out either step would let the two forms disagree. The two interval settings
    /// share one parser, and isFull tells it which kind it is reading. The dictionary entries spell
    /// out their parameter types to select the matching Add overload.
    /// </summary>
    public static readonly SettingKeys<ObjectAdsCf> All = new()
    {
        { "maskAdsStatus", (cf, n) => cf.maskAdsStatus = n },
        { "bnReload", (cf, n) => cf.timeReloadBanner = n },
        { "bnChangeCl", (cf, n) => cf.timeChangeCl2Banner = n },
        { "bnAutoReload", (cf, n) => cf.timeAutoReloadBanner = n },
        { "bnclAutoReload", (cf, n) => cf.timeAutoReloadBannerCl = n },
        { "bnclTypeAutoReload", (cf, n) => cf.typeAutoReloadBannerCl = n },
        { "Sdk_version_show_banner", (cf, n) => cf.verShowBanner = n },
        { "step_show_banner", (cf, text) => { cf.stepShowBanner = text; cf.parSerStepBN(text); } },
        { "bn_session_start", (cf, n) => cf.bnSessionShow = n },
        { "bn_time_start", (cf, n) => cf.bnTimeStartShow = n },
        { "interval_showcl", (cf, text) => { cf.clIntervalnumover = text; cf.parserIntervalnumoverShow(text, isFull: false); } },
        { "step_show_native", (cf, text) => cf.parSerStepNative(text) },
        { "fullTotalOfday", (cf, n) => cf.fullTotalOfday = n },
        { "fullLevelStart", (cf, n) => cf.fullLevelStart = n },
        { "fullSessionStart", (cf, n) => cf.fullSessionStart = n },
        { "fullTimeStart", (cf, n) => cf.fullTimeStart = n },
        { "fullFlagFor2vscl", (cf, n) => cf.fullFlagFor2vscl = n },
        { "fullNtIsIc", (cf, n) => cf.fullNtIsIc = n },
        { "defaultFullNumover", (cf, n) => cf.fullDefaultNumover = n },
        { "fullShowPlaying", (cf, n) => cf.fullShowPlaying = n },
        { "fullExcluseRun", (cf, text) => { cf.excluseFullrunning = text; cf.parSerExcluseFull(text); } },
        { "fullDeltatime", (cf, n) => cf.fullDeltatime = ObjectAdsCf.Milliseconds(n) },
        { "fullImgDeltatime", (cf, n) => cf.fullImgDeltatime = ObjectAdsCf.Milliseconds(n) },
        { "loadMaxLow", (cf, n) => cf.isLoadMaxLow = n },
        { "interval_showfull", (cf, text) => { cf.fullIntervalnumover = text; cf.parserIntervalnumoverShow(text, isFull: true); } },
        { "steplevel_showfull", (cf, text) => { cf.fullStepLevel = text; cf.parserFullStepLevelShow(text); } },
        { "step_show_full", (cf, text) => { cf.stepShowFull = text; cf.parSerStepFull(text); } },
        { "logic_fullrw", (cf, text) => { cf.cfFullRw = text; cf.parserFullRw(text); } },
        { "deltaLose", (cf, n) => cf.fullDeltaLose = n },
        { "deltaTimeFullGift", (cf, n) => cf.fullDeltaTime4Gift = ObjectAdsCf.Milliseconds(n) },
        { "cf_day_active", (ObjectAdsCf cf, Dictionary<string, object?>? days) => cf.parserDayActive(days) },
        { "giftTotalOfday", (cf, n) => cf.giftTotalOfday = n },
        { "giftDeltatime", (cf, n) => cf.giftDeltatime = ObjectAdsCf.Milliseconds(n) },
        { "step_show_gift", (cf, text) => { cf.stepShowGift = text; cf.parSerStepGift(text); } },
        { "special_con", (ObjectAdsCf cf, Dictionary<string, object?>? conditions) => cf.parSerSpecial(conditions) },
        { "cf_open_ad_typen", (cf, n) => cf.OpenAdShowtype = n },
        { "cf_open_ad_showat", (cf, n) => cf.OpenAdShowat = n },
        { "cf_open_ad_show_firstopen", (cf, n) => cf.OpenAdIsShowFirstOpen = n },
        { "cf_open_ad_deltime", (cf, n) => cf.OpenAdDelTimeOpen = n },
        { "cf_open_ad_timestart", (cf, n) => cf.OpenAdTimeShowStart = n },
        { "cf_open_ad_level_show", (cf, n) => cf.OpenadLvshow = n },
        { "cf_open_ad_wait_first", (cf, n) => cf.OpenAdTimeWaitShowFirst = n },
        { "cf_open_ad_timebg", (cf, n) => cf.OpenAdTimeBg = n },
        { "cf_type_myopenad", (cf, n) => cf.typeMyopenAd = n },
    };

    /// <summary>Settings of the second ad, which may follow a full-screen ad.</summary>
    public static readonly SettingKeys<ObjectAdsCf> Second = new()
    {
        { "full2LevelStartn", (cf, n) => cf.full2LevelStart = n },
        { "full2StartTime", (cf, n) => cf.full2Starttime = n },
        { "full2SessionTime", (cf, n) => cf.full2Sessiontime = n },
        { "full2CountFull", (cf, n) => cf.full2CountFull = n },
        { "full2Deltatime", (cf, n) => cf.full2Deltatime = ObjectAdsCf.Milliseconds(n) },
        { "full2TypeShow", (cf, n) => cf.full2TypeShow = n },
        { "full2FlagVn", (cf, n) => cf.full2Flag4VN = n },
        { "full2Numover", (cf, n) => cf.full2Numover = n },
        { "full2Step", (cf, text) => { cf.full2StepShow = text; cf.parSerStepFull2(text); } },
    };

    /// <summary>
    /// The keys "cf_banner", "cf_full" and "cf_gift" occur here, in YandexFloors and in Placements,
    /// each time for a different field. The tables must stay separate, because the key alone
    /// doesn't tell which field is meant: "cf_full" sets mytargetStepFloorECPMFull here, but
    /// adCfPlacementFull in Placements. The text is stored without being parsed.
    /// </summary>
    public static readonly SettingKeys<ObjectAdsCf> MyTargetFloors = new()
    {
        { "cf_banner", (cf, text) => cf.mytargetStepFloorECPMBanner = text },
        { "cf_full", (cf, text) => cf.mytargetStepFloorECPMFull = text },
        { "cf_gift", (cf, text) => cf.mytargetStepFloorECPMGift = text },
    };

    /// <summary>
    /// Has the same three keys as MyTargetFloors but writes the yandex fields, so applying the
    /// wrong table would set the other network's floors without an unknown key to reveal it. A
    /// format added to one table doesn't appear in the other by itself.
    /// </summary>
    public static readonly SettingKeys<ObjectAdsCf> YandexFloors = new()
    {
        { "cf_banner", (cf, text) => cf.yandexStepFloorECPMBanner = text },
        { "cf_full", (cf, text) => cf.yandexStepFloorECPMFull = text },
        { "cf_gift", (cf, text) => cf.yandexStepFloorECPMGift = text },
    };

    /// <summary>Placements and their ad unit ids, by ad format.</summary>
    public static readonly SettingKeys<ObjectAdsCf> Placements = new()
    {
        { "cf_openad", (cf, text) => cf.adCfPlacementOpen = text },
        { "cf_banner", (cf, text) => cf.adCfPlacementBanner = text },
        { "cf_native_bn", (cf, text) => cf.adCfPlacementBnNt = text },
        { "cf_native_cl", (cf, text) => cf.adCfPlacementNattiveCl = text },
        { "cf_banner_collapse", (cf, text) => cf.adCfPlacementCollapse = text },
        { "cf_banner_rect", (cf, text) => cf.adCfPlacementRect = text },
        { "cf_rect_native", (cf, text) => cf.adCfPlacementRectNt = text },
        { "cf_native", (cf, text) => cf.adCfPlacementNative = text },
        { "cf_nativefull", (cf, text) => cf.adCfPlacementNtFull = text },
        { "cf_nativeicfull", (cf, text) => cf.adCfPlacementNtIcFull = text },
        { "cf_full", (cf, text) => cf.adCfPlacementFull = text },
        { "cf_fullRwInter", (cf, text) => cf.adCfPlacementFullRwInter = text },
        { "cf_fullRwRw", (cf, text) => cf.adCfPlacementFullRwRw = text },
        { "cf_gift", (cf, text) => cf.adCfPlacementGift = text },
    };
}
