namespace PimbrelMain;

/// <summary>Root of the fishing game.</summary>
public sealed class MiniGame3() : BaseID(EGameGet.Game_Fishing)
{
    protected override void OnStart() => UIManager.Instance?.ShowAudioMinigame();
}
