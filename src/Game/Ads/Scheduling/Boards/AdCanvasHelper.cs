using System.Numerics;
using Ads;

namespace duzero.sdk;

/// <summary>Provides ad boards for a game's scene. The services take turns.</summary>
public sealed class AdCanvasHelper : SceneSingleton<AdCanvasHelper>
{
    const string KeyNextCreative = "adcanvas_6x5_idx";

    /// <summary>The services, one of each kind. Set by the scene.</summary>
    public List<BaseAdCanvas> listAdRes = [];

    /// <summary>The camera that sees the boards.</summary>
    public Camera? mainCam;

    /// <summary>Whether taps on boards count.</summary>
    public bool isEnableClick;

    /// <summary>How far a tap reaches into the scene.</summary>
    public float lenghtRayClick;

    /// <summary>Name of the UI object whose touches are ignored.</summary>
    public string nameUiObIgnore = "";

    /// <summary>The image that fills a new board.</summary>
    public Sprite? textureDefault;

    /// <summary>Kinds of services in the order of their turns; a kind may occur several times.</summary>
    readonly List<int> ListTypeAdUse = [];
    int idxListUse;

    /// <summary>What boards of each format show while no service has an ad for them.</summary>
    readonly Dictionary<AdCanvasSize, TTWithTypeAdcanvas> dicDefault = [];

    static AdCanvasHelper() => Statics.OnReset(() => cf_adcanvas_alshow = 1);

    /// <summary>1: boards of most services are shown even without an ad.</summary>
    public static int cf_adcanvas_alshow { get; private set; } = 1;

    static bool IsEnabled => Prefs.GetBool(PrefKeys.AdBoardsEnabled, fallback: true);

    /// <summary>
    /// Returns a board, or null if no service has one. Excluding any existing service excludes all of them; -1 excludes none.
    /// </summary>
    public static BaseAdCanvasObject? GenAd(AdCanvasSize type, string placement, Vector2 pos, bool isDisableObj, Vector3 forward,
        SceneObject? _target, int stateLookat, bool isFloowY, int typeExcluse) =>
        Instance?.NextBoard(
            service => service.genAd(type, placement, pos, isDisableObj, forward, _target, stateLookat, isFloowY), typeExcluse);

    public static void InitClick(bool isClick, float lenghtRay, string nameUiIgnore)
    {
        if (Instance is not { } boards) return;
        var isAllowed = Prefs.GetInt(PrefKeys.AdBoardsClickable, BaseAdCanvas.AllServices) > 0;
        boards.isEnableClick = isAllowed && isClick;
        if (isAllowed) boards.lenghtRayClick = lenghtRay;
        if (boards.isEnableClick) boards.nameUiObIgnore = nameUiIgnore;
        foreach (var service in boards.listAdRes) service.initClick(boards.isEnableClick);
    }

    public static void OnChangeCamera(Camera? newCamera)
    {
        if (Instance is not { } boards) return;
        boards.mainCam = newCamera;
        foreach (var service in boards.listAdRes) service.onChangeCamera(newCamera);
    }

    public static void FreeAd(BaseAdCanvasObject adrm) => adrm.adCanvasHelper?.freeAd(adrm);

    public static void FreeAll() => Instance?.listAdRes.ForEach(service => service.freeAll());

    /// <summary>Sets the order of turns: numbers of services separated by ','. If empty, each service gets one turn.</summary>
    public void initListAdcanvas(string datalist)
    {
        ListTypeAdUse.Clear();
        if (IsEnabled) NetworkOrder.ParseRotation(datalist, ListTypeAdUse, listAdRes.Select(service => (int)service.TypeAdCanvas));
    }

    /// <summary>Handles <see cref="GameAdsHelperBridge.CBRequestGDPR"/>.</summary>
    public void onShowCmp(int state, string des)
    {
        if (state == 0) listAdRes.ForEach(service => service.onShowCmpNative());
        if (state != 1 || des.Length < 6) return;
        Prefs.SetString(PrefKeys.AdConsent, des);
        foreach (var service in listAdRes) service.onCMPOK(des);
    }

    /// <summary>Reads the default images from the settings, separated by '#'.</summary>
    public void configDefault()
    {
        dicDefault.Clear();
        var text = Prefs.GetString(PrefKeys.AdBoards);
        if (text != "")
        {
            var creatives = new TTWithTypeAdcanvas
            {
                list = [.. text.Split('#').Select(TTAdCanvas.Parse)],
                idx = Prefs.GetInt(KeyNextCreative),
            };
            if (creatives.idx < 0 || creatives.idx >= creatives.list.Count) creatives.idx = 0;
            dicDefault[AdCanvasSize.Size6x5] = creatives;
        }
        cf_adcanvas_alshow = dicDefault.Count > 0 ? Prefs.GetInt(PrefKeys.AdBoardsAlwaysShown, 1) : 0;
    }

    /// <summary>Returns the next default image; the callback receives it once it has loaded.</summary>
    public TTAdCanvas? getTTDefault(AdCanvasSize type, Action<TTAdCanvas, Sprite> cb)
    {
        if (!dicDefault.TryGetValue(type, out var creatives)) return null;
        var creative = creatives.list[creatives.idx];
        creatives.idx = (creatives.idx + 1) % creatives.list.Count;
        Prefs.SetInt(KeyNextCreative, creatives.idx);
        if (creative.textures.Count > 0)
        {
            cb(creative, creative.textures[0]);
        }
        else if (creative.urlImgs.Count > 0)
        {
            ImageLoader.loadImageTexture(creative.urlImgs[0], 60, 50, sprite =>
            {
                if (sprite == null) return;
                creative.textures.Add(sprite);
                cb(creative, sprite);
            });
        }
        return creative;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Instance != this)
        {
            Owner.Destroy();
            return;
        }
        configDefault();
        GameAdsHelperBridge.CBRequestGDPR += onShowCmp;
    }

    protected override void OnStart() => initListAdcanvas(Prefs.GetString("cf_list_adcanvas", "0,1,0"));

    protected override void OnDestroy()
    {
        if (Instance != this) return;
        GameAdsHelperBridge.CBRequestGDPR -= onShowCmp;
        base.OnDestroy();
    }

    BaseAdCanvas? Find(int type) => listAdRes.Find(service => (int)service.TypeAdCanvas == type);

    BaseAdCanvasObject? NextBoard(Func<BaseAdCanvas, BaseAdCanvasObject?> getBoard, int typeExcluse)
    {
        if (!IsEnabled || Find(typeExcluse) != null) return null;
        for (var tries = ListTypeAdUse.Count; tries > 0; tries--)
        {
            idxListUse %= ListTypeAdUse.Count;
            var service = Find(ListTypeAdUse[idxListUse]);
            idxListUse++;
            if (service != null && getBoard(service) is { } board) return board;
        }
        return null;
    }
}
