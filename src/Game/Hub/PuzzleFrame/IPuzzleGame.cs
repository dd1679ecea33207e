namespace Hub;

/// <summary>
/// A puzzle collection as seen by the screens around it. The component that implements it is on or below the game's root.
/// </summary>
public interface IPuzzleGame
{
    /// <summary>Whether an ad is shown before a replay.</summary>
    bool HasAdBeforeReplay { get; }

    /// <summary>Levels won since the collection was opened, or since the last game over.</summary>
    int WinStreak { get; }

    /// <summary>The longest winning streak before the last win.</summary>
    int PreviousBestStreak { get; }

    /// <summary>The achievement that pays for wins in a row, if there is one.</summary>
    EMission? Achievement { get; }

    /// <summary>Returns the current level's name for ad placements.</summary>
    string GetLevelID();

    /// <summary>Restarts the current level.</summary>
    void PlayAgain();

    /// <summary>Begins the level after the one that was won.</summary>
    void NextLevel();
}
