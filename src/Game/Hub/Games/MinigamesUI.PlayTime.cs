using System.Globalization;
using duzero.sdk;

// Reports to the attribution service when the player has spent 1, 3 and 5 minutes of a day on this tab.
public sealed partial class MinigamesUI
{
    static readonly int[] timePlayMinigame = [60, 180, 300];

    bool isPlayTime;

    /// <summary>Seconds spent today.</summary>
    float timeplay;

    protected override void OnFrame()
    {
        var loggedCount = PlayerPrefsUtil.countLogTime;
        if (!isPlayTime || loggedCount >= timePlayMinigame.Length) return;
        timeplay += Time.Delta;
        var seconds = (int)timeplay;
        PlayerPrefsUtil.TimePlayMinigameTapjoy = seconds;
        if (seconds < timePlayMinigame[loggedCount]) return;
        AppsFlyerHelperScript.logEvent(string.Create(CultureInfo.InvariantCulture,
            $"play_minigame_{timePlayMinigame[loggedCount] / 60}_minute"));
        PlayerPrefsUtil.countLogTime = loggedCount + 1;
    }

    void BeginPlayTime()
    {
        isPlayTime = true;
        timeplay = PlayerPrefsUtil.TimePlayMinigameTapjoy;
    }

    static void ResetOnNewDay()
    {
        var today = Time.LocalNow.Day;
        if (today == PlayerPrefsUtil.dayToday) return;
        PlayerPrefsUtil.dayToday = today;
        PlayerPrefsUtil.TimePlayMinigameTapjoy = PlayerPrefsUtil.countLogTime = 0;
    }
}
