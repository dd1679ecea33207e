using System.Text;
using duzero.sdk;
using Myapi;

/// <summary>Posts records of the merge game to the game's backend. The callback receives null on failure.</summary>
public sealed class API_PostLogEvent : SingleTonApi<API_PostLogEvent, DataLogEventReceive>
{
    public void Request(Action<DataLogEventReceive?>? callback, string dataPost, string access_token, int timeOut)
    {
        var id = addQueueCallback(GameHelper.CurrentTimeMilisReal(), callback);
        PostRequest(id, ApiManager.baseAppUrl + "/api/event-log", Encoding.UTF8.GetBytes(dataPost), timeOut, accessToken: access_token);
    }

    public override void Process(long idRequest, DataLogEventReceive data) => InvokeCallback(idRequest, data);

    public override void OnError(long idRequest, string error)
    {
        base.OnError(idRequest, error);
        InvokeCallback(idRequest, null);
    }
}
