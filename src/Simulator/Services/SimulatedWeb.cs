using System.Net;
using Platform;

namespace Simulator;

/// <summary>Plays the maker's own web servers, whose addresses lead nowhere in the real network.</summary>
sealed class SimulatedWeb
{
    const string Domain = ".pimbrel.example";

    readonly SimulatedPhone phone;

    SimulatedWeb(SimulatedPhone phone) => this.phone = phone;

    public static void Install(SimulatedPhone phone)
    {
        Network.IsThere = () => !phone.Script.Section<WebScript>("web").IsOffline;
        Network.StandIn = new SimulatedWeb(phone).Answer;
    }

    HttpResponseMessage? Answer(HttpRequestMessage request)
    {
        if (!Network.IsThere()) throw new HttpRequestException("no network");
        if (request.RequestUri is not { } address || !address.Host.EndsWith(Domain, StringComparison.Ordinal)) return null;
        var answer = address.Host[..^Domain.Length] switch
        {
            "time" => Page(""),
            "log" => Page("""{"status":1}"""),
            "game" => Page("""{"success":true}"""),
            _ => new HttpResponseMessage(HttpStatusCode.NotFound) { Content = new StringContent("") },
        };
        answer.Headers.Date = Time.UtcNow;
        phone.Log.Write("call", "web", request.Method.Method, [address, request.Content?.ReadAsStringAsync().GetAwaiter().GetResult()], (int)answer.StatusCode);
        return answer;
    }

    static HttpResponseMessage Page(string text) => new(HttpStatusCode.OK) { Content = new StringContent(text) };
}
