using System.Text.Json.Serialization;

/// <summary>A series of rewards that can be earned for a limited time. Nothing in the game uses this.</summary>
public sealed class DB_BattlePass
{
    public DB_GiftBattlePass[] db_Gift = [];

    /// <summary>Duration in seconds.</summary>
    public int timeActive;
    public DataResource[] gift_bonus_bank = [];

    [JsonIgnore] public DB_GiftBattlePass[] Db_Gift => db_Gift;
}
