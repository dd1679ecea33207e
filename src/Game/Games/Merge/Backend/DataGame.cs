using System.Text.Json.Serialization;

/// <summary>The backend's record of a player's merge game.</summary>
public sealed class DataGame
{
    public PlayerData? playerData = new();
    public int score_leagues;
    public int level;
    public int classic_high_score;
    public int rank;
    public bool has_golden_name;
    public long time_login_new_day;

    /// <summary>0 for a human player.</summary>
    public byte type_player;

    [JsonIgnore] public bool IsPlayer => type_player == 0;

    /// <summary>Id of the player's avatar, or a random one if there is no player data.</summary>
    [JsonIgnore]
    public int avatar_id
    {
        get => playerData?.avatar_id
            ?? Dice.Shared.Next(1, Math.Max(2, DataManager.Instance?.avatarContainer.container.Length ?? 0));
        set => (playerData ??= new()).avatar_id = value;
    }
}
