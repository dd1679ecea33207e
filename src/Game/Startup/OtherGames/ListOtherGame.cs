using duzero.sdk;

/// <summary>A list of other games, made of copies of its first item.</summary>
public sealed class ListOtherGame : Component
{
    static readonly Vector2 imageMin = new(0.06875f, 0.09375f), imageMax = new(0.93125f, 0.93125f);

    public required SceneObject obList;

    /// <summary>Shown until a game's own image has loaded.</summary>
    public Sprite? spGameDef;
    public int numOfItem = 3;
    public required PromoGame obPref;

    public bool isStart { get; private set; }
    public List<PromoGame> listGames { get; } = [];

    protected override void OnCreate()
    {
        listGames.Add(obPref);
        for (var i = 1; i < numOfItem; i++) listGames.Add(obPref.Owner.Clone(obPref.Owner.Parent).Get<PromoGame>());
        foreach (var item in listGames) SetUp(item.Owner);
    }

    protected override void OnStart()
    {
        isStart = true;
        showListOther();
    }

    protected override void OnEnable()
    {
        if (isStart) showListOther();
    }

    public void showListOther()
    {
        var games = FIRhelper.Instance?.getListGamePromo(numOfItem) ?? [];
        obList.ActiveSelf = games.Count > 0;
        for (var i = 0; i < listGames.Count; i++)
        {
            var item = listGames[i];
            if (i >= games.Count)
            {
                item.Owner.ActiveSelf = false;
                continue;
            }
            // Set the game before the item appears; otherwise the item would report the previous one.
            item.intitGame(games[i]);
            item.Owner.ActiveSelf = true;
            item.show(null);
        }
    }

    void SetUp(SceneObject item)
    {
        var frame = item.Children[0];
        var rect = frame.MakeRect();
        rect.AnchorMin = imageMin;
        rect.AnchorMax = imageMax;
        rect.SizeDelta = Vector2.Zero;
        rect.AnchoredPosition = Vector2.Zero;
        frame.Children[0].GetOrNull<Image>()?.Sprite = spGameDef;
    }
}
