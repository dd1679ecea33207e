using System.Numerics;

namespace duzero.sdk;

/// <summary>
/// A service for ad boards, with its free and used boards. No external service is connected in this build, so
/// <see cref="genAd"/> returns null.
/// </summary>
public abstract class BaseAdCanvas : Component
{
    const float LeaveTimeout = 3.5f;
    const float ReturnDelay = 0.35f;

    /// <summary>Bit mask that lets taps on the boards of every service open pages.</summary>
    internal const int AllServices = 255;

    /// <summary>Path of the template for each format.</summary>
    public Dictionary<AdCanvasSize, string> AdsPrefabs = [];

    readonly Dictionary<AdCanvasSize, List<BaseAdCanvasObject>> listAdsFree = [], listAdsUse = [];
    bool isClicking, isWaitingForPage;

    public abstract AdCanvasType TypeAdCanvas { get; }

    /// <summary>The camera that sees the boards.</summary>
    public Camera? mainCamera { get; private set; }

    /// <summary>Initial placement of a new board.</summary>
    protected abstract string DefaultPlacement { get; }

    /// <summary>Maximum number of boards of a format in use at once.</summary>
    protected virtual int MaxBoards => 15;

    public virtual void onChangeCamera(Camera? newCamera) => mainCamera = newCamera;

    /// <summary>Called when the consent form opens, or when none is due.</summary>
    public virtual void onShowCmpNative() { }

    /// <summary>Receives the player's answer to the consent form.</summary>
    public virtual void onCMPOK(string iABTCv2String) { }

    /// <summary>Sets whether taps on boards count.</summary>
    public virtual void initClick(bool isClick) { }

    public BaseAdCanvasObject? genAd(AdCanvasSize type, string placement, Vector2 pos, bool isDisableObj, Vector3 forward,
        SceneObject? _target, int stateLookat, bool isFloowY) => null;

    /// <summary>Returns a free board, or a new one from the template; null if too many are in use or there is no template.</summary>
    public virtual BaseAdCanvasObject? getAdsWithType(AdCanvasSize type, string placement, Vector2 pos, Vector3 forward,
        SceneObject? _target, int stateLookat, bool isFloowY)
    {
        var free = ListOf(listAdsFree, type);
        var used = ListOf(listAdsUse, type);
        if (used.Count >= MaxBoards) return null;
        var board = free.Find(b => b.isLoaded()) ?? free.FirstOrDefault() ?? NewBoard(type);
        if (board == null) return null;

        free.Remove(board);
        used.Add(board);
        board.setPlacement(placement);
        board.pos = pos;
        board.forward = forward;
        board.target = _target;
        board.stateLoockat = stateLookat;
        board.Owner.Position = pos;
        board.Owner.ActiveSelf = true;
        board.setFollowY(isFloowY, BaseAdCanvasObject.CurrentHeight);
        board.enableMesh();
        return board;
    }

    /// <summary>Returns the path of a format's template, or null.</summary>
    public string? getPrefab(AdCanvasSize type) => AdsPrefabs.GetValueOrDefault(type);

    public void freeAd(BaseAdCanvasObject ad)
    {
        if (!ListOf(listAdsUse, ad.adType).Remove(ad)) return;
        ListOf(listAdsFree, ad.adType).Add(ad);
        ad.Owner.ActiveSelf = false;
    }

    public void freeAll()
    {
        foreach (var board in listAdsUse.Values.SelectMany(boards => boards).ToArray()) freeAd(board);
    }

    /// <summary>
    /// Handles a tap on a board. If it opens a page, no app-open ad shows when the player returns, provided that
    /// "cf_adcanvas_click" contains the service's bit.
    /// </summary>
    protected void BoardTapped(string eventName, int clickBit)
    {
        FIRhelper.logEvent(eventName);
        if ((Prefs.GetInt(PrefKeys.AdBoardsClickable, AllServices) & clickBit) == 0) return;
        isClicking = true;
        isWaitingForPage = true;
        GameHelper.AllowAppOpenAd(false);
        After(LeaveTimeout, () =>
        {
            if (!isWaitingForPage) return;
            isClicking = false;
            isWaitingForPage = false;
            GameHelper.AllowAppOpenAd(true);
        });
    }

    protected override void OnPause(bool paused)
    {
        if (!isClicking) return;
        isWaitingForPage = false;
        if (paused) return;
        isClicking = false;
        After(ReturnDelay, () => GameHelper.AllowAppOpenAd(true));
    }

    BaseAdCanvasObject? NewBoard(AdCanvasSize type)
    {
        if (getPrefab(type) is not { } template) return null;
        if (Templates.Create(template)?.GetOrNull<BaseAdCanvasObject>() is not { } board) return null;
        board.adType = type;
        board.initAds(this, DefaultPlacement, AdCanvasHelper.Instance?.textureDefault);
        return board;
    }

    static List<BaseAdCanvasObject> ListOf(Dictionary<AdCanvasSize, List<BaseAdCanvasObject>> boards, AdCanvasSize type)
    {
        if (!boards.TryGetValue(type, out var list))
        {
            list = [];
            boards.Add(type, list);
        }
        return list;
    }
}
