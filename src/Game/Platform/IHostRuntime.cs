namespace Platform;

/// <summary>The phone's native code, called by class and method name.</summary>
public interface IHostRuntime
{
    /// <summary>The running activity, which some native calls take as an argument.</summary>
    object CurrentActivity { get; }

    IHostObject New(string className, params object?[] arguments);
}
