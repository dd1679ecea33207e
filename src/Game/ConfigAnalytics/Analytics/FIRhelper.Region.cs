namespace duzero.sdk;

// Countries without ads.
public sealed partial class FIRhelper
{
    const float RegionCheckDelay = 30;

    /// <summary>Called once the phone's country is known.</summary>
    public void checkcounty() => After(RegionCheckDelay, checkCoty);

    /// <summary>Switches ads off in countries that get none.</summary>
    static void checkCoty()
    {
        if (GameHelper.Instance?.countryCode == "cn") AdsHelper.Instance?.SwitchOff();
    }
}
