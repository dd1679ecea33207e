using System.Net;
using System.Text.RegularExpressions;
using Platform;

namespace Simulator;

/// <summary>Simulates the publisher's web servers, whose addresses don't exist on the real network.</summary>
sealed partial class SimulatedWeb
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
            "time" or "www" => Page(""),
            "log" => Page("""{"status":1}"""),
            "game" => Page("""{"success":true}"""),
            "pictures" => Picture(address.AbsolutePath),
            _ => Nothing(),
        };
        answer.Headers.Date = Time.UtcNow;
        phone.Log.Write("call", "web", request.Method.Method, [address, request.Content?.ReadAsStringAsync().GetAwaiter().GetResult()], (int)answer.StatusCode);
        return answer;
    }

    /// <summary>Returns the drawing of an invented game as a PNG file.</summary>
    static HttpResponseMessage Picture(string path)
    {
        var drawing = "art/ads/" + PictureName().Match(path).Groups[1].Value;
        return Assets.Has(drawing + ".svg") ? new(HttpStatusCode.OK) { Content = new ByteArrayContent(Assets.Sprite(drawing).ToPng()) } : Nothing();
    }

    static HttpResponseMessage Page(string text) => new(HttpStatusCode.OK) { Content = new StringContent(text) };
    static HttpResponseMessage Nothing() => new(HttpStatusCode.NotFound) { Content = new StringContent("") };

    [GeneratedRegex("^/([a-z0-9-]+)[.]png$")]
    private static partial Regex PictureName();
}
