using System.Collections;
using Platform;

namespace duzero.sdk;

/// <summary>
/// Sign-in, leaderboards and achievements. This build has no account with the phone's game services: nobody is signed in
/// and nothing is sent.
/// </summary>
public sealed class SocialHelper : SceneSingleton<SocialHelper>
{
    public string achiveMentIdSunmit = "";
    public int flagAuthent = -1;
    public string leaderboadIdSubmit = "";
    public int pointtoSubmit;
    public double progressAchivementSunmit = 1;

    /// <summary>0: not signed in.</summary>
    public int stateAuthent;
    public int stepAchiveSunmit;

    static IHostObject Services => HostBridge.Runtime.New("com.helper.game.GameServicesHelper");

    public void authentSocial(OnLoginService? onLoginService) { }

    public IEnumerator authentSocialDelay(OnLoginService? onLoginService, float seconds = 1)
    {
        Log.Info("mysdk: social authentSocialDelay 1");
        yield return Wait.Seconds(seconds);
        Log.Info("mysdk: social authentSocialDelay 2");
        if (stateAuthent == 0) Log.Info("mysdk: social authentSocialDelay 3");
        else if (stateAuthent is not (1 or 2)) onLoginService?.Invoke(0, "", "", "");
    }

    public bool checkGamePlayInstalled()
    {
        Log.Info("mysdk: checkGamePlayInstalled");
        return plugin.Android.GameHelperAndroid.checkPackageAppIsPresent("com.google.android.play.games");
    }

    public string getImgUrl() => "";

    /// <summary>Shows the player's avatar. The callback receives false if there is none.</summary>
    public void showAvatar(Image img, Action<bool>? cb)
    {
        if (getImgUrl().Length <= 5)
        {
            cb?.Invoke(false);
            return;
        }
        ImageLoader.loadImageTexture(getImgUrl(), 100, 100, sprite =>
        {
            if (sprite != null) img.Sprite = sprite;
            cb?.Invoke(sprite != null);
        });
    }

    public string getLeaderBoardId(LEADER_BOARD_TYPE type) => "";
    public void submitScore(LEADER_BOARD_TYPE type, int score) { }
    public void showLeaderBoard() { }
    public void showArchivement() { }
    public void submitArchivement(string archivement, double progress) { }
    public void incrementAchievement(string archivement, int stepAchive) { }

    public void _submitScore(string lid, int score) { }
    public void _submitArchivement(string archivementid, double progress) { }
    public void _incrementAchievement(string aid, int step) { }
    public void _showArchivement() { }
    public void _showLeaderBoard() { }

    public void javaAuthen() => Services.Call("login");
    public void javaSubmitscore(int score, string lid) => Services.Call("submitScore", score, lid);
    public void javaShowLeaderboard() => Services.Call("showLeaderBoard");
}
