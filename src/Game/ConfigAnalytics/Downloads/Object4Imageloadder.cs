namespace duzero.sdk;

/// <summary>A queued image download.</summary>
public sealed class Object4Imageloadder(string url, onLoadImageTexture? cbTT)
{
    public string url = url;
    public onLoadImageTexture? cbTT = cbTT;
    public int wImg = 100, hImg = 100;
}
