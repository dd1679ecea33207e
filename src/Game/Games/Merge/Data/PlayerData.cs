/// <summary>The player's record in the merge game.</summary>
public sealed class PlayerData
{
    public string prefData = "";
    public long lastTimeLogin;
    public long firstTimeJoinGame;
    public string? playerName;
    public int avatar_id = 1;
}
