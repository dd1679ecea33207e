namespace Simulator;

/// <summary>The "web" member of the script.</summary>
public sealed class WebScript
{
    /// <summary>Whether the phone has no network connection.</summary>
    public bool IsOffline;
}
