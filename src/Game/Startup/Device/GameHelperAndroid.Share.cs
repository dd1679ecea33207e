/*
 * Builds an Android SEND intent through the host runtime, fills in its type, subject and text, and
 * starts it from the current activity. A URL and a chooser window are added only on request.
 */
using Platform;

namespace duzero.plugin.Android;

public static partial class GameHelperAndroid
{
    const string IntentClass = "android.content.Intent";

    /// <summary>Shares a text and an optional URL with an app that the player chooses.</summary>
    public static void Share(string body, string subject, string url, string[] filePaths, string mimeType, bool chooser, string chooserText)
    {
        Log.Info("mysdk ShareAndroid 1");
        var intent = HostBridge.Runtime.New(IntentClass);
        Log.Info("mysdk ShareAndroid 2");
        intent.Call("setAction", "android.intent.action.SEND");
        Log.Info("mysdk ShareAndroid 23");
        intent.Call("setType", mimeType);
        Log.Info("mysdk ShareAndroid 24");
        intent.Call("putExtra", "android.intent.extra.SUBJECT", subject);
        Log.Info("mysdk ShareAndroid 25");
        intent.Call("putExtra", "android.intent.extra.TEXT", body);
        Log.Info("mysdk ShareAndroid 3");
        if (!string.IsNullOrEmpty(url))
        {
            Log.Info("mysdk ShareAndroid 31");
            // The stream extra holds a Uri object, not a string, so the address is parsed first. A
            // null or empty url adds no such extra.
            intent.Call("putExtra", "android.intent.extra.STREAM",
                HostBridge.Runtime.New("android.net.Uri").Call<IHostObject>("parse", url));
        }
        if (chooser)
        {
            Log.Info("mysdk ShareAndroid 31");
            // createChooser returns a new intent that wraps the first, so the variable must be
            // replaced before startActivity.
            intent = HostBridge.Runtime.New(IntentClass).Call<IHostObject>("createChooser", intent, chooserText);
        }
        else Log.Info("mysdk ShareAndroid 32");
        ((IHostObject)Activity).Call("startActivity", intent);
        Log.Info("mysdk ShareAndroid 4");
    }
}
