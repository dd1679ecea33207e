namespace Platform;

/// <summary>Bridge to the phone's native code, for calls out and messages back.</summary>
public static class HostBridge
{
    static HostBridge() => Statics.OnReset(() =>
    {
        Runtime = new NoHost();
        Message = null;
    });

    /// <summary>Raised on the sender's thread for a message to a named scene object: (object, method, text).</summary>
    public static event Action<string, string, string>? Message;

    /// <summary>Set by the program before the first scene opens.</summary>
    public static IHostRuntime Runtime { get; set; } = new NoHost();

    public static void SendMessage(string objectName, string method, string text) => Message?.Invoke(objectName, method, text);

    sealed class NoHost : IHostRuntime
    {
        public object CurrentActivity => this;
        public IHostObject New(string className, params object?[] arguments) =>
            throw new InvalidOperationException($"can't create {className}: no phone connected");
    }
}
