namespace PimbrelMain;

using Pimbrel;

// Panels and popups, and what is visible behind them.
public sealed partial class UIManager
{
    /// <summary>Plane distances of the hub's canvas: in front of the chapter scene, and behind it.</summary>
    public const int InFrontOfScene = 100, BehindScene = 999;

    const float SecondsToPop = 0.25f, SecondsToSettle = 0.1f, SecondsToReveal = 0.25f;

    public float targetScale = 1;
    public float duration = 1;
    public BaseUI? currentUI;

    /// <summary>Replaces the current panel with another.</summary>
    public void ShowPanel(BaseUI currentPanel)
    {
        var isFirst = !currentUI.Exists();
        if (!isFirst) currentUI!.Owner.ActiveSelf = false;
        currentUI = currentPanel;
        if (currentPanel is HomeUI)
        {
            if (!isFirst) currentPanel.Owner.ActiveSelf = true;
            return;
        }
        currentPanel.Owner.ActiveSelf = true;
        ScaleUp(currentPanel.Owner);
    }

    public void ScaleUp(SceneObject _object)
    {
        _object.LocalScale = Vector2.Zero;
        _object.ScaleTo(targetScale, duration).Ease(Ease.OutQuad);
    }

    public void ShowHomeUiPanel() => ShowPanel(homeUI);
    public void ShowShopUIPanel() => ShowPanel(shopUI);
    public void ShowStoryUIPanel() => ShowPanel(stotyUI);
    public void ShowMinigamesUIPanel() => SwitchPopup(GamesTab, false);
    public void ShowShopUI() => After(0.2f, ShowShopUIPanel);
    public void ShowStoryUI() => After(0.2f, ShowStoryUIPanel);

    /// <summary>Scales in a panel with an overshoot.</summary>
    public static void AnimationOpentPopup(SceneObject objPopup, Action? onCompeleted)
    {
        objPopup.ActiveSelf = true;
        Tweens.Kill(objPopup);
        objPopup.LocalScale = Vector2.Zero;
        objPopup.ScaleTo(1.2f, SecondsToPop).Unscaled().OnDone(() =>
            objPopup.ScaleTo(1, SecondsToSettle).Unscaled().OnDone(() => onCompeleted?.Invoke()));
    }

    public void OpenDailyPopup(float TimeUpDown) => listenDaily.Owner.OpenPopup(TimeUpDown);

    public void OnpenTimeReward(float timeUpDown) => listenRewardTime.Owner.Children[0].OpenPopup(timeUpDown);

    /// <summary>
    /// Opens the daily gift on a new day, unless a chapter gift is due or the player hasn't discovered the daily gift yet.
    /// </summary>
    public void CheckNewDayShowPopup()
    {
        if (!IsShowingGift && UITutorial.IsCompletedTutorial(Pimbrel.UIDaily.HintKey)) listenDaily.CheckDay();
    }

    /// <summary>Shows or hides the home tab with its scene, and the bars.</summary>
    public void ShowMinigameInGame(bool check)
    {
        foreach (var part in (SceneObject[])[homeUI.chapter, homeUI.Owner, TopHolder, bottomBtn]) part.ActiveSelf = check;
        if (Camera.Main is { } camera) camera.Owner.Position = Vector2.Zero;
    }

    /// <summary>Puts a game's canvas in front of the game's world.</summary>
    public void ChangeCamUI(Canvas canvas) => canvas.Order = Math.Max(canvas.Order, 0);

    /// <summary>Makes the hub ignore taps until its canvas is back in front of the scene.</summary>
    public void IgnoreTaps() => rectTransformCanvas.GetOrAdd<Group>().TakesPointers = false;

    /// <summary>Fades the hub's canvas out to reveal the chapter scene, or back in.</summary>
    public void ChangerDisCanvas(int dis)
    {
        var group = rectTransformCanvas.GetOrAdd<Group>();
        group.TakesPointers = dis < BehindScene;
        Tweens.Kill(group);
        Tweening.Value(group.Alpha, dis < BehindScene ? 1 : 0, SecondsToReveal, alpha => group.Alpha = alpha, group);
    }

    /// <summary>Hides the tabs while an earlier chapter is viewed (false), or shows them again.</summary>
    public void TurnOffUI(bool check)
    {
        conten.ActiveSelf = bottomBtn.ActiveSelf = check;
        _viewOldChapterScrolView.ActiveSelf = !check;
        _viewOldChapterScrolView.LocalScale = Vector2.Zero;
        _viewOldChapterScrolView.ScaleTo(1, 0.5f).Ease(Ease.OutBack);
    }

    /// <summary>Whether a game is loading. During that time, the tab must not change, because the game returns to it.</summary>
    bool IsGameLoading => loading.Owner.IsActive;

    /// <summary>Whether the chapter scene is shown without the hub. A new chapter is shown a moment longer.</summary>
    bool IsShowingScene => rectTransformCanvas.GetOrNull<Group>() is { TakesPointers: false } || _NextChapter.isActor;

    /// <summary>Whether a chapter's gift is about to be shown, is open, or is just closing.</summary>
    bool IsShowingGift => claimGift.Owner.IsActive || BuildManager.Instance is { IsGiftDue: true };

    /// <summary>Whether something covers the tab, or is about to, so that no popup may open by itself.</summary>
    public bool IsCovered => IsGameLoading || IsShowingScene || IsShowingGift || rectTransformCanvas.FindBelow<PopupRoot>() != null;

    /// <summary>Whether a popup may open by itself: nothing covers the tab, and no hint points at a button.</summary>
    public bool CanInterrupt => !IsCovered && UITutorial.Instance is not { IsGuiding: true };

    protected override void OnFrame()
    {
        if (!rectTransformCanvas.IsActive || IsGameLoading) return;
        if (Input.WasPressed(Key.Escape)) GoBack();
        else if (Input.WasPressed(Key.Enter) && homeUI.btnPlay.IsLive && PopupRoot.Top == null) Input.Tap(homeUI.btnPlay.Owner);
    }

    /// <summary>Handles the back key: closes whatever is on top, and finally returns to the home tab.</summary>
    void GoBack()
    {
        // A chapter's gift covers all popups of the hub, but not those of other canvases.
        if (claimGift.Owner.IsActive && PopupRoot.Top?.Owner.IsWithin(rectTransformCanvas) != false)
        {
            claimGift.GoBack();
            return;
        }
        if (PopupRoot.GoBack()) return;
        if (_viewOldChapterScrolView.ActiveSelf) _viewOldChapterScrolView.Get<BackToCurChapter>().ReturnToCurChapter();
        else if (currentIDPanel != HomeTab) SwitchPopup(HomeTab, true);
    }

    /// <summary>Shows an audio ad in the slot that the current game reserves for it.</summary>
    public void ShowAudioMinigame() => AdAudioHelper.show(rectAudio.FindAbove<Canvas>(), rectAudio.Rect);
}
