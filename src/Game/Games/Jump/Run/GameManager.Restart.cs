using System.Collections;

namespace PimbrelJump;

public sealed partial class GameManager
{
    /// <summary>In the hub's tutorial, a player who scores less than this may try again at once.</summary>
    const int BeginnerScore = 10;

    /// <summary>
    /// Whether the hub's tutorial continues at home, where the first item can now be built, so that no other run is offered.
    /// </summary>
    public static bool TutorialLeadsHome =>
        UITutorial.TutorialStep == UITutorial.Play && ScoreController.Instance!.score >= BeginnerScore
            && Pimbrel.GameManager.Instance != null;

    /// <summary>Starts a run along with a countdown. Nothing in the game uses this.</summary>
    public IEnumerator StartPlay()
    {
        yield return Wait.Seconds(1);
        countDown.Owner.ActiveSelf = true;
        countDown.StartCountdown();
        IsStart = true;
    }

    /// <summary>Pays out unclaimed earnings and starts the next run at once, unless a challenge is offered first.</summary>
    public void TryAgain()
    {
        panelGameOverBonus.BankUnclaimed();
        PlayAgain();
        HearTickerJump.Instance!.ChangeValue();
        if (!CanvasManager.instance!.CanvasChallenge.Owner.ActiveSelf) startBtn.Begin();
    }

    /// <summary>Continues with the player's choice from before the offer: another run, or the end-of-run popup.</summary>
    public void ContinueAfterSkinOffer()
    {
        if (isReplayPending) TryAgain();
        else OpenGameOverPopUp();
    }

    /// <summary>Returns to the start screen, ready for another run.</summary>
    public void PlayAgain()
    {
        ShowFullAds();
        CanvasManager.instance!.JumpWarningGUI.HideAll();
        CountRun();

        ResetState();
        EndPerfeact();
        AudioController.Instance!.m_AudioSource.Stop();
        ScoreController.Instance!.Reset();
        SpawnFactory.Instance!.Clear();
        SpawnCarpet.Instance!.Reset(leftPosInitPosition, rightPosInitPosition);
        PimbrelMain.Instance!.Reset(pimbrelInitPosition);
        UIscoreInGame.ActiveSelf = false;
        RevivePopUp.ActiveSelf = false;
        CanvasUIPopup.ActiveSelf = false;

        var camera = CameraFollowController.Instance!;
        camera.ResetCamera();
        camera.CreateListSelectionIndexMap();
        camera.SetUpMap(camera.SelectionIndexMap());

        PrepareNextRun();
        ShowHighScore();
        startBtn.Init();
    }

    void ResetState()
    {
        gameOver = false;
        isJustBoost = false;
        isSkin = false;
        isShield = false;
        isBoost = false;
        hasSkin = false;
        hasShield = false;
        hasRocket = false;
        hasRevive = false;
        IsStart = false;
        _CheckHaveSkin = false;
        checkIfReviveInModeChallenge = false;
        isWinning = false;
        winChallenge = false;
        mapChallenge = false;
        isReplayPending = false;
        isHeld = false;
        countWinChallengeCarpet = 0;
        _moveCloud.Stop();
        oldCarpet = null;
        lastOfChallenge = null;
        jumpTime = 0.3f;
        indexConfiglevelCarpet = 0;
        CurrentLevel = LevelConfig.EASY;
        currentSpawnTime = 0;
        countTimeSpawn = 0;
        panelGameOverBonus.CheckClaim = false;
    }
}
