using System.Net.NetworkInformation;

namespace Platform;

/// <summary>Whether there is a network at all; it may still lead nowhere.</summary>
public static class Network
{
    static Network() => Statics.OnReset(() => IsThere = NetworkInterface.GetIsNetworkAvailable);

    public static Func<bool> IsThere { get; set; } = NetworkInterface.GetIsNetworkAvailable;
}
