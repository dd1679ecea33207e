using System.Text.Json.Serialization;

/// <summary>One step of a reward track.</summary>
public sealed class DB_EventGift
{
    /// <summary>Progress at which the step can be claimed.</summary>
    public int require;
    public int limitAmount;
    public DataResource[] data = [];

    [JsonIgnore] public string idEvent { get; set; } = "";

    /// <summary>Index in its track.</summary>
    [JsonIgnore] public short idGift { get; set; }
    [JsonIgnore] public EEventGiftName type { get; set; }

    public void Init(string idEvent, short idGift, EEventGiftName type)
    {
        this.idEvent = idEvent;
        this.idGift = idGift;
        this.type = type;
    }

    public void CopyData(DB_EventGift? from)
    {
        if (from == null) return;
        Init(from.idEvent, from.idGift, from.type);
        require = from.require;
        limitAmount = from.limitAmount;
        data = [.. from.data.Select(static reward =>
        {
            var copy = new DataResource();
            copy.CopyData(reward);
            return copy;
        })];
    }
}
