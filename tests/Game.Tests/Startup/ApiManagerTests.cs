using Myapi;
using Platform;

namespace Game.Tests;

public sealed class ApiManagerTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly TestServer server = new();
    readonly ApiManager api = new SceneObject("services").Add<ApiManager>();

    public void Dispose()
    {
        host.Dispose();
        server.Dispose();
    }

    (bool Ok, string Text) Get(string path, int timeout = 0, bool fromCache = false, bool toCache = false, string token = "")
    {
        (bool, string)? result = null;
        api.getRequest(server.Address + path, (ok, text) => result = (ok, text), timeout, fromCache, toCache, token);
        TestServer.Run(host, () => result != null);
        return result!.Value;
    }

    [Fact]
    public void A_response_is_cached_and_reused_while_the_network_is_available()
    {
        Network.IsAvailable = () => true;
        server.Answer = _ => TestServer.Ok("123456");
        Assert.Equal((true, "123456"), Get("/list.json", toCache: true, token: "abc"));
        Assert.Contains("Authorization: Bearer abc\r\n", server.Requests[0]);
        Assert.Equal((true, "123456"), Get("/list.json", fromCache: true));
        Assert.Single(server.Requests);

        Network.IsAvailable = () => false;
        server.Answer = _ => TestServer.Ok("12345");
        Assert.Equal((true, "12345"), Get("/list.json", fromCache: true, toCache: true));
        Assert.DoesNotContain("Authorization", server.Requests[1]);
        Assert.Equal("123456", api.getCache(server.Address + "/list.json"));
    }

    [Fact]
    public void Failures_are_reported_once_and_never_cached()
    {
        server.Answer = _ => "HTTP/1.1 400 Bad Request\r\nContent-Length: 7\r\nConnection: close\r\n\r\nnothing";
        Assert.Equal((false, "HTTP/1.1 400 Bad Request"), Get("/a", toCache: true));
        Assert.Equal("", api.getCache(server.Address + "/a"));

        server.Answer = _ => null;
        Assert.Equal((false, "Request timeout"), Get("/b", timeout: 1));

        bool? ok = null;
        api.getRequest("no address", (bool success, byte[]? _) => ok = success);
        TestServer.Run(host, () => ok != null);
        Assert.False(ok);
    }

    [Theory]
    [InlineData("Date: Thu, 01 Jan 1970 00:00:10 GMT\r\n", 10000)]
    [InlineData("Date: yesterday\r\n", -1)]
    [InlineData("", -1)]
    public void The_server_time_is_read_from_the_Date_header(string header, long expected)
    {
        server.Answer = _ => TestServer.Ok("", header);
        var request = WebRequest.Get(server.Address);
        var isDone = false;
        api.Run(Wait());
        TestServer.Run(host, () => isDone);
        Assert.Equal(expected, ApiManager.ParseServerTime(request));

        System.Collections.IEnumerator Wait()
        {
            yield return request.Done;
            isDone = true;
        }
    }

    [Fact]
    public void A_typed_reply_reaches_the_caller_that_requested_it()
    {
        GiftCodeOb? reply = null;
        var id = GiftCodeAPI.Instance.addQueueCallback(5, r => reply = r);
        GiftCodeAPI.Instance.addQueueCallback(5, _ => { });
        GiftCodeAPI.Instance.onLoadOk(id, """{"message":"hi","rewards":[{"amount":3,"type":1}],"status":1}""");
        Assert.Equal(3, reply!.rewards[0].amount);
        GiftCodeAPI.Instance.onLoadOk(GiftCodeAPI.Instance.addQueueCallback(5, r => reply = r), "<html>Please log in</html>");
        Assert.Null(reply);
    }

    [Fact]
    public void A_request_id_in_use_is_replaced_by_the_next_free_one()
    {
        var client = GiftCodeAPI.Instance;
        Assert.Equal(5, client.addQueueCallback(5, _ => { }));
        Assert.Equal(6, client.addQueueCallback(5, _ => { }));
        Assert.Equal(100, client.addQueueCallback(100, callBack: null));
        Assert.Equal(7, client.addQueueCallback(5, _ => { }));
    }
}
