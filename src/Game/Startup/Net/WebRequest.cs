using System.Text;
using Platform;

namespace Myapi;

/// <summary>
/// A request to a web server, which is sent as soon as it is created. Routines can wait for <see cref="Done"/>;
/// every failure, including an invalid URL, is reported as an <see cref="Error"/>.
/// </summary>
public sealed class WebRequest
{
    const int MaxResponseSize = 32 << 20;

    static readonly HttpClient client = new() { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = MaxResponseSize };

    readonly Task exchange;

    WebRequest(Func<HttpRequestMessage> message, int timeout) => exchange = Task.Run(() => Exchange(message, timeout));

    public Wait Done => Wait.Until(() => exchange.IsCompleted);

    /// <summary>Error message; null if the server responded with a status below 400.</summary>
    public string? Error { get; private set; }
    public byte[] Bytes { get; private set; } = [];
    public string Text => Encoding.UTF8.GetString(Bytes);

    /// <summary>The Date header of the reply.</summary>
    public string Date { get; private set; } = "";

    /// <summary>Requests a page. The timeout is in seconds; 0 or less waits as long as it takes.</summary>
    public static WebRequest Get(string url, int timeout = 0) => Send(() => new HttpRequestMessage(HttpMethod.Get, url), timeout);

    /// <summary>Sends a message, which is created on another thread.</summary>
    public static WebRequest Send(Func<HttpRequestMessage> message, int timeout = 0) => new(message, timeout);

    async Task Exchange(Func<HttpRequestMessage> message, int timeout)
    {
        try
        {
            using var cancellation = new CancellationTokenSource();
            if (timeout > 0) cancellation.CancelAfter(TimeSpan.FromSeconds(timeout));
            using var request = message();
            using var reply = Network.SimulateResponse(request) ?? await client.SendAsync(request, cancellation.Token);
            if (reply.Headers.TryGetValues("date", out var dates)) Date = dates.First();
            if ((int)reply.StatusCode >= 400) Error = $"HTTP/1.1 {(int)reply.StatusCode} {reply.ReasonPhrase}";
            else Bytes = await reply.Content.ReadAsByteArrayAsync(cancellation.Token);
        }
        catch (OperationCanceledException)
        {
            Error = "Request timeout";
        }
        catch (Exception e)
        {
            Error = e.Message;
        }
    }
}
