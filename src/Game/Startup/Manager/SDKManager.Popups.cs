using Platform;

namespace duzero.sdk;

public sealed partial class SDKManager
{
    PopupNoConnectionCtr? PopupLoseConnection;
    SceneObject? PopupNotSupportIAP;
    PopupRateCtl? ratePopControl;

    /// <summary>The offer of a newer version, once there was one.</summary>
    public UpdateGameController? updateGameController { get; private set; }

    /// <summary>True with a network, and in the first sessions and levels also without one; else it shows the popup.</summary>
    public bool checkConnection(string title, string msg)
    {
        if (Network.IsThere()) return true;
        if (Prefs.GetInt(KeySession) < Prefs.GetInt("cf_count_open_checkcon", 10) && GameRes.LevelCommon() < Prefs.GetInt("cf_lv_checkcon", 50)) return true;
        showPopupNotConnection(title, msg);
        return false;
    }

    public void showPopupNotConnection(string title, string msg)
    {
        if (!PopupLoseConnection.Exists()) PopupLoseConnection = ShowBesideCover(NoticeScreens.NoConnection).Get<PopupNoConnectionCtr>()!;
        PopupLoseConnection.Owner.ActiveSelf = true;
        PopupLoseConnection.show(title, msg);
    }

    /// <summary>Trouble comes at any moment, and each in a window of its own: a round waits until it is read, and an advertisement is seen first.</summary>
    public void ShowTrouble(string textKey)
    {
        if (MainLoop.IsSuspended)
        {
            MainThread.Post(() => ShowTrouble(textKey));
            return;
        }
        MainLoop.Interrupt();
        ShowBesideCover(NoticeScreens.NoConnection).Get<PopupNoConnectionCtr>()!.msgtxt.Say(textKey);
    }

    /// <summary>Whether the rating is offered after this level.</summary>
    public bool isShowRate(int level)
    {
        var levels = Prefs.GetString("mem_lv_showrate", ",4,22,41,");
        return levels.Length > 0 && $",{levels},".Contains($",{level},", StringComparison.Ordinal);
    }

    /// <summary>Offers the rating, unless the player has rated.</summary>
    public bool showRate()
    {
        if (Prefs.GetInt(PopupRateCtl.KeyRated) == 1) return false;
        if (!ratePopControl.Exists()) ratePopControl = ShowBesideCover(RateScreen.Template).Get<PopupRateCtl>()!;
        ratePopControl.Owner.ActiveSelf = true;
        return true;
    }

    public void showUpdate(int verup, int status, string gameid, string link, string title, string des)
    {
        if (!updateGameController.Exists()) updateGameController = Templates.Create(UpdateScreen.Template, canvasUpdate)!.Get<UpdateGameController>()!;
        updateGameController.showUpdate(verup, status, gameid, link, title, des);
    }

    public void showNotSupportIAP()
    {
        if (!PopupNotSupportIAP.Exists()) PopupNotSupportIAP = ShowBesideCover(NoticeScreens.NoShop);
        PopupNotSupportIAP.ActiveSelf = true;
    }

    /// <summary>Makes a popup in the place in which the please-wait cover stands.</summary>
    SceneObject ShowBesideCover(string template)
    {
        var popup = Templates.Create(template, PopupShowFirstAds.Parent)!;
        if (SdkUtil.isiPad() && popup.Children.Count > 0) popup.Children[0].LocalScale = new(0.9f);
        return popup;
    }
}
