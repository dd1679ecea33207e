namespace Pimbrel;

/// <summary>The name and icon of a game in the games tab.</summary>
public sealed class MinigameState
{
    /// <summary>Unique text key; also the prefix of the save key.</summary>
    public string nameMinigame = "";
    public Sprite? icon;
}
