namespace duzero.sdk;

// Downloads of the store's catalogue.
public sealed partial class FIRhelper
{
    /// <summary>
    /// Downloads a newer catalogue for the next start. The stored URL starts with three characters of state; "105" means done.
    /// </summary>
    public void getListSkuApp()
    {
        const string key = "mem_link_inapp", done = "105";
        const int minLinkLength = 10;
        var link = Prefs.GetString(key);
        if (link.Length < minLinkLength || link.StartsWith(done, StringComparison.Ordinal)) return;
        var address = link[done.Length..];
        DownLoadUtil.downloadText(address, StoreCatalogue.Downloaded, state =>
        {
            if (state == 1 && StoreCatalogue.IsValid(DataFolder.ReadText(StoreCatalogue.Downloaded))) Prefs.SetString(key, done + address);
        });
    }
}
