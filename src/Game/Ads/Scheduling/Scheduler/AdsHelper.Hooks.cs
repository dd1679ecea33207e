namespace duzero.sdk;

public sealed partial class AdsHelper
{
    /// <summary>Called by the networks when a full-screen ad ends. Does nothing in this build.</summary>
    public void onCloseFullGift(bool isFull) { }
}
