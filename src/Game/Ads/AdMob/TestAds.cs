namespace duzero.sdk;

/// <summary>Detects test ads, whose network names the plug-in marks, and remembers the phone as a tester's.</summary>
static class TestAds
{
    const string Mark = "@@@";

    /// <summary>Returns the network's name without the mark.</summary>
    public static string Notice(string network)
    {
        if (!network.EndsWith(Mark, StringComparison.Ordinal)) return network;
        if (AdsHelper.Instance is { } scheduler)
        {
            scheduler.isQcThu = true;
            if (scheduler.islogttttttt == 0)
            {
                scheduler.islogttttttt = 1;
                Prefs.SetInt("mem_is_log_ttt", 1);
                FIRhelper.logEvent("ads_test");
            }
        }
        return network.Replace(Mark, "", StringComparison.Ordinal);
    }
}
