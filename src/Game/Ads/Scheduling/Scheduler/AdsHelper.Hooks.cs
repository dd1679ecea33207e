namespace duzero.sdk;

public sealed partial class AdsHelper
{
    /// <summary>Networks tell the end of a full-screen ad here. Nothing follows from it in this build.</summary>
    public void onCloseFullGift(bool isFull) { }
}
