/// <summary>The player's record in the merge game.</summary>
public sealed class PlayerData
{
    /// <summary>Key-value pairs as JSON.</summary>
    public string prefData = "";

    /// <summary>When the player first opened the game on the latest day of play, in Unix milliseconds.</summary>
    public long lastTimeLogin;

    /// <summary>When the player first opened the game, in Unix milliseconds.</summary>
    public long firstTimeJoinGame;
    public string? playerName;
    public int avatar_id = 1;
}
