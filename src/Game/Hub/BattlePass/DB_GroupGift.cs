using System.Text.Json.Serialization;

/// <summary>Rewards that are claimed together.</summary>
public struct DB_GroupGift
{
    public string name = "";
    public DataResource[] data = [];

    public DB_GroupGift() { }

    [JsonIgnore] public readonly DataResource[] Data => data;
}
