namespace Pimbrel;

/// <summary>How a game looks in the list.</summary>
public sealed class MinigameState
{
    /// <summary>Unique; the stem of its key.</summary>
    public string nameMinigame = "";
    public Sprite? icon;
}
