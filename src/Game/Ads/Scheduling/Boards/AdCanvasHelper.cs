using System.Numerics;

namespace duzero.sdk;

/// <summary>Provides ad boards for a game's scene. The services take turns.</summary>
public sealed partial class AdCanvasHelper : Component
{
    readonly List<int> ListTypeAdUse = [];
    int idxListUse;

    public static AdCanvasHelper? Instance { get; private set; }

    /// <summary>The services, one of each kind. Set by the scene.</summary>
    public List<BaseAdCanvas> listAdRes = [];

    /// <summary>The camera that sees the boards.</summary>
    public Camera? mainCam;

    /// <summary>Whether taps on boards count, how far they reach, and the UI object whose touches are ignored.</summary>
    public bool isEnableClick;
    public float lenghtRayClick;
    public string nameUiObIgnore = "";

    /// <summary>
    /// Returns a board, or null if no service has one. Excluding any existing service excludes all of them; -1 excludes none.
    /// </summary>
    public static BaseAdCanvasObject? GenAd(AdCanvasSize type, string placement, Vector2 pos, bool isDisableObj, Vector3 forward,
        SceneObject? _target, int stateLookat, bool isFloowY, int typeExcluse) =>
        Instance.OrNull()?.NextBoard(service => service.genAd(type, placement, pos, isDisableObj, forward, _target, stateLookat, isFloowY),
            typeExcluse);

    public static void InitClick(bool isClick, float lenghtRay, string nameUiIgnore)
    {
        if (Instance.OrNull() is not { } boards) return;
        var isAllowed = Prefs.GetInt("cf_adcanvas_click", 255) > 0;
        boards.isEnableClick = isAllowed && isClick;
        if (isAllowed) boards.lenghtRayClick = lenghtRay;
        if (boards.isEnableClick) boards.nameUiObIgnore = nameUiIgnore;
        foreach (var service in boards.listAdRes) service.initClick(boards.isEnableClick);
    }

    public static void OnChangeCamera(Camera? newCamera)
    {
        if (Instance.OrNull() is not { } boards) return;
        boards.mainCam = newCamera;
        foreach (var service in boards.listAdRes) service.onChangeCamera(newCamera);
    }

    public static void FreeAd(BaseAdCanvasObject adrm) => adrm.adCanvasHelper?.freeAd(adrm);

    public static void FreeAll() => Instance.OrNull()?.listAdRes.ForEach(service => service.freeAll());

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
        Prefs.SetString("mem_iab_tcv2", des);
        foreach (var service in listAdRes) service.onCMPOK(des);
    }

    protected override void OnCreate()
    {
        if (Instance.Exists())
        {
            Owner.Destroy();
            return;
        }
        Instance = this;
        configDefault();
        GameAdsHelperBridge.CBRequestGDPR += onShowCmp;
    }

    protected override void OnStart() => initListAdcanvas(Prefs.GetString("cf_list_adcanvas", "0,1,0"));

    protected override void OnDestroy()
    {
        if (Instance != this) return;
        Instance = null;
        GameAdsHelperBridge.CBRequestGDPR -= onShowCmp;
    }

    static bool IsEnabled => Prefs.GetInt("cf_adcanvas_enable", 1) == 1;

    BaseAdCanvas? Find(int type) => listAdRes.Find(service => (int)service.TypeAdCanvas == type);

    BaseAdCanvasObject? NextBoard(Func<BaseAdCanvas, BaseAdCanvasObject?> getBoard, int typeExcluse)
    {
        if (!IsEnabled || Find(typeExcluse) != null) return null;
        for (var tries = ListTypeAdUse.Count; tries > 0; tries--)
        {
            idxListUse %= ListTypeAdUse.Count;
            if (getBoard(Find(ListTypeAdUse[idxListUse++])!) is { } board) return board;
        }
        return null;
    }
}
