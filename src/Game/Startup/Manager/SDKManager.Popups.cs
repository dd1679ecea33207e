using Platform;
using Startup;

namespace duzero.sdk;

// Popups about the connection, the store, a rating and newer versions.
public sealed partial class SDKManager
{
    PopupNoConnectionCtr? PopupLoseConnection;
    SceneObject? PopupNotSupportIAP;
    PopupRateCtl? ratePopControl;

    /// <summary>The offer of a newer version; null until there is one.</summary>
    public UpdateGameController? updateGameController { get; private set; }

    /// <summary>
    /// Returns true if there is a network, or if the player is still in the first sessions and levels. Otherwise shows a popup.
    /// </summary>
    public bool checkConnection(string title, string msg)
    {
        if (Network.IsAvailable()) return true;
        if (Prefs.GetInt(KeySession) < Prefs.GetInt(PrefKeys.ConnectionCheckStarts, 10)
            && GameRes.LevelCommon() < Prefs.GetInt(PrefKeys.ConnectionCheckLevel, 50))
        {
            return true;
        }
        showPopupNotConnection(title, msg);
        return false;
    }

    public void showPopupNotConnection(string title, string msg)
    {
        if (!PopupLoseConnection.Exists()) PopupLoseConnection = AddPopup(NoticeLayouts.NoConnection).Get<PopupNoConnectionCtr>();
        PopupLoseConnection.Owner.ActiveSelf = true;
        PopupLoseConnection.show(title, msg);
    }

    /// <summary>Interrupts the game to report a problem in a separate popup. If an ad is on the screen, waits until it has ended.</summary>
    public void ShowProblem(string textKey)
    {
        if (MainLoop.IsSuspended)
        {
            MainThread.Post(() => ShowProblem(textKey));
            return;
        }
        MainLoop.Interrupt();
        AddPopup(NoticeLayouts.NoConnection).Get<PopupNoConnectionCtr>().msgtxt.SetTextByKey(textKey);
    }

    /// <summary>Returns whether to ask for a rating after this level.</summary>
    public bool isShowRate(int level)
    {
        var levels = Prefs.GetString(PrefKeys.RatingLevels, ",4,22,41,");
        return levels.Length > 0 && $",{levels},".Contains($",{level},", StringComparison.Ordinal);
    }

    /// <summary>Asks the player to rate the game. Returns false if they already have.</summary>
    public bool showRate()
    {
        if (Prefs.GetBool(PopupRateCtl.KeyRated)) return false;
        if (!ratePopControl.Exists()) ratePopControl = AddPopup(RateLayout.Template).Get<PopupRateCtl>();
        ratePopControl.Owner.ActiveSelf = true;
        return true;
    }

    public void showUpdate(int verup, int status, string gameid, string link, string title, string des)
    {
        if (!updateGameController.Exists())
            updateGameController = Templates.Create(UpdateLayout.Template, canvasUpdate)!.Get<UpdateGameController>();
        updateGameController.showUpdate(verup, status, gameid, link, title, des);
    }

    public void showNotSupportIAP()
    {
        if (!PopupNotSupportIAP.Exists()) PopupNotSupportIAP = AddPopup(NoticeLayouts.NoShop);
        PopupNotSupportIAP.ActiveSelf = true;
    }

    /// <summary>Creates a popup under the same parent as the please-wait cover.</summary>
    SceneObject AddPopup(string template)
    {
        var popup = Templates.Create(template, PopupShowFirstAds.Parent)!;
        if (SdkUtil.isiPad() && popup.Children.Count > 0) popup.Children[0].LocalScale = new(0.9f);
        return popup;
    }
}
