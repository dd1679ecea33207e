using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Game.Tests;

/// <summary>A small web server on the loopback address that sends whatever response a test sets, even an invalid one.</summary>
public sealed class TestServer : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public TestServer()
    {
        listener.Start();
        Address = $"http://127.0.0.1:{((IPEndPoint)listener.LocalEndpoint).Port}";
        _ = Task.Run(Serve);
    }

    public string Address { get; }

    /// <summary>Returns the whole response to a request; for null, the server never answers.</summary>
    public Func<string, string?> Answer { get; set; } = _ => Ok("");

    /// <summary>The requests received, each as raw text from the request line to the body.</summary>
    public List<string> Requests { get; } = [];

    public static string Ok(string body, string headers = "") =>
        $"HTTP/1.1 200 OK\r\nContent-Length: {body.Length}\r\nConnection: close\r\n{headers}\r\n{body}";

    public void Dispose() => listener.Dispose();

    /// <summary>Runs the game until a condition holds, slowly enough for the network to keep up.</summary>
    public static void Run(HeadlessHost host, Func<bool> until)
    {
        for (var tries = 0; tries < 5000; tries++)
        {
            if (until()) return;
            host.Step();
            Thread.Sleep(2);
        }
        Assert.Fail("timed out waiting for the network");
    }

    async Task Serve()
    {
        while (true)
        {
            var client = await listener.AcceptTcpClientAsync();
            _ = Task.Run(() => Respond(client));
        }
    }

    async Task Respond(TcpClient client)
    {
        using var _ = client;
        var stream = client.GetStream();
        var request = await Read(stream);
        lock (Requests) Requests.Add(request);
        if (Answer(request) is { } answer) await stream.WriteAsync(Encoding.Latin1.GetBytes(answer));
        else await Task.Delay(Timeout.Infinite);
    }

    static async Task<string> Read(NetworkStream stream)
    {
        var text = new StringBuilder();
        var buffer = new byte[4096];
        while (true)
        {
            var count = await stream.ReadAsync(buffer);
            if (count == 0) throw new EndOfStreamException("the client closed the connection before the end of its request");
            text.Append(Encoding.Latin1.GetString(buffer, 0, count));
            var request = text.ToString();
            var body = request.IndexOf("\r\n\r\n", StringComparison.Ordinal) + 4;
            if (body >= 4 && request.Length - body >= ContentLength(request)) return request;
        }
    }

    static int ContentLength(string request)
    {
        const string header = "\r\nContent-Length: ";
        var index = request.IndexOf(header, StringComparison.Ordinal);
        return index < 0 ? 0 : int.Parse(request[(index + header.Length)..].Split('\r')[0]);
    }
}
