/// <summary>Explains what is new in a level. In the first one, a hand shows how to aim until the player does so.</summary>
public sealed class UIStartTutorial : PopupUI
{
    const int FirstLevel = 1;
    const float SweepTime = 2.5f, SweepEnd = -400;

    /// <summary>What each level introduces: the name of its text, and its sprite.</summary>
    static readonly Dictionary<int, (string Name, string Sprite)> introductions = new()
    {
        [3] = ("box", "box"), [11] = ("chain", "lock"), [18] = ("ice", "ice"), [25] = ("rock", "rock"),
        [32] = ("cup", "cup"), [40] = ("bugs", "bug-bee"), [46] = ("round", "box-round"),
    };

    /// <summary>The hint of the first level.</summary>
    public required SceneObject level1;

    /// <summary>The card of all other levels.</summary>
    public required SceneObject card;

    /// <summary>The hand of the first level's hint.</summary>
    public required SceneObject hand;
    public required Image picture;
    public required Label text;
    public required Button closeButton, okButton;

    /// <summary>Returns whether there is anything to explain in a level.</summary>
    public static bool IsNeededIn(int level) => level == FirstLevel || introductions.ContainsKey(level);

    public override void Initialize(UIManager manager)
    {
        base.Initialize(manager);
        closeButton.Clicked += Close;
        okButton.Clicked += Close;
        level1.ActiveSelf = DataManager.Level == FirstLevel;
        if (level1.ActiveSelf) hand.MoveLocalXTo(SweepEnd, SweepTime).Ease(Ease.InOutQuad).Loops(-1, LoopKind.Yoyo);

        pausesGame = introductions.TryGetValue(DataManager.Level, out var introduction);
        card.ActiveSelf = pausesGame;
        if (!pausesGame) return;
        // A player who retries the level has just read it, so a tap anywhere is enough.
        if (GameManager.Instance!.explainedLevel == DataManager.Level) card.OnTap(Close).Get<Button>().PressedScale = 1;
        GameManager.Instance.explainedLevel = DataManager.Level;
        picture.Sprite = Assets.Sprite("art/merge/" + introduction.Sprite);
        text.SetTextByKey("merge_new_" + introduction.Name);
    }

    protected override void OnFrame()
    {
        if (level1.ActiveSelf && Input.IsHeld) Hide();
    }

    void Close() => HideAnimated();
}
