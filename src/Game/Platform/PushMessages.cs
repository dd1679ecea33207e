namespace Platform;

/// <summary>Provides access to push messages.</summary>
public static class PushMessages
{
    static PushMessages() => Statics.OnReset(() => Service = new NoService());

    /// <summary>Set by the program before the first scene opens.</summary>
    public static IPushMessages Service { get; set; } = new NoService();

    sealed class NoService : IPushMessages
    {
        public event Action<string>? TokenReceived { add { } remove { } }
        public event Action<string, IReadOnlyDictionary<string, string>>? MessageReceived { add { } remove { } }
        public Task Subscribe(string topic) => Task.CompletedTask;
        public Task Unsubscribe(string topic) => Task.CompletedTask;
    }
}
