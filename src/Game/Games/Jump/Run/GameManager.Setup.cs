using duzero.sdk;
using Hub;
using Myapi;

namespace PimbrelJump;

public sealed partial class GameManager
{
    static readonly Vector2 runGravity = new(0, -24);

    public static bool NeedsTutorial => Prefs.GetBool(PrefKeys.JumpTutorial) || IsFirstVisit;

    // Saves from before "HasTutorial" existed lack it, but have points or a finished run.
    static bool IsFirstVisit =>
        !Prefs.Has(PrefKeys.JumpTutorial) && PlayerPrefsUtil.AccumulatePoint == 0 && PlayerPrefsUtil.CountWarning == 0;

    protected override void OnCreate()
    {
        base.OnCreate();
        ABtest = PlayerPrefsUtil.ABtestLevel == 1;
        countInMapChallenge = PlayerPrefsUtil.CountInMapChallenge;
        scoreIncrease = PlayerPrefsUtil.ScoreIncrease;
        if (IsFirstVisit) hasTutorial = true;
    }

    protected override void OnStart()
    {
        AudioController.Instance!.UpdateSound();
        AudioController.Instance.UpdateMusic();
        var camera = CameraFollowController.Instance!;
        if (!hasTutorial)
        {
            SetSkin();
            camera.SetUpCarpet(minigame.indexCarpet);
        }
        Physics.Gravity = runGravity;
        ShowTarget();
        camera.CreateListSelectionIndexMap();
        camera.SetUpMap(camera.SelectionIndexMap());
        UIscoreInGame.ActiveSelf = false;
        SetBalancesAbovePopups(false);
        ShowHighScore();
        PrepareNextRun();
        camera.CreateListSelectionIndexMap();
        startBtn.Init();
    }

    protected override void OnDestroy()
    {
        if (Instance != this) return;
        tries.End(LevelPassStatus.EndOther);
        base.OnDestroy();
        OnResume = null;
        OnPause = null;
        Physics.Gravity = Physics.NormalGravity;
        Time.Scale = 1;
    }

    public void SetSkin() => PimbrelSkin.Skin = HeroCostume.SkinOf(minigame.SkinPimbrel);

    public void SetUpUIStatGame() => startBtn.Init();

    void ShowTarget()
    {
        var goal = Pimbrel.DataBuildManager.Instance;
        targetHolder.ActiveSelf = goal is { Is: false };
        if (goal is not { Is: false }) return;
        targetScore.SetValue(goal.jumpHeight);
        targetItem.Sprite = goal.sprite;
    }

    void PrepareNextRun()
    {
        if (CountMapChallenge > countInMapChallenge)
        {
            CountMapChallengeBoll = true;
            CountMapChallenge = 0;
        }
        if (CountMapChallengeBoll) SetUpMapChallenge();
        else SetUpMapDefault();
        CountMapChallengeBoll = false;
    }

    void ShowHighScore()
    {
        var best = ScoreController.HighScore;
        HighScore.SetValue(best);
        _crown.ActiveSelf = best != 0;
        HighScore.Owner.ActiveSelf = best != 0;
    }
}
