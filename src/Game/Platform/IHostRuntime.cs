namespace Platform;

/// <summary>The phone's own code, called by class and method name.</summary>
public interface IHostRuntime
{
    /// <summary>Handed to phone calls that want the running activity.</summary>
    object CurrentActivity { get; }

    IHostObject New(string className, params object?[] arguments);
}
