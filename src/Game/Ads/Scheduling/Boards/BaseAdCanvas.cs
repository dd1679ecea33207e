namespace duzero.sdk;

/// <summary>
/// A service for ad boards, with its boards free and in use. No outside service is connected in this build, so
/// <see cref="genAd"/> gives none.
/// </summary>
public abstract class BaseAdCanvas : Component
{
    const float SecondsToLeave = 3.5f;
    const float SecondsAfterReturn = 0.35f;

    readonly Dictionary<AdCanvasSize, List<BaseAdCanvasObject>> free = [], used = [];
    bool isClicking, isWaitingForPage;

    /// <summary>Set by the scene: a template for each format.</summary>
    public Dictionary<AdCanvasSize, string> AdsPrefabs = [];

    public abstract AdCanvasType TypeAdCanvas { get; }

    /// <summary>How many boards of a format may stand at once.</summary>
    protected virtual int MostBoards => 15;

    /// <summary>The bit of "cf_adcanvas_click" that lets a tapped board hold back the next app-open ad; 0 for none.</summary>
    protected virtual int ClickBit => 0;
    protected virtual string ClickEvent => TypeAdCanvas + "_onclick";

    public BaseAdCanvasObject? genAd(AdCanvasSize type, string placement, Vector2 pos, SceneObject? target, int stateLookat, bool isFloowY) => null;

    /// <summary>A free board, or a new one from the template; null when too many stand or there is no template.</summary>
    public BaseAdCanvasObject? getAdsWithType(AdCanvasSize type, string placement, Vector2 pos, SceneObject? target, int stateLookat, bool isFloowY)
    {
        var (waiting, standing) = (ListOf(free, type), ListOf(used, type));
        if (standing.Count >= MostBoards) return null;
        var board = waiting.Find(b => b.isAdLoaded) ?? waiting.FirstOrDefault();
        if (board != null) waiting.Remove(board);
        else if (AdsPrefabs.TryGetValue(type, out var template)) board = Templates.Create(template)?.Get<BaseAdCanvasObject>();
        if (board == null) return null;

        (board.adCanvasHelper, board.adType, board.placement, board.target, board.stateLoockat) = (this, type, placement, target, stateLookat);
        board.Owner.Position = pos;
        board.Owner.ActiveSelf = true;
        board.setFollowY(isFloowY);
        standing.Add(board);
        return board;
    }

    public void freeAd(BaseAdCanvasObject ad)
    {
        if (!ListOf(used, ad.adType).Remove(ad)) return;
        ListOf(free, ad.adType).Add(ad);
        ad.Owner.ActiveSelf = false;
    }

    public void freeAll()
    {
        foreach (var board in used.Values.SelectMany(boards => boards).ToArray()) freeAd(board);
    }

    /// <summary>A board was tapped. If a page opens, the player's return brings no app-open ad.</summary>
    public void onclick()
    {
        FIRhelper.logEvent(ClickEvent);
        if (ClickBit == 0 || (Prefs.GetInt("cf_adcanvas_click", 255) & ClickBit) == 0) return;
        isClicking = isWaitingForPage = true;
        Allow(false);
        After(SecondsToLeave, () =>
        {
            if (!isWaitingForPage) return;
            isClicking = isWaitingForPage = false;
            Allow(true);
        });
    }

    protected override void OnPause(bool paused)
    {
        if (!isClicking) return;
        isWaitingForPage = false;
        if (paused) return;
        isClicking = false;
        After(SecondsAfterReturn, () => Allow(true));
    }

    static void Allow(bool appOpenAds)
    {
        if (GameHelper.Instance.Exists()) GameHelper.Instance.isAlowShowAppOpenAd = appOpenAds;
    }

    static List<BaseAdCanvasObject> ListOf(Dictionary<AdCanvasSize, List<BaseAdCanvasObject>> boards, AdCanvasSize type) =>
        boards.TryGetValue(type, out var list) ? list : boards[type] = [];
}
