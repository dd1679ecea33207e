using duzero.sdk;
using Games;
using Myapi;

namespace PimbrelJump;

public sealed partial class GameManager
{
    /// <summary>Number of new slices over which a rocket carries the hero.</summary>
    public const int FlightSlices = 10;
    const int SlicesPerMap = 16, OnlyLevel = 1;

    readonly Tries tries = new("jump");

    public void StartGame()
    {
        global::PimbrelMain.Manager.Instance.ResetShieldAndFlyCount();
        countDown.OnCountdownFinished();
        IsStart = true;
        AwaitHop();
        bestBefore = ScoreController.HighScore;
        hasCelebrated = false;
        AudioController.Instance!.StartGame();
        DataMissionGet.Count(EMission.Game_Jump_Play);
        UIscoreInGame.ActiveSelf = true;
        tries.Begin(OnlyLevel);
    }

    public void Booster()
    {
        if (isBoost || gameOver) return;
        isBoost = true;
        SpawnCarpet.Instance!.SentBackSlice?.ResumeRun();
        StopWaiting();
        // The hero flies past these slices, and a hidden one would look like a gap in the tower.
        SpawnFactory.Instance!.listCapertCurrent.ForEach(static slice => slice.Reveal());
        PimbrelMain.Instance!.MoveUpBooster(FlightSlices);
    }

    public void Shield()
    {
        if (isShield || gameOver) return;
        isShield = true;
        ScoreController.Instance!.shield.ActiveSelf = true;
    }

    /// <summary>Ends the perfect streak and all its effects.</summary>
    public void EndPerfeact()
    {
        CameraFollowController.Instance!.EndPerfeact();
        PimbrelMain.Instance!.EndFxCombo();
        EndFXBackGround();
        AudioController.Instance!.EndSongPimbrelSound();
        AudioController.Instance.PlayFallCollecitonCarpet();
        carpetPerfectCount = 0;
        listCarpetPerfect.Clear();
    }

    public void PlayFXBackGround() => backGroundPerfect.Play();
    public void EndFXBackGround() => backGroundPerfect.Stop();

    /// <summary>Changes to another map, behind passing clouds, every <see cref="SlicesPerMap"/> slices.</summary>
    public void ChangeMapIfDue(int slice)
    {
        if (mapChallenge) return;
        if (slice % SlicesPerMap == SlicesPerMap / 2) CameraFollowController.Instance!.PrepareNextMap();
        else if (slice % SlicesPerMap == 0) MoveNewMap();
    }

    public void MoveNewMap() => _moveCloud.CloundMove(static () =>
    {
        var camera = CameraFollowController.Instance!;
        camera.PrepareNextMap();
        camera.SetUpMap(camera.RandomIndex());
    });

    public void Pause()
    {
        Tweens.Kill(nameof(WorldPieces.FreezeTime));
        Time.Scale = 0;
        OnPause?.Invoke();
    }

    public void Resume()
    {
        Time.Scale = 1;
        AwaitHop();
        OnResume?.Invoke();
    }

    /// <summary>Leaves the jump game for the hub.</summary>
    public void Home()
    {
        ShowFullAds();
        CountRun();
        Pimbrel.GameManager.Instance?.exit();
        Physics.Gravity = Physics.NormalGravity;
    }

    /// <summary>Counts a finished run towards the next challenge.</summary>
    void CountRun()
    {
        tries.End(LevelPassStatus.Lose);
        PlayerPrefsUtil.CountWarning++;
        if (ScoreController.Instance!.score >= scoreIncrease) CountMapChallenge++;
    }

    public void ShowFullAds() => AdsHelperWrapper.ShowFull("Show_Full_Ads_Lose_Minigame_Jump", 0, null, -1);
}
