namespace Platform;

/// <summary>The phone's own code, called by class and method name.</summary>
public interface IHostRuntime
{
    /// <summary>Handed to phone calls that want the running activity.</summary>
    object CurrentActivity { get; }

    IHostObject New(string className, params object?[] arguments);
}

/// <summary>
/// An object of the phone's code. Arguments keep their exact types (string, bool, int, float, long, double);
/// an unknown method or a wrong type throws.
/// </summary>
public interface IHostObject
{
    void Call(string method, params object?[] arguments);
    T Call<T>(string method, params object?[] arguments);
}

/// <summary>Something that the phone's code calls back, on a thread of its own.</summary>
public abstract class HostListener(string interfaceName)
{
    public string InterfaceName { get; } = interfaceName;

    public abstract void Invoke(string method, object?[] arguments);
}

/// <summary>The way to the phone's code, and its messages back.</summary>
public static class HostBridge
{
    /// <summary>Set by the program before the first scene opens.</summary>
    public static IHostRuntime Runtime { get; set; } = new NoHost();

    /// <summary>Hears messages to a named scene object: (object, method, text), on the sender's thread.</summary>
    public static event Action<string, string, string>? Message;

    static HostBridge() => Statics.OnReset(() =>
    {
        Runtime = new NoHost();
        Message = null;
    });

    public static void SendMessage(string objectName, string method, string text) => Message?.Invoke(objectName, method, text);

    sealed class NoHost : IHostRuntime
    {
        public object CurrentActivity => this;
        public IHostObject New(string className, params object?[] arguments) => throw new InvalidOperationException($"no phone is connected that knows {className}");
    }
}
