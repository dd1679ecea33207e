using duzero.plugin.Android;

namespace duzero.sdk;

public sealed partial class GameHelper
{
    public static int pushNotify(int timeFireInseconds, string title, string msg)
    {
        Log.Info($"mysdk: GameHelper pushNotify when={timeFireInseconds}, title={title}, msg={msg}");
        return GameHelperAndroid.pushNotify(timeFireInseconds, title, msg);
    }

    public static void cancelNoti(string ids)
    {
        Log.Info("mysdk: GameHelper cancelNoti idsNoti=" + ids);
        GameHelperAndroid.cancelNoti(ids);
    }

    public static void switchFlash(bool isOn) => GameHelperAndroid.switchFlash(isOn);
    public static int getFreeMem() => GameHelperAndroid.getFreeMem();
    public static int getFreeDisk() => 10000;
    public static float getScreenWidth() => Screen.Width;
}
