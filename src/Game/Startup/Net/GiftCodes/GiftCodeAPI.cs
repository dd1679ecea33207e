using duzero.sdk;

namespace Myapi;

/// <summary>Asks the backend what a gift code is worth. There is no such address yet, so every check ends without an answer. Nothing in the game uses this.</summary>
public sealed class GiftCodeAPI : SingleTonApi<GiftCodeAPI, GiftCodeOb>
{
    public void check(string code, Action<GiftCodeOb?> callback) => PostRequest(addQueueCallback(SdkUtil.CurrentTimeMilis(), callback), "", "");

    public override void Process(long idRequest, GiftCodeOb data) => Answer(idRequest, data);
    public override void OnError(long idRequest, string error) => Answer(idRequest, null);
}
