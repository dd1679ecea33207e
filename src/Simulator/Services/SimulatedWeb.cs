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
        Network.IsAvailable = () => !phone.Script.Section<WebScript>("web").IsOffline;
        Network.SimulateResponse = new SimulatedWeb(phone).Respond;
    }

    HttpResponseMessage? Respond(HttpRequestMessage request)
    {
        if (!Network.IsAvailable()) throw new HttpRequestException("no network");
        if (request.RequestUri is not { } address || !address.Host.EndsWith(Domain, StringComparison.Ordinal)) return null;
        var response = address.Host[..^Domain.Length] switch
        {
            "time" or "www" => Page(""),
            "log" => Page("""{"status":1}"""),
            "game" => Page("""{"success":true}"""),
            "pictures" => ImageResponse(address.AbsolutePath),
            _ => NotFound(),
        };
        response.Headers.Date = Time.UtcNow;
        var content = request.Content?.ReadAsStringAsync().GetAwaiter().GetResult();
        phone.Log.Write("call", "web", request.Method.Method, [address, content], (int)response.StatusCode);
        return response;
    }

    /// <summary>Returns the image of an invented game as a PNG file.</summary>
    static HttpResponseMessage ImageResponse(string path)
    {
        var sprite = "art/ads/" + ImageName().Match(path).Groups[1].Value;
        return Assets.Has(sprite + ".svg")
            ? new(HttpStatusCode.OK) { Content = new ByteArrayContent(Assets.Sprite(sprite).ToPng()) }
            : NotFound();
    }

    static HttpResponseMessage Page(string text) => new(HttpStatusCode.OK) { Content = new StringContent(text) };
    static HttpResponseMessage NotFound() => new(HttpStatusCode.NotFound) { Content = new StringContent("") };

    [GeneratedRegex("^/([a-z0-9-]+)[.]png$")]
    private static partial Regex ImageName();
}
