using System.Runtime.CompilerServices;

/// <summary>
/// Ids and keys of the ad services, read from "ad-units.json". Lists of the main network consist of entries
/// "placements,priority index,ids" separated by '#'. An empty value disables its service.
/// </summary>
public static class AdIdsConfig
{
    static Dictionary<string, string>? ids;

    static AdIdsConfig() => Statics.OnReset(static () => ids = null);

    /// <summary>The phone's own app-open ad; <see cref="AdmobPlOpenAd"/> holds those of the main network.</summary>
    public static string AppOpenAd => Value();

    public static string AdmobPlOpenAd => Value();
    public static string AdmobPlBanner => Value();
    public static string AdmobPlCl => Value();
    public static string AdmobPlRect => Value();
    public static string AdmobPlBnNt => Value();
    public static string AdmobPlBnNativeCl => Value();
    public static string AdmobPlNative => Value();
    public static string AdmobPlRectNt => Value();
    public static string AdmobPlNtFull => Value();
    public static string AdmobPlNtIcFull => Value();

    /// <summary>The low-floor interstitial.</summary>
    public static string AdmobPlFullImg => Value();
    public static string AdmobPlFullAll => Value();
    public static string AdmobPlFullRwInter => Value();
    public static string AdmobPlFullRwRw => Value();
    public static string AdmobPlGift => Value();

    /// <summary>Ad boards in game scenes.</summary>
    public static string AdmobImmirsive => Value();

    public static string TargetBnFloor => Value();
    public static string TargetFullFloor => Value();
    public static string TargetGiftFloor => Value();
    public static string YandexBnFloor => Value();
    public static string YandexFullFloor => Value();
    public static string YandexGiftFloor => Value();

    public static string IronAppKey => Value();
    public static string IronBanner => Value();
    public static string IronFull => Value();
    public static string IronGift => Value();
    public static string MetaNativeFull => Value();
    public static string MaxOpenAd => Value();
    public static string MaxNativeFull => Value();

    /// <summary>Phones that get test ads of the MAX mediation.</summary>
    public static string MaxTestDevices => Value();

    public static string AdvertyApiKey => Value();
    public static string OdeeoAppkey => Value();
    public static string OdeeoPlacementId => Value();

    static string Value([CallerMemberName] string name = "") =>
        (ids ??= DataAssets.Load<Dictionary<string, string>>("ad-units")).GetValueOrDefault(name, "");
}
