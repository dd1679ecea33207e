using System.Net.NetworkInformation;

namespace Platform;

/// <summary>Reports whether there is a network connection (not necessarily internet access), and lets a stand-in answer web requests.</summary>
public static class Network
{
    static Network() => Statics.OnReset(() => (IsAvailable, StandIn) = (NetworkInterface.GetIsNetworkAvailable, static _ => null));

    public static Func<bool> IsAvailable { get; set; } = NetworkInterface.GetIsNetworkAvailable;

    /// <summary>Answers requests to simulated servers, on any thread; null lets a request go out to the real network.</summary>
    public static Func<HttpRequestMessage, HttpResponseMessage?> StandIn { get; set; } = static _ => null;
}
