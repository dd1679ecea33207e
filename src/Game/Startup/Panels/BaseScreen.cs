namespace GamePlugins;

/// <summary>
/// A full screen. Showing a screen sends the current one to the background; finishing it shows the one below again.
/// A screen that is part of a scene shows itself. Overridden lifecycle methods must call the base method.
/// </summary>
public abstract class BaseScreen : StackedPanel<BaseScreen>
{
    const float FlowCheckDelay = 0.5f;
    const int StepsBeforeStart = 2;

    bool isAniShow, isAniHide;
    bool isInitialized;
    int flagCheckFollow;

    public ScreenStatus screenStatus { get; private set; }
    public ScreenStatus screenStatusInLifecycle { get; private set; }

    /// <summary>Whether the screen has been shown and not hidden since.</summary>
    public bool isCallShow { get; private set; }

    protected override string Kind => "Screen";
    protected override Component RoutineHost => ScreenManager.Instance;
    protected override Stack<BaseScreen> refStacks => ScreenManager.Instance.screenStacks;

    protected override void OnCreate()
    {
        flagCheckFollow++;
        initScreen();
    }

    protected override void OnEnable()
    {
        flagCheckFollow++;
        screenStatusInLifecycle = ScreenStatus.Foreground;
    }

    protected override void OnDisable() => screenStatusInLifecycle = ScreenStatus.Background;

    protected override void OnStart()
    {
        flagCheckFollow++;
        checkFlowScreen();
        if (!isCallShow) Show(false);
    }

    public void initScreen()
    {
        if (isInitialized) return;
        isInitialized = true;
        InitAnimation();
    }

    public void checkFlowScreen()
    {
        if (flagCheckFollow <= StepsBeforeStart)
            throw new InvalidOperationException($"check that OnCreate and OnEnable of {GetType().Name} call the base method");
    }

    public void Show(bool isAni, Action? showCallback = null, Action? hideCallback = null)
    {
        LogStep("show");
        initScreen();
        CancelFollowUp();
        isCallShow = true;
        isAniShow = isAni || isAniHide;
        Owner.ActiveSelf = true;
        showCompletedCallback = showCallback;
        hideCompletedCallback = hideCallback;
        screenStatus = ScreenStatus.Foreground;
        if (refStacks.Count > 0) pushCurrScreenToBg();

        var manager = ScreenManager.Instance;
        manager.currentScreen = this;
        if (!refStacks.Contains(this))
        {
            manager.cacheScreen.Remove(this);
            refStacks.Push(this);
        }
        else if (refStacks.Count >= 2 && refStacks.Peek() != this)
        {
            MoveElementToTopStack(refStacks, mSortOrder);
        }
        ChangeSortOrder(refStacks.Max(screen => screen.mSortOrder) + 1);
        AnimateShow(isAniShow);
    }

    public void Hide(Action? hideCallback = null)
    {
        LogStep("hide");
        screenStatus = ScreenStatus.Background;
        hideCompletedCallback = hideCallback;
        onDisableControl();
        if (!isCallShow && !Owner.IsActive) return;
        isCallShow = false;
        AnimateHide(isAni: false, isFinish: false);
    }

    /// <summary>Closes the screen for good and shows the one below it.</summary>
    public void Finish(bool isAni, Action? hideCallback = null)
    {
        LogStep("finish");
        screenStatus = ScreenStatus.Destroy;
        hideCompletedCallback = hideCallback;
        onDisableControl();
        if (!isCallShow) return;
        isCallShow = false;
        AnimateHide(isAni, isFinish: true);
    }

    public void pushCurrScreenToBg()
    {
        LogStep("pushCurrScreenToBg");
        var current = ScreenManager.Instance.currentScreen;
        if (current.Exists() && current != this) current.Hide();
    }

    public void GotoForeground()
    {
        LogStep("GotoForeground");
        if (HasShowClip) PlayShowClip(OnShowFinish, margin: 0);
    }

    public void gotoBackground()
    {
        LogStep("gotoBackground");
        Owner.ActiveSelf = false;
        hideCompletedCallback?.Invoke();
        ScreenManager.Instance.ResetOrder();
    }

    public void AnimateShow(bool isAni)
    {
        Log.Info($"mysdk: Screen {Owner.Name} isAni={isAni}");
        if (isAni) PlayShowClip(OnShowFinish);
        else OnShowFinish();
    }

    /// <summary>
    /// Hides or closes the screen, after its hiding animation if it was shown with an animation.
    /// <paramref name="isAni"/> is only logged.
    /// </summary>
    public void AnimateHide(bool isAni, bool isFinish)
    {
        Log.Info($"mysdk: Screen {Owner.Name} AnimateHide, isAni={isAni}, isFinish={isFinish}");
        isAniHide = isAniShow && HasHideClip;
        Action next = isFinish ? Destroy : gotoBackground;
        if (isAniHide) PlayHideClip(next);
        else next();
    }

    public virtual void OnShowFinish()
    {
        Log.Info($"mysdk: Screen {Owner.Name} OnShowFinish");
        // Scheduled first, as the callback may close the screen, which schedules its end.
        ScheduleFollowUp(FlowCheckDelay, checkFlowScreen);
        onEnableControl();
        showCompletedCallback?.Invoke();
    }

    public void Destroy()
    {
        LogStep("Destroy");
        CancelFollowUp();
        RemoveFromStack();
        var manager = ScreenManager.Instance;
        if (manager.currentScreen == this)
        {
            manager.currentScreen = null;
            if (refStacks.TryPeek(out var below)) below.Show(false);
        }
        CacheOrDestroy(manager.cacheScreen);
        hideCompletedCallback?.Invoke();
        manager.ResetOrder();
    }

    /// <summary>Called when nothing covers the screen any more.</summary>
    public virtual void onEnableControl() => LogStep("onEnableControl of");

    /// <summary>Called when a popup or another screen covers the screen.</summary>
    public virtual void onDisableControl() => LogStep("onDisableControl of");
}
