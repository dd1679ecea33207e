namespace PimbrelJump;

/// <summary>The game's canvases: warning arrows, the challenge offer and the slot for audio ads.</summary>
public sealed class CanvasManager : Component
{
    public required JumpWarningGUI JumpWarningGUI;

    public required UIpopupChallenge CanvasChallenge;

    /// <summary>Builds the first run's tutorial below the given parent.</summary>
    public required Action<SceneObject> tutorial;
    public UiRect? rectAudio;

    public static CanvasManager? instance { get; private set; }
    public UIpopupChallenge canvasChallenge => CanvasChallenge;

    protected override void OnCreate()
    {
        if (!instance.Exists()) instance = this;
    }

    protected override void OnEnable() => ShowAudio();

    protected override void OnStart()
    {
        JumpWarningGUI.Init();
        if (GameManager.Instance!.hasTutorial) tutorial(Owner);
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    public void SetUpMapDefault() => GameManager.Instance!.SetUpMapDefault();

    void ShowAudio()
    {
        if (rectAudio != null) AdAudioHelper.show(rectAudio.Owner.FindAbove<Canvas>(), rectAudio);
    }
}
