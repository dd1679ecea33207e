using System.Text.Json.Serialization;

/// <summary>A ladder of rewards that is open for a while. Nothing in the game uses this.</summary>
public sealed class DB_BattlePass
{
    public DB_GiftBattlePass[] db_Gift = [];

    /// <summary>Seconds.</summary>
    public int timeActive;
    public DataResource[] gift_bonus_bank = [];

    [JsonIgnore] public DB_GiftBattlePass[] Db_Gift => db_Gift;
}
