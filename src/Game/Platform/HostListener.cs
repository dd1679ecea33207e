namespace Platform;

/// <summary>Something that the phone's code calls back, on a thread of its own.</summary>
public abstract class HostListener(string interfaceName)
{
    public string InterfaceName { get; } = interfaceName;

    public abstract void Invoke(string method, object?[] arguments);
}
