namespace duzero.sdk;

/// <summary>Hands out ad boards for a game's scene; the services take turns.</summary>
public sealed class AdCanvasHelper : Component
{
    const string KeyNextCreative = "adcanvas_6x5_idx";

    readonly List<int> turns = [];
    List<TTAdCanvas> creatives = [];
    int idxListUse;

    public static AdCanvasHelper? Instance { get; private set; }

    /// <summary>Set by the scene; each kind once.</summary>
    public List<BaseAdCanvas> listAdRes = [];

    /// <summary>The camera that sees the boards.</summary>
    public Camera? mainCam;

    /// <summary>Whether taps on boards count, how far they reach, and the screen object whose touches are none.</summary>
    public bool isEnableClick;
    public float lenghtRayClick;
    public string nameUiObIgnore = "";

    /// <summary>A board; null when no service has one. A service named as excluded keeps all others out as well; -1 names none.</summary>
    public static BaseAdCanvasObject? GenAd(AdCanvasSize type, string placement, Vector2 pos, SceneObject? _target, int stateLookat, bool isFloowY, int typeExcluse) =>
        Instance.OrNull()?.NextBoard(service => service.genAd(type, placement, pos, _target, stateLookat, isFloowY), typeExcluse);

    public static void InitClick(bool isClick, float lenghtRay, string nameUiIgnore)
    {
        if (Instance.OrNull() is not { } boards) return;
        var isAllowed = Prefs.GetInt("cf_adcanvas_click", 255) > 0;
        boards.isEnableClick = isAllowed && isClick;
        if (isAllowed) boards.lenghtRayClick = lenghtRay;
        if (boards.isEnableClick) boards.nameUiObIgnore = nameUiIgnore;
    }

    public static void OnChangeCamera(Camera newCamera)
    {
        if (Instance.Exists()) Instance.mainCam = newCamera;
    }

    public static void FreeAd(BaseAdCanvasObject adrm) => adrm.adCanvasHelper?.freeAd(adrm);

    public static void FreeAll() => Instance.OrNull()?.listAdRes.ForEach(service => service.freeAll());

    /// <summary>Takes a new order of turns: numbers of services joined by ','; an empty one means each once.</summary>
    public void initListAdcanvas(string datalist)
    {
        turns.Clear();
        if (!IsSwitchedOn) return;
        if (datalist.Trim(',') == "") turns.AddRange(listAdRes.Select(service => (int)service.TypeAdCanvas));
        else
        {
            NetworkOrder.ParseCodes(datalist, turns);
            turns.RemoveAll(type => Find(type) == null);
        }
    }

    /// <summary>The next picture for boards without an ad; the callback hears it once it is loaded.</summary>
    public TTAdCanvas? getTTDefault(AdCanvasSize type, Action<TTAdCanvas, Sprite> cb)
    {
        if (type != AdCanvasSize.Size6x5 || creatives.Count == 0) return null;
        var index = Prefs.GetInt(KeyNextCreative);
        if (index < 0 || index >= creatives.Count) index = 0;
        Prefs.SetInt(KeyNextCreative, (index + 1) % creatives.Count);
        var creative = creatives[index];
        if (creative.textures.Count > 0) cb(creative, creative.textures[0]);
        else if (creative.urlImgs.Count > 0)
            ImageLoader.loadImageTexture(creative.urlImgs[0], 60, 50, picture =>
            {
                if (picture == null) return;
                creative.textures.Add(picture);
                cb(creative, picture);
            });
        return creative;
    }

    protected override void OnCreate()
    {
        if (Instance.Exists())
        {
            Owner.Destroy();
            return;
        }
        Instance = this;
        var text = Prefs.GetString("adcanvas_v1_6x5");
        if (text != "") creatives = [.. text.Split('#').Select(TTAdCanvas.Parse)];
    }

    protected override void OnStart() => initListAdcanvas(Prefs.GetString("cf_list_adcanvas", "0,1,0"));

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    static bool IsSwitchedOn => Prefs.GetInt("cf_adcanvas_enable", 1) == 1;

    BaseAdCanvas? Find(int type) => listAdRes.Find(service => (int)service.TypeAdCanvas == type);

    BaseAdCanvasObject? NextBoard(Func<BaseAdCanvas, BaseAdCanvasObject?> ask, int typeExcluse)
    {
        if (!IsSwitchedOn || Find(typeExcluse) != null) return null;
        for (var tries = turns.Count; tries > 0; tries--)
        {
            idxListUse %= turns.Count;
            if (ask(Find(turns[idxListUse++])!) is { } board) return board;
        }
        return null;
    }
}
