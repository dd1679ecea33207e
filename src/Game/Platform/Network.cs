using System.Net.NetworkInformation;

namespace Platform;

/// <summary>Tells whether there is a network connection (not necessarily internet access), and lets a stand-in answer web requests.</summary>
public static class Network
{
    static Network() => Statics.OnReset(() => (IsThere, StandIn) = (NetworkInterface.GetIsNetworkAvailable, static _ => null));

    public static Func<bool> IsThere { get; set; } = NetworkInterface.GetIsNetworkAvailable;

    /// <summary>Answers requests to simulated servers, on any thread; null lets a request go out to the real network.</summary>
    public static Func<HttpRequestMessage, HttpResponseMessage?> StandIn { get; set; } = static _ => null;
}
