namespace PimbrelMain;

/// <summary>The frame around the puzzle games.</summary>
public sealed partial class UIMinigameManager : Component
{
    public static UIMinigameManager? Instance { get; private set; }

    public Button SettingBtn = null!;

    /// <summary>The frame's own native ad.</summary>
    public SceneObject? gameAdsNative;
    public bool checkShowPopup;

    public void SetTextScore(string text) { }

    protected override void OnCreate()
    {
        if (!Instance.Exists()) Instance = this;
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
