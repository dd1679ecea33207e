using System.Text;
using duzero.sdk;
using Myapi;

/// <summary>
/// Requests an access token from the game's backend. Ignores further calls while one is pending. Nothing in the game uses this.
/// </summary>
public sealed class API_GetAccessToken : SingleTonApi<API_GetAccessToken, DataReceiveOnGetAccessToken>
{
    const int maxRequest = 1;

    int countRequest;

    /// <summary>The callback receives null on failure.</summary>
    public void Request(Action<DataReceiveOnGetAccessToken?>? callback, DataUser infor, int timeOut)
    {
        if (countRequest >= maxRequest) return;
        countRequest++;
        var id = addQueueCallback(GameHelper.CurrentTimeMilisReal(), callback);
        var url = $"{ApiManager.baseAppUrl}/api/auth/access-token?player_uuid={Uri.EscapeDataString(infor.player_uuid)}";
        PostRequest(id, url, Encoding.UTF8.GetBytes(Json.Write(infor)), timeOut);
    }

    public override void Process(long idRequest, DataReceiveOnGetAccessToken data)
    {
        countRequest = 0;
        InvokeCallback(idRequest, data);
    }

    public override void OnError(long idRequest, string error)
    {
        countRequest = 0;
        base.OnError(idRequest, error);
        InvokeCallback(idRequest, null);
    }
}
