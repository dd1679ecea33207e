/// <summary>The local notifications that come with the game.</summary>
public sealed class NotifyObject
{
    /// <summary>Each version is handed to the phone once.</summary>
    public int ver;
    public List<NotiData> data = [];

    /// <summary>Returns the notifications as JSON for the phone, or "" if there are none.</summary>
    public string data2String() => data.Count == 0 ? "" : Json.Write(data);

    /// <summary>Returns the first notification for each time ("09:30").</summary>
    public Dictionary<string, NotiData> getGroupNoti()
    {
        var groups = new Dictionary<string, NotiData>();
        foreach (var entry in data) groups.TryAdd($"{entry.hour:00}:{entry.minus:00}", entry);
        return groups;
    }
}
