using System.Net.NetworkInformation;

namespace Platform;

/// <summary>Whether there is a network at all, which may still lead nowhere, and who answers on it.</summary>
public static class Network
{
    static Network() => Statics.OnReset(() => (IsThere, StandIn) = (NetworkInterface.GetIsNetworkAvailable, static _ => null));

    public static Func<bool> IsThere { get; set; } = NetworkInterface.GetIsNetworkAvailable;

    /// <summary>Answers for servers that are only played, on any thread; null sends a request out into the world.</summary>
    public static Func<HttpRequestMessage, HttpResponseMessage?> StandIn { get; set; } = static _ => null;
}
