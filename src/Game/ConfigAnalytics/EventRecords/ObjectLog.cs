namespace duzero.sdk;

/// <summary>One record: named values in the order in which they were set.</summary>
public sealed class ObjectLog
{
    public Dictionary<string, object?> log = [];
    public bool sended, sendedServer;
}
