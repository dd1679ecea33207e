using duzero.sdk;

namespace Myapi;

/// <summary>
/// Looks up the rewards of a gift code. There is no URL for this yet, so the callback receives null. Nothing in the game uses this.
/// </summary>
public sealed class GiftCodeAPI : SingleTonApi<GiftCodeAPI, GiftCodeOb>
{
    public void check(string code, Action<GiftCodeOb?> callback) =>
        PostRequest(addQueueCallback(SdkUtil.CurrentTimeMilis(), callback), "", "");

    public override void Process(long idRequest, GiftCodeOb data) => InvokeCallback(idRequest, data);
    public override void OnError(long idRequest, string error) => InvokeCallback(idRequest, null);
}
