using System.Collections;

namespace duzero.sdk;

// Screenshots and low memory.
public sealed partial class SDKManager
{
    public void Screenshot(TakeScreenShootCallback? cb) => Run(Take_a_screenshot(cb));

    public void OnLowMemory()
    {
        FIRhelper.logEvent("app_low_mem");
        if (Prefs.GetBool(PrefKeys.UnloadsOnLowMemory)) Assets.ClearCaches();
    }

    static IEnumerator Take_a_screenshot(TakeScreenShootCallback? cb)
    {
        yield return Wait.Frame;
        cb?.Invoke(Sprite.FromFile("screen", Screen.TakeScreenshot()));
    }
}
