/// <summary>
/// Guides the player to a button: dims everything else and points a hand at it until it is tapped. Remembers completed hints.
/// </summary>
public sealed partial class UITutorial : Singleton<UITutorial>
{
    /// <summary>The first <see cref="TutorialStep"/>: the player hasn't done anything yet.</summary>
    public const int NotStarted = 0;

    /// <summary>The player has opened a game.</summary>
    public const int Play = 1;

    /// <summary>The player was guided to the chapter.</summary>
    public const int Chapter = 2;

    /// <summary>The player has built something.</summary>
    public const int Building = 3;

    const string CompletedKey = "completed_tutorial_";
    const float DimAlpha = 0.6f;

    /// <summary>Used when everything else can still be tapped.</summary>
    const float OpenDimAlpha = 0.35f;
    const float AppearTime = 0.5f;
    const float HandHeight = 240;

    public required Image fillImage;
    public required SceneObject guideButtonClick;
    public required SceneObject handRectTransform;
    public required RigRenderer skeletonGraphic;

    Button? guided, copy;
    Group? guidedGroup;
    bool addedGroup;
    string hintKey = "";

    /// <summary>Whether the hand is guiding the player to a button.</summary>
    public bool IsGuiding => guided != null;

    /// <summary>
    /// Current step of the hub's tutorial. A hint is shown again if the player closed the game before following it.
    /// </summary>
    public static int TutorialStep { get => Prefs.GetInt("tut_step_x"); set => Prefs.SetInt("tut_step_x", value); }

    public static bool IsCompletedTutorial(string id) => Prefs.GetBool(CompletedKey + id);

    public static void CompleteTutorial(string id) => Prefs.SetBool(CompletedKey + id, true);

    /// <summary>
    /// Points at a button after a delay in seconds. Returns the copy that the player taps. The tap ends the guide, marks a non-empty key
    /// as completed, clicks the button, and then runs what the caller added to the copy.
    /// A hint with a key is repeated until it is completed, so the player may ignore it and tap anything else.
    /// </summary>
    public Button GuideButtonClick(Button buttonToClick, float delay, Color color, string key)
    {
        EndGuide();
        guided = buttonToClick;
        hintKey = key;
        copy = buttonToClick.Owner.Clone(guideButtonClick).Get<Button>();
        copy.Clicked = () =>
        {
            EndGuide();
            if (key != "") CompleteTutorial(key);
            buttonToClick.Clicked?.Invoke();
        };
        fillImage.TakesPointers = key == "";
        fillImage.Tint = Color.Black.WithAlpha(0);
        fillImage.Owner.ActiveSelf = true;
        After(delay, Appear);
        return copy;
    }

    // End the guide when its button disappears. Otherwise the screen would stay dimmed, or the copy visible while its window shrinks.
    protected override void OnFrame()
    {
        if (guided is { IsLive: false } || guided?.Owner.FindAbove<PopupRoot>() is { IsClosing: true }) EndGuide();
        UpdateHand();
        if (hintKey == "") return;
        for (var i = 0; i < Input.Touches.Count && guided != null; i++)
        {
            if (Input.Touches[i].Phase == TouchPhase.Began)
                HandleTouch(Canvas.FromScreen(Input.Touches[i].Screen));
        }
    }

    /// <summary>Called each frame. Implemented by the merge game, where the hand also shows how to use boosters.</summary>
    partial void UpdateHand();

    void HandleTouch(Vector2 position)
    {
        if (guided!.Owner.Rect.Contains(position))
        {
            if (guideButtonClick.ActiveSelf) return;
            // A player who taps the button before the hand appears already knows it.
            CompleteTutorial(hintKey);
        }
        EndGuide();
    }

    void Appear()
    {
        if (!guided.Exists() || !copy.Exists()) return;
        guidedGroup = guided.Owner.GetOrNull<Group>();
        addedGroup = guidedGroup == null;
        guidedGroup ??= guided.Owner.Add<Group>();
        guidedGroup.Alpha = 0;

        var rect = copy.Owner.Rect;
        rect.AnchorMin = Vector2.Zero;
        rect.AnchorMax = Vector2.Zero;
        rect.SizeDelta = guided.Owner.Rect.Size;
        copy.Owner.WorldScale = guided.Owner.WorldScale;
        copy.Owner.Position = guided.Owner.Position;

        // Point below the centre, so that the hand doesn't hide the caption; near the lower edge, point from above.
        var area = guided.Owner.Rect.Local;
        var side = guided.Owner.Position.Y < HandHeight - Canvas.Size.Y / 2 ? -1 : 1;
        handRectTransform.LocalScale = new Vector2(1, side);
        handRectTransform.Position = guided.Owner.ToWorld(area.Center - new Vector2(0, side * area.Height / 4));

        guideButtonClick.ActiveSelf = true;
        handRectTransform.ActiveSelf = true;
        skeletonGraphic.Play("Click2", loop: true);
        var dimAlpha = hintKey == "" ? DimAlpha : OpenDimAlpha;
        Tweening.Value(0, dimAlpha, AppearTime, alpha => fillImage.Tint = Color.Black.WithAlpha(alpha), fillImage).Unscaled();
    }

    void EndGuide()
    {
        if (guided == null) return;
        StopRoutines();
        Tweens.Kill(fillImage);
        foreach (var part in new[] { fillImage.Owner, guideButtonClick, handRectTransform }) part.ActiveSelf = false;
        if (guidedGroup.Exists())
        {
            guidedGroup.Alpha = 1;
            if (addedGroup) guidedGroup.DestroyComponent();
        }
        copy.OrNull()?.Owner.Destroy();
        guided = null;
        copy = null;
        guidedGroup = null;
    }
}
