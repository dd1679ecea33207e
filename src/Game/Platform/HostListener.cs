namespace Platform;

/// <summary>Listener that native code calls back on the phone's thread.</summary>
public abstract class HostListener(string interfaceName)
{
    public string InterfaceName { get; } = interfaceName;

    public abstract void Invoke(string method, object?[] arguments);
}
