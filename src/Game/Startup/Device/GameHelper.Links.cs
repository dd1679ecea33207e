using duzero.plugin.Android;
using Platform;

namespace duzero.sdk;

public sealed partial class GameHelper
{
    const string StoreScheme = "market";

    public void rate() => appReview();

    /// <summary>Opens the phone's own review sheet. Returns false if there is none.</summary>
    public bool appReview()
    {
        try
        {
            GameHelperAndroid.appReview();
            return true;
        }
        catch (Exception e)
        {
            Log.Warn($"can't open the review sheet: {e.Message}");
            return false;
        }
    }

    public void gotoStore(string idapp) => Open(string.Format(AppConfig.urlstore, Uri.EscapeDataString(idapp)));
    public void gotoLink(string url) => Open(url);
    public void openFanpage(string pageid) => Open(AppConfig.urlFanpage + pageid);
    public string getlinkStore() => string.Format(AppConfig.urlstore, AppConfig.appid);
    public string getlinkHttpStore() => string.Format(AppConfig.urlstorehttp, AppConfig.appid);

    // Some addresses come from remote settings; anything but a web or store page could start a program.
    static void Open(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" or StoreScheme) Links.Open(uri);
        else Log.Warn("blocked URL: " + address);
    }
}
