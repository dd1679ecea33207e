using System.Net.NetworkInformation;

namespace Platform;

/// <summary>
/// Reports whether there is a network connection (not necessarily internet access), and lets the simulator answer web requests.
/// </summary>
public static class Network
{
    static Network() => Statics.OnReset(() =>
    {
        IsAvailable = NetworkInterface.GetIsNetworkAvailable;
        SimulateResponse = static _ => null;
    });

    public static Func<bool> IsAvailable { get; set; } = NetworkInterface.GetIsNetworkAvailable;

    /// <summary>
    /// Returns the response of a simulated server, or null to send the request to the real network. Called on any thread.
    /// </summary>
    public static Func<HttpRequestMessage, HttpResponseMessage?> SimulateResponse { get; set; } = static _ => null;
}
