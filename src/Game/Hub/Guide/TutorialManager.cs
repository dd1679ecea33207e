namespace PimrbelTutorial;

using PimbrelMain;

/// <summary>
/// Leads a new player through the home tab: play, build, claim the daily gift. Each button to press is shown as a copy on a
/// dark overlay, with a hand that points at it.
/// </summary>
public sealed class TutorialManager : Component
{
    const string BuildMarker = "vt3", DailyMarker = "vt5";
    const float OverlayAlpha = 0.6f, ScaleInPopup = 0.3f;

    /// <summary>The dark overlay.</summary>
    public required SceneObject _blackImg;
    public required SceneObject _handClick;

    public required SceneObject _BtnPlayGame, _BtnBuildChaper, _dayly, _selectionMiniGame;
    public required Button _btnPlayGame, _btnBuildChapter, _btnDaily, _btnNextMiniGame;
    public required SceneObject _positonHandClickPlay, _positonHandClickBuild, _positonHandClickButtonDaily, _positonHandClickNextMiniGame;

    /// <summary>Degrees by which the hand rocks.</summary>
    public float rotationHand = 25;

    /// <summary>Seconds per swing of the hand.</summary>
    public float timeRotation = 1;

    /// <summary>Fade duration of the dark overlay in seconds.</summary>
    public float timeFellImg = 1;

    /// <summary>Where the hand points in the build popup.</summary>
    public SceneObject? _positonHandClickButtonBuild;

    /// <summary>Where the hand points in the popup of the daily gift.</summary>
    public SceneObject? _positonHandClickButtonDailyClame;

    /// <summary>Whether the return from the first game was handled.</summary>
    public bool check;

    /// <summary>Whether the guide's play button still works.</summary>
    public bool check_playing = true;
    public SceneObject? homeUI;
    public HomeUI? _home;

    bool hasStarted;

    public void ClickPlayGame()
    {
        if (!check_playing) return;
        check_playing = false;
        MinigamesUI.GoTo(EGameGet.Game_Jump);
        Hide(_blackImg, _BtnPlayGame, _handClick);
    }

    public void ClickBuild()
    {
        _home!.buildChapter();
        Hide(_blackImg, _BtnBuildChaper);
        _positonHandClickButtonBuild = MoveHandTo(BuildMarker);
    }

    public void ClickDaily()
    {
        _home!.DailyOpen();
        _positonHandClickButtonDailyClame = MoveHandTo(DailyMarker);
        Hide(_blackImg, _dayly);
        _handClick.ActiveSelf = true;
    }

    public void ClickNextMiniGame()
    {
        Hide(_blackImg, _selectionMiniGame);
        End();
    }

    /// <summary>Points at the chapter when the player returns from the first game.</summary>
    public void ComeBackHome()
    {
        if (check) return;
        check = true;
        // The copy of the play button is still visible if the player started a different game.
        Hide(_BtnPlayGame);
        PointAt(_BtnBuildChaper, _positonHandClickBuild);
    }

    /// <summary>Hides the hand once the player has done what it points at.</summary>
    public void endHandClick()
    {
        ReturnHand();
        _handClick.ActiveSelf = false;
    }

    /// <summary>Points at the daily gift when the build popup closes.</summary>
    public void exitBuilChapter()
    {
        ReturnHand();
        PointAt(_dayly, _positonHandClickButtonDaily);
    }

    /// <summary>Ends the guide when the daily gift closes.</summary>
    public void exitDaily() => End();

    /// <summary>Shows the overlay with the first button to press.</summary>
    public void OnBlackImg(SceneObject blackImg, Action<SceneObject> btnPlayOnAction)
    {
        blackImg.ActiveSelf = true;
        FellAphaImg(blackImg.Get<Image>(), active: true);
        RotateBackAndForth(_handClick, _positonHandClickPlay);
        btnPlayOnAction(_BtnPlayGame);
    }

    public void ActiveButtonPlayGame(SceneObject otherGameOnActive, bool condition) => otherGameOnActive.ActiveSelf = condition;

    /// <summary>Fades the overlay in or out.</summary>
    public void FellAphaImg(Image otherImg, bool active)
    {
        var from = active ? 0 : 1f;
        var to = active ? OverlayAlpha : 0;
        Tweening.Value(from, to, timeFellImg, alpha => otherImg.Tint = otherImg.Tint.WithAlpha(alpha), otherImg.Owner);
        otherImg.Tint = otherImg.Tint.WithAlpha(from);
    }

    /// <summary>Rocks the hand back and forth over an object in an endless loop.</summary>
    public void RotateBackAndForth(SceneObject other, SceneObject otherPosition)
    {
        Tweens.Kill(other);
        other.Position = otherPosition.Position;
        other.LocalRotation = 0;
        other.RotateBy(rotationHand, timeRotation).PingPong();
    }

    protected override void OnCreate()
    {
        homeUI = Scenes.FindObject("HomeUI");
        _home = homeUI?.GetOrNull<HomeUI>();
        if (_home == null)
        {
            Log.Info("no see HomeUI");
            return;
        }

        _home.OnObjectDestroyed += ComeBackHome;
        _home.endHandClickTutotial += endHandClick;
        _home.exitBuildChapter += exitBuilChapter;
        _home.exitDailyTutorial += exitDaily;

        _btnPlayGame.Clicked += ClickPlayGame;
        _btnBuildChapter.Clicked += ClickBuild;
        _btnDaily.Clicked += ClickDaily;
        _btnNextMiniGame.Clicked += ClickNextMiniGame;
    }

    protected override void OnEnable()
    {
        if (_home == null) return;
        if (hasStarted)
        {
            // The balances are refreshed when the tab is shown, which hides the hand.
            if (_blackImg.ActiveSelf) _handClick.ActiveSelf = true;
            return;
        }
        hasStarted = true;
        OnBlackImg(_blackImg, copy => ActiveButtonPlayGame(copy, condition: true));
    }

    protected override void OnDestroy()
    {
        if (!_home.Exists()) return;
        _home.OnObjectDestroyed -= ComeBackHome;
        _home.endHandClickTutotial -= endHandClick;
        _home.exitBuildChapter -= exitBuilChapter;
        _home.exitDailyTutorial -= exitDaily;
    }

    void End()
    {
        ReturnHand();
        Manager.Instance.Tutorial = false;
        Owner.Destroy();
    }

    void PointAt(SceneObject copy, SceneObject target)
    {
        _blackImg.ActiveSelf = true;
        copy.ActiveSelf = true;
        _handClick.ActiveSelf = true;
        FellAphaImg(_blackImg.Get<Image>(), active: true);
        RotateBackAndForth(_handClick, target);
    }

    /// <summary>Moves the hand to a marker in the popup that has just opened.</summary>
    SceneObject MoveHandTo(string marker)
    {
        var target = Scenes.FindObject(marker);
        if (target == null)
        {
            Log.Info("not found");
            target = Owner.Root;
        }
        _handClick.SetParent(target, keepWorldTransform: false);
        _handClick.LocalPosition = Vector2.Zero;
        _handClick.LocalScale = new Vector2(ScaleInPopup);
        return target;
    }

    /// <summary>Moves the hand back to the guide, because the popup's content may soon be destroyed.</summary>
    void ReturnHand()
    {
        _handClick.SetParent(Owner);
        _handClick.LocalScale = Vector2.One;
    }

    static void Hide(params SceneObject[] parts)
    {
        foreach (var part in parts) part.ActiveSelf = false;
    }
}
