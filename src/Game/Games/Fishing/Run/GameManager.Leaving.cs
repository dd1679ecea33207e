using duzero.sdk;

namespace Fishing;

public sealed partial class GameManager
{
    /// <summary>Returns to the hub's home tab after the prize was claimed.</summary>
    public void LeaveFromEnd()
    {
        CleanUp();
        if (global::PimbrelMain.UIManager.Instance.OrNull() is { } hub)
        {
            hub.checkTabMinigames = false;
            hub.SwitchPopup(global::PimbrelMain.UIManager.HomeTab, true);
        }
        Pimbrel.GameManager.Instance?.exit();
    }

    /// <summary>Abandons the round and returns to where the game was started.</summary>
    public void LeaveFromPause()
    {
        CleanUp();
        Pimbrel.GameManager.Instance?.exit();
        FIRhelper.logEvent("back_home_ingame_minigame3");
        AdsHelperWrapper.ShowFull("back_home_ingame_minigameFishing", 0, null, -1);
    }

    void CleanUp()
    {
        UnPauseHandler();
        Sound.StopSFX();
        Sound.StopMusic();
        view.Position = SeaView;
    }
}
