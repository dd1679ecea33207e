using Platform;

namespace Simulator;

/// <summary>The ad plug-ins by class name; each object is told its listener when it is made.</summary>
static class AdClasses
{
    public static void Register(SimulatedPhone phone)
    {
        phone.Register("duzero.plugin.myads.adsmob.AdsAdmobMy", arguments => new AdMobPlugIn(phone, (HostListener)arguments[1]!));
    }
}
