using System.Globalization;

namespace PimbrelJump;

/// <summary>Offers a challenge and its prize before a run; the first offer of each challenge plays a demonstration.</summary>
public sealed partial class UIpopupChallenge : Component
{
    const float MoonGravity = 0.4f, MoonJumpHeight = 0.4f;

    public required Button playChallenge, exitChallenge;
    public required Label demoText, titleText;
    public required Label hammerCount, ticketCount;
    public required SceneObject hammer, ticket;

    static GameManager Game => GameManager.Instance!;

    /// <summary>Fills and shows the offer.</summary>
    public void Initial()
    {
        LoadArray();
        SetOnEnable();
        ShowPrize(hammer, hammerCount, Game.hammerRewardCountChallenge);
        ShowPrize(ticket, ticketCount, Game.ticketRewardCountChallenge);
        SaveArray();
        playChallenge.Clicked = ClickPlayChallenge;
        exitChallenge.Clicked = ExitChallenge;
        Owner.ActiveSelf = true;
    }

    public void ClickPlayChallenge()
    {
        Game.mapChallenge = true;
        switch (Game.currentChallengeMap)
        {
            case ChallengeMap.Stealth:
                Game.SetMapSteath();
                SpawnFactory.Instance!.fadeUpper = true;
                break;
            case ChallengeMap.Moon:
                Game.SetMoon();
                PimbrelMain.Instance!.SetHop(MoonJumpHeight, MoonGravity);
                break;
            case ChallengeMap.Stone:
                SpawnCarpet.Instance!.ControllerStone.Init();
                Game.SetMapStone();
                break;
            case ChallengeMap.Home:
                Game.SetHome();
                break;
        }
        Game.SetUpUIStatGame();
        SetGitfChallenge();
        Owner.ActiveSelf = false;
    }

    public void ExitChallenge()
    {
        Game.mapChallenge = false;
        CanvasManager.instance!.SetUpMapDefault();
        Owner.ActiveSelf = false;
    }

    /// <summary>Puts the finish tape above the last slice.</summary>
    public void SetGitfChallenge()
    {
        var tape = ScoreController.Instance!.bestNewScore;
        tape.Show();
        tape.SetPositonChallenge();
    }

    static void ShowPrize(SceneObject icon, Label number, int amount)
    {
        icon.ActiveSelf = amount != 0;
        number.Text = "x" + amount.ToString(CultureInfo.InvariantCulture);
    }
}
