namespace Platform;

/// <summary>Messages that the maker sends to many players at once; the events come on a thread of the service.</summary>
public interface IPushMessages
{
    /// <summary>The address of this install.</summary>
    event Action<string>? TokenReceived;

    /// <summary>Who sent a message, and its content.</summary>
    event Action<string, IReadOnlyDictionary<string, string>>? MessageReceived;

    Task Subscribe(string topic);
    Task Unsubscribe(string topic);
}
