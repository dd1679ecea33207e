namespace Simulator;

/// <summary>The "web" member of the script.</summary>
public sealed class WebScript
{
    /// <summary>The phone has no network.</summary>
    public bool IsOffline;
}
