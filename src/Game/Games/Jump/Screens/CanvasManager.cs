namespace PimbrelJump;

/// <summary>The game's canvases: warning arrows, the challenge offer and the slot of the spoken advertisement.</summary>
public sealed class CanvasManager : Component
{
    public static CanvasManager? instance { get; private set; }

    public JumpWarningGUI JumpWarningGUI = null!;

    /// <summary>Makes the first run's guide below a parent.</summary>
    public Action<SceneObject>? tutorial;
    public UiRect? rectAudio;
    public UIpopupChallenge CanvasChallenge = null!;

    public UIpopupChallenge canvasChallenge => CanvasChallenge;

    public void SetUpMapDefault() => GameManager.Instance.OrNull()?.SetUpMapDefault();
}
