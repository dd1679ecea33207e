namespace duzero.sdk;

/// <summary>Detects test ads by the suffix of their network name, and remembers that this phone gets them.</summary>
static class TestAds
{
    const string Suffix = "@@@";

    /// <summary>Returns the network's name without the suffix.</summary>
    public static string StripSuffix(string network)
    {
        if (!network.EndsWith(Suffix, StringComparison.Ordinal)) return network;
        if (AdsHelper.Instance is { } scheduler) MarkTestDevice(scheduler);
        return network.Replace(Suffix, "", StringComparison.Ordinal);
    }

    static void MarkTestDevice(AdsHelper scheduler)
    {
        scheduler.isQcThu = true;
        if (scheduler.islogttttttt != 0) return;
        scheduler.islogttttttt = 1;
        Prefs.SetInt(PrefKeys.TestAdLog, 1);
        FIRhelper.logEvent("ads_test");
    }
}
