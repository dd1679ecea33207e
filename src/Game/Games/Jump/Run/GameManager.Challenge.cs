namespace PimbrelJump;

public sealed partial class GameManager
{
    public ChallengeMap currentChallengeMap = ChallengeMap.Stealth;

    /// <summary>A challenge is due in this visit; this visit plays one; it was won.</summary>
    public bool CountMapChallengeBoll, mapChallenge, winChallenge;
    public int currentLevelChallenge, countMapChallenge, countInMapChallenge = 2;

    /// <summary>Slices of the challenge that raise the tower, and all of its slices.</summary>
    public int countWinChallengeCarpet { get; set; }
    public int countSumCarpetChallenge;

    /// <summary>A challenge was revived and the hero has not landed since.</summary>
    public bool checkIfReviveInModeChallenge;
    public int hammerRewardCountChallenge, ticketRewardCountChallenge;
    public GroupCoffigStealth _getValueMapStealth = new();
    public SaveDataoffigMapStone _getValueMapStone = new();

    /// <summary>Visits with a good score since the last offer.</summary>
    public int CountMapChallenge { get; set; }

    public void SetUpMapChallenge() { }
    public void SetMapSteath() { }
    public void SetMoon() { }
    public void SetMapStone() { }
    public void SetHome() { }
    public System.Collections.IEnumerator Win() { yield break; }
}
