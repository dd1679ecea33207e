using Platform;

namespace Simulator;

/// <summary>Gives this install a push token, but never sends a message.</summary>
sealed class SimulatedPush(SimulatedPhone phone) : IPushMessages
{
    const string Name = "push";
    const double TokenDelay = 0.4;

    public event Action<string>? TokenReceived;
    public event Action<string, IReadOnlyDictionary<string, string>>? MessageReceived { add { } remove { } }

    public Task Subscribe(string topic)
    {
        phone.Log.Write("call", Name, nameof(Subscribe), [topic]);
        phone.Replies.After(TokenDelay, () => TokenReceived?.Invoke("simulated-" + GameUtil.AdvertisingId()));
        return Task.CompletedTask;
    }

    public Task Unsubscribe(string topic)
    {
        phone.Log.Write("call", Name, nameof(Unsubscribe), [topic]);
        return Task.CompletedTask;
    }
}
