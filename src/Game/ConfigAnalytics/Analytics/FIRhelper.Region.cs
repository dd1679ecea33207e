namespace duzero.sdk;

public sealed partial class FIRhelper
{
    const float SecondsToRegion = 30;

    /// <summary>The phone has told its country.</summary>
    public void checkcounty() => After(SecondsToRegion, checkCoty);

    /// <summary>Some countries get no ads.</summary>
    static void checkCoty()
    {
        if (GameHelper.Instance.OrNull()?.countryCode == "cn") AdsHelper.Instance.OrNull()?.SwitchOff();
    }
}
