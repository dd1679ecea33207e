namespace Pimbrel;

/// <summary>A game of the games tab.</summary>
public sealed class Minigame
{
    public MinigameState minigameState = new();
    public int starToUnlock;

    /// <summary>Identifies the game in the ad placements of the puzzle games.</summary>
    public int gameID;

    public bool isUnlocked
    {
        get => Prefs.GetBool(minigameState.nameMinigame + "_Unlocked");
        set => Prefs.SetBool(minigameState.nameMinigame + "_Unlocked", value);
    }
}
