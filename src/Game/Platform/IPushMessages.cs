namespace Platform;

/// <summary>Push messages that the publisher sends to many players at once. The events are raised on a thread of the service.</summary>
public interface IPushMessages
{
    /// <summary>Raised with the token that addresses this install.</summary>
    event Action<string>? TokenReceived;

    /// <summary>Raised with the sender and the data of a message.</summary>
    event Action<string, IReadOnlyDictionary<string, string>>? MessageReceived;

    Task Subscribe(string topic);
    Task Unsubscribe(string topic);
}
