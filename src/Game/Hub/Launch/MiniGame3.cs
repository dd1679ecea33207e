namespace PimbrelMain;

/// <summary>Root of the fishing game.</summary>
public sealed class MiniGame3 : BaseID
{
    public MiniGame3() => id = 2;

    protected override void OnStart() => UIManager.Instance?.ShowAudioMinigame();
}
