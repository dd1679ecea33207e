/*
 * Lists what the game can ask of the AdMob plug-in, so that AdsAdmobMyBridge can make its calls
 * without depending on how AdsAdmobMyAndroid carries them out. Each kind of ad has a load method
 * that takes a placement and an ad id, and a show method that takes a placement. Loading returns
 * nothing, and its result comes through the bridge's events. Banners and other kinds placed by
 * position also have a hide method, which takes no placement and so acts on the kind as a whole.
 */
namespace duzero.sdk;

/// <summary>Functions of the AdMob plug-in. The show methods return whether an ad appears.</summary>
public interface AdsAdmobMyIF
{
    void Initialize();
    /// <summary>
    /// For a child user both flags arrive as true, whatever the stored setting says.
    /// </summary>
    void targetingAdContent(bool isChild, bool isUnderAgeConsent, int rating);
    void setLog(bool isLog);
    void loadOpenAd(string placement, string adsId);
    bool showOpenAd(string placement, int timeDelay);
    bool showBanner(string placement, int pos, int width, int maxH, int orien, bool iPad, float dxCenter);
    void loadBanner(string placement, string adsId, bool iPad);
    void hideBanner();
    void destroyBanner();
    bool showBannerCl(string placement, int pos, int width, int maxH, int orien, bool iPad, float dxCenter);
    void loadBannerCl(string placement, string adsId, bool iPad);
    void hideBannerCl();
    void destroyBannerCl();
    bool showBannerRect(string placement, int pos, float width, int maxH, float dxCenter, float dyVertical);
    void loadBannerRect(string placement, string adsId);
    void hideBannerRect();
    void destroyBannerRect();
    /// <summary>
    /// pos, width, maxH and orien are four ints in a row, so a swap would compile unnoticed; the
    /// bridge passes 0 for dyVertical.
    /// </summary>
    bool showBnNt(string placement, int pos, int width, int maxH, int orien, bool iPad, float dxCenter, float dyVertical, int trefresh);
    void loadBnNt(string placement, string adsId, bool iPad);
    void hideBnNt();
    void destroyBnNt();
    void loadNativeCl(string placement, string adsId, int orient);
    bool showNativeCl(string placement, int pos, int width, float dxCenter, bool isHideBtClose, bool isLouWhenick);
    void hideNativeCl();
    bool showRectNt(string placement, int pos, int orient, float width, float height, float dx, float dy);
    void loadRectNt(string placement, string adsId);
    void hideRectNt();
    /// <summary>
    /// v6 is an int here, but AdsAdmobMyAndroid sends it as a flag, true above 0.
    /// </summary>
    void setCfNtFull(int v1, int v2, int v3, int v4, int v5, int v6);
    void setCfNtdayClick(string cfdayclick);
    void setCfNtFullFbExcluse(int rows, int columns, string areaExcluse);
    void setCfNtCl(int v1, int v2, int v3, int v4);
    void setCfNtClFbExcluse(int rows, int columns, string areaExcluse, int levelFlick);
    void setTypeBnnt(bool isShowMedia);
    void loadNativeFull(string placement, string adsId, int orient);
    bool showNativeFull(string placement, bool isNham, int timeShowBtClose, int timeDelay, bool isAutoCloseWhenClick);
    void loadNativeIcFull(string placement, string adsId, int orient);
    bool showNativeIcFull(string placement, bool isNham, int timeShowBtClose, int timeDelay, bool isAutoCloseWhenClick);
    void clearCurrFull(string placement);
    void loadFull(string placement, string adsId);
    bool showFull(string placement, int timeDelay);
    void loadFullRwInter(string placement, string adsId);
    bool showFullRwInter(string placement, int timeDelay);
    void loadFullRwRw(string placement, string adsId);
    bool showFullRwRw(string placement, int timeDelay);
    void clearCurrGift(string placement);
    void loadGift(string placement, string adsId);
    bool showGift(string placement);
}
